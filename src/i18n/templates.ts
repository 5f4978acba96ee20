/*
 * Puts the text lookup on Vue's global properties and merges its types into Vue's, so that keys in
 * templates can be type-checked.
 */
import type { App } from 'vue'
import { t, tc } from './lookup'

declare module 'vue' {
  interface ComponentCustomProperties {
    $t: typeof t
    $tc: typeof tc
  }
}

/** Gives every template `$t` and `$tc`. */
export function installTexts(app: App) {
  app.config.globalProperties.$t = t
  app.config.globalProperties.$tc = tc
}
