import { stack, type OpenPage } from '@/platform/pages/openPages'

/** The app's navigation where nobody looks at pages: whoever goes elsewhere leaves them all. */
const leave = async () => void (stack.value = [])
const stay = async () => {}

export { leave as redirectTo, leave as reLaunch, leave as switchTab }
export { stay as installPages, stay as navigateTo, stay as preloadCode, stay as preloadPage }
export const isPageUrl = () => false
const back = async () => void (stack.value = stack.value.slice(0, -1))
export { back as closeAndReopen, back as navigateBack }
export const readdress = async (page: OpenPage, url: string) => void (page.url = url)
