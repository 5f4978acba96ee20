import type { LocaleCode } from '@/i18n/languages'

declare global {
  const __WEB_SETTINGS__: { siteOrigin: string; previewPictures: string[] }
  var __initialLanguage: LocaleCode | undefined
  /** The address of a character's page, before the app has made it its own. */
  var __characterCleanUrl: string | undefined
  /** The page as it was asked for: the app may have gone on to another one since. */
  var velmoraVisit:
    | {
        language: LocaleCode
        origin: string
        /** Cleaned. */
        path: string
        search: string
        /** Taken out of the head once the reader goes on. */
        canonical: HTMLLinkElement
      }
    | undefined
}
