// Runs beside the app: its service worker, and the offer to put it on the home screen.
import { cleanUp } from './cleanUp'
import { isDevelopmentHost } from './host'
import { offerInstallation, report } from './offer'

function registerWorker() {
  navigator.serviceWorker.register('/service-worker.js', { scope: '/' }).then(
    ({ scope }) => console.log('Service worker registered:', scope),
    (error: unknown) => console.warn('No service worker:', error),
  )
}

if ('serviceWorker' in navigator) {
  if (isDevelopmentHost(location)) {
    cleanUp().catch((error: unknown) => console.warn('An older build may be served:', error))
  } else {
    registerWorker()
    addEventListener('DOMContentLoaded', offerInstallation)
    addEventListener('appinstalled', () => report('pwa_installed', 'user_installed_pwa'))
  }
}
