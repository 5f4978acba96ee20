/** The language that the device is set to, such as "pt-BR". */
export const systemLanguage = (): string => navigator.language
