import { ga4Events } from '@/analytics/events'
import { t } from '@/i18n'
import { toast } from '../dialogs/toast'

const no = () => false

/**
 * Installing the web app to the home screen. In a phone shell there is nothing to install.
 * Nothing calls it yet.
 */
export const PwaInstallHelper = {
  checkIOSPWAInstallation: no,
  checkWebPWAInstallation: no,
  checkAndroidPWAInstallation: no,
  isPWAInstallable: no,

  getPWAStatus: () => ({
    isIOS: false,
    isAndroid: false,
    isStandalone: false,
    isDisplayModeStandalone: false,
    isDisplayModeFullscreen: false,
    isDisplayModeMinimalUI: false,
    isPWA: false,
    lastInstallTime: null,
    isInstalled: false,
    hasShownWelcome: false,
  }),

  reportPWAInstallation(platform: string) {
    const event_label = `${platform}_user_installed_pwa`
    ga4Events.reportCustomEvent('pwa_installed', { event_category: 'pwa', event_label })
  },

  showPWAWelcomeMessage() {
    toast({ text: t('pwa.welcome_message'), type: 'success', duration: 3000 })
  },
}
