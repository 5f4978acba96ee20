const marks = {
  isMobile: /mobile|android|iphone|ipad|ipod/,
  isIOS: /iphone|ipad|ipod/,
  isAndroid: /android/,
  isWeChat: /micromessenger/,
  isLine: /line/,
  isFacebook: /fb|facebook/,
  isTwitter: /twitter/,
}

/**
 * What the browser says that it is: a guess, for some names are part of other words. Nothing calls
 * it yet.
 */
export function detectPlatform(userAgent = navigator.userAgent) {
  const isMarked = ([name, mark]: [string, RegExp]) => [name, mark.test(userAgent.toLowerCase())]
  return Object.fromEntries(Object.entries(marks).map(isMarked)) as Record<
    keyof typeof marks,
    boolean
  >
}
