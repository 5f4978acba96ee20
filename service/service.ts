/*
 * Puts the whole service together without opening a port. createService first opens and seeds the
 * store, then resumes work that was left unfinished, and last builds the Hono app around that
 * store. Hono runs handlers in the order in which they are registered, so the order of the lines
 * decides who answers: development endpoints, the endpoints themselves, refusals for unknown paths
 * beside them, then the pages. The caller gets the store and the open parts back, and has to close
 * them, as startService does.
 */
import { Hono, type MiddlewareHandler } from 'hono'
import { compress } from 'hono/compress'
import { cors } from 'hono/cors'
import { accountEndpoints } from './account'
import { renewAdministrators } from './account/administrators'
import { activityEndpoints } from './activity'
import { analyticsEndpoints } from './analytics'
import { authorEndpoints } from './authors'
import { chatEndpoints, chatSocket, openChat, realSurroundings } from './chat'
import { compassEndpoints } from './compass'
import { pictureEndpoints } from './content'
import { devEndpoints } from './dev'
import { isOnThisMachine } from './dev/isOnThisMachine'
import { discoverEndpoints } from './discover'
import { refusal, serveEndpoint } from './frame/endpoint'
import { Failure } from './frame/failure'
import type { SocketEndpoint } from './frame/socket'
import { unknownPath } from './frame/texts'
import { leavingEndpoints, resumeLeaving } from './leaving'
import { modEndpoints, resumeReleases } from './mods'
import { novelEndpoints, openRealNovelDesk } from './novels'
import type { PageServer } from './pages'
import { reviewEndpoints } from './review'
import { roleHomeEndpoints } from './roleHome'
import { plantSeeds } from './seeds'
import { sharingEndpoints } from './sharing'
import { shopEndpoints } from './shop'
import { Store } from './store/store'
import { openStories, realStoryService, storyEndpoints } from './stories'
import { studioEndpoints } from './studio'
import { drawOrders } from './studio/painter/orders'
import { uploadEndpoints } from './uploads'
import { workEndpoints } from './works'
import { worldbookEndpoints } from './worldbooks'

export interface ServiceOptions {
  /** Folder of the records; ":memory:" keeps them only while the service runs. */
  dataDir: string
  /** Answers the endpoints under /dev/ that tests use. */
  dev: boolean
  /** Serves the app itself beside the endpoints. */
  pages?: PageServer
}

/**
 * A list that is added here is served at its own paths and again under /api, and the first part of
 * each path joins the families whose unknown paths are refused.
 */
export const endpoints = [
  ...accountEndpoints,
  ...activityEndpoints,
  ...analyticsEndpoints,
  ...authorEndpoints,
  ...chatEndpoints,
  ...compassEndpoints,
  ...discoverEndpoints,
  ...leavingEndpoints,
  ...modEndpoints,
  ...novelEndpoints,
  ...pictureEndpoints,
  ...reviewEndpoints,
  ...roleHomeEndpoints,
  ...sharingEndpoints,
  ...shopEndpoints,
  ...storyEndpoints,
  ...studioEndpoints,
  ...uploadEndpoints,
  ...workEndpoints,
  ...worldbookEndpoints,
]
/**
 * These don't go through Hono: createService returns them, and startService hands them to
 * serveSockets with the HTTP server.
 */
const sockets: SocketEndpoint[] = [chatSocket]

/** The app's own pages among the development endpoints. */
const interfacePages = ['/dev/ui', '/dev/cards', '/dev/mods', '/dev/messages']

/** The service without a port: `service.app.request(…)` calls it. */
export function createService({ dataDir, dev, pages }: ServiceOptions) {
  const store = new Store(dataDir)
  // Comes before the steps below, which all get the same store and so find the seeds in it.
  plantSeeds(store)
  renewAdministrators(store)
  const chat = openChat(realSurroundings(store))
  const stories = openStories(realStoryService(store))
  openRealNovelDesk(store)
  resumeReleases(store)
  resumeLeaving(store)
  // Not awaited: createService is synchronous, and returns the app without waiting for the drawing
  // to end.
  void drawOrders(store)

  const app = new Hono()
  app.use(compress())
  // A browser's "Back" shows what it kept, also to the next account on the device.
  app.use(async (context, next) => {
    // The type of the answer is known only once the handlers further in have made it, so the
    // header is set on the way out.
    await next()
    const { headers } = context.res
    const isJson = headers.get('content-type')?.startsWith('application/json')
    // An endpoint that has set its own cache-control keeps it.
    if (isJson && !headers.has('cache-control')) headers.set('cache-control', 'no-store')
  })
  const notFound = (request: Request) => refusal(new Failure(404, unknownPath), request)
  const onlyPages: MiddlewareHandler = async ({ req }, next) =>
    interfacePages.includes(req.path) ? next() : notFound(req.raw)
  if (dev) {
    // Has to be registered before the development endpoints, or they would answer first. To a
    // caller from another machine, a path under /dev/ looks like one that doesn't exist, except
    // for the interface pages, which go on to the next handler.
    app.use('/dev/*', (context, next) =>
      isOnThisMachine(context) ? next() : onlyPages(context, next),
    )
    for (const endpoint of devEndpoints) serveEndpoint(app, store, endpoint)
  }
  // Covers what is registered from here on. A call that a development endpoint has already
  // answered doesn't get this far.
  app.use(cors())
  for (const endpoint of endpoints) {
    serveEndpoint(app, store, endpoint)
    serveEndpoint(app, store, { ...endpoint, path: `/api${endpoint.path}` })
  }
  // Each once: a call keeps all that fit its path until it is answered.
  const families = new Set(['api', 'dev', ...endpoints.map(({ path }) => path.split('/')[1])])
  // Stands after the endpoints, so only calls that none of them took arrive here, and before the
  // pages, so that a mistyped call such as /api/nothing gets a 404 refusal and not a page. The
  // interface pages are let through to the pages below.
  for (const family of families) app.all(`/${family}/*`, onlyPages)
  pages?.(app, store)
  app.notFound((context) => notFound(context.req.raw))
  return { app, store, chat, stories, sockets }
}
