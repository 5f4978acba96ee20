/** The language that the device is set to, such as "pt-BR". */
export const systemLanguage = (): string => navigator.language

/** Tells the browser the language of the page, by which it picks fonts and voices. */
export function showLanguage(code: string) {
  document.documentElement.lang = code
}
