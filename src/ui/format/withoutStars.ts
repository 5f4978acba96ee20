/** Words between stars, the last of which may still come. Those of a sum or a list have none. */
export const starred = /(?<![*\w])\*{1,3}(?=[^\s*])([^*]+)(?:(?<=\S)\*{1,3}(?![*\w])|$)/g

export const withoutStars = (text: string) => text.replace(starred, '$1')
