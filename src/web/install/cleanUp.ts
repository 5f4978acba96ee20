/**
 * Unregisters the service workers and deletes the caches, then reloads a page that a worker still
 * controls, as unregistering doesn't detach it from open pages. The session flag prevents a second
 * reload in a row and is cleared by the run after it.
 */
const reloadedKey = '__sw_dev_reloaded'

/** Takes away every worker and cache, so that none serves an older build. Reloads once at most. */
export async function cleanUp() {
  // Must be finished before the reload, or an old worker could answer that too.
  await Promise.all([removeWorkers(), removeCaches()])
  if (navigator.serviceWorker.controller && !sessionStorage.getItem(reloadedKey)) {
    sessionStorage.setItem(reloadedKey, '1')
    location.reload()
  } else sessionStorage.removeItem(reloadedKey)
}

async function removeWorkers() {
  const registrations = await navigator.serviceWorker.getRegistrations()
  await Promise.all(
    registrations.map(async (registration) => {
      await registration.unregister()
      console.log('Service worker removed:', registration.scope)
    }),
  )
}

async function removeCaches() {
  if (!('caches' in globalThis)) return
  const names = await caches.keys()
  await Promise.all(
    names.map(async (name) => {
      await caches.delete(name)
      console.log('Cache removed:', name)
    }),
  )
}
