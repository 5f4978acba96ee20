import { pageEventBus } from '@/platform/events'
import { startAnewFor } from '@/platform/startAnewFor'
import { storage, storedText, type KeyValueStorage } from '@/platform/storage'
import { systemLanguage } from '@/platform/systemLanguage'
import { isLocale, LOCALES, type LocaleCode } from './languages'
import { loadLanguage, locale, setLocale } from './tables'

declare module '@/platform/events' {
  interface PageEvents {
    languageChanged: undefined
  }
}

/** Holds what was chosen on this device. It outlives a sign-out. */
const CHOICE_KEY = 'user_fallback_language'

/** A full storage costs the next start its memory, not this one its language. */
export function rememberChoice(code: string, keeper: Pick<KeyValueStorage, 'set'> = storage) {
  try {
    keeper.set(CHOICE_KEY, code)
  } catch (error) {
    console.warn('The chosen language could not be stored:', error)
  }
}

/** The UI language for a system's code: "zh_CN" is zh-Hans, "en-GB" is en, "fr" is none. */
export function normalizeLocaleCode(code?: string): LocaleCode | undefined {
  if (!code) return undefined
  if (isLocale(code)) return code
  const plain = code.toLowerCase().replaceAll('_', '-')
  if (plain.startsWith('zh')) return /hans|cn|sg|my/.test(plain) ? 'zh-Hans' : 'zh-Hant'
  const language = plain.split('-')[0]!
  return LOCALES.find((known) => known.toLowerCase().startsWith(language))
}

/** The choice made on this device, else the system's language, else English. */
export function chooseStartupLanguage(): LocaleCode {
  try {
    const chosen = storage.get(CHOICE_KEY)
    return isLocale(chosen) ? chosen : (normalizeLocaleCode(systemLanguage()) ?? 'en')
  } catch (error) {
    console.warn('Language detection error:', error)
    return 'en'
  }
}

/** What a language picker shows as selected. */
export function selectedLanguage(accountLanguage?: string): LocaleCode {
  const code = storedText(CHOICE_KEY) || accountLanguage
  return isLocale(code) ? code : locale.value
}

let isSwitching = false
/** Switches are numbered as they are asked for. */
let newest = 0
/** The last one whose texts have come. */
let chosen = 0

/**
 * The user saves a language. Rejects, with nothing changed, when its texts can't be loaded; where a
 * new start of the app brings them, it starts in that language. The account is told before the switch,
 * so that the call still speaks the old language; whether it succeeds doesn't matter to this device.
 */
export async function switchLanguage(
  code: LocaleCode,
  tellAccount: () => Promise<unknown>,
): Promise<void> {
  const number = ++newest
  async function keep() {
    chosen = number
    isSwitching = true
    rememberChoice(code)
    try {
      await tellAccount()
    } catch (error) {
      console.warn('更新偏好設定失敗:', error)
    }
  }
  try {
    await loadLanguage(code)
  } catch (failure) {
    await startAnewFor(failure, { isTapped: true, before: keep })
    throw failure
  }
  // Texts and the account may answer late: another language may have been chosen since.
  if (number < chosen) return
  await keep()
  if (number < chosen) return
  await setLocale(code).finally(() => (isSwitching = false))
  pageEventBus.emit('languageChanged')
}

/**
 * Follows the account's language after a sign-in, unless this device's own choice is in effect or
 * about to be.
 */
export async function adoptAccountLanguage(language: string): Promise<void> {
  if (!isLocale(language) || language === locale.value) return
  if (isSwitching || storedText(CHOICE_KEY) === locale.value) return
  try {
    await loadLanguage(language)
    rememberChoice(language)
    await setLocale(language)
  } catch (error) {
    console.warn("The account's language could not be loaded:", error)
  }
}
