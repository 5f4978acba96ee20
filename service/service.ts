import { Hono } from 'hono'
import { compress } from 'hono/compress'
import { cors } from 'hono/cors'
import { accountEndpoints, seedAccounts } from './accounts'
import { analyticsEndpoints } from './analytics'
import { authorEndpoints } from './authors'
import { cardPreview } from './cardPreview'
import { checkinEndpoints } from './checkin'
import { chatEndpoints, chatSocket, openChat, realSurroundings } from './chat'
import { commentEndpoints } from './comments'
import { compassEndpoints } from './compass'
import { devEndpoints } from './dev'
import { discoverEndpoints } from './discover'
import { documentEndpoints } from './documents'
import { followEndpoints } from './follows'
import { refusal, serveEndpoint } from './frame/endpoint'
import { Failure } from './frame/failure'
import type { SocketEndpoint } from './frame/socket'
import { unknownPath } from './frame/texts'
import { galleryEndpoints } from './gallery'
import { illustrationEndpoints } from './illustrations'
import { inviteEndpoints } from './invites'
import { marketEndpoints } from './market'
import { modEndpoints, resumeReleases } from './mods'
import { noteEndpoints } from './notes'
import { noticeEndpoints } from './notices'
import { novelEndpoints, openRealNovelDesk } from './novels'
import { offerEndpoints } from './offers'
import type { PageServer } from './pages'
import { pictureEndpoints } from './pictures'
import { pointsEndpoints } from './points/endpoints'
import { reviewEndpoints } from './review'
import { roleEndpoints } from './roles'
import { seedLeague, sharingEndpoints } from './sharing'
import { speechEndpoints } from './speech'
import { seedAuthors } from './seed/authors'
import { seedComments } from './seed/comments'
import { seedCreatorImages } from './seed/creatorImages'
import { seedDialogueTemplates } from './seed/dialogueTemplates'
import { seedGallery } from './seed/gallery'
import { seedInbox } from './seed/inbox'
import { seedMember, seedNovelSessions } from './seed/member'
import { seedMemberMods, seedMods } from './seed/mods'
import { seedMemberMarket } from './seed/mods/memberMarket'
import { seedPastConversations } from './seed/pastConversations'
import { seedNotices } from './seed/notices'
import { seedPreviewPages } from './seed/previewPages'
import { seedReviews } from './seed/reviews'
import { seedRoles } from './seed/roles'
import { seedStories } from './seed/stories'
import { seedVoices } from './seed/voices'
import { seedOffer, seedWallet } from './seed/wallet'
import { seedWorks } from './seed/works'
import { seedWorldbooks } from './seed/worldbooks'
import { seedWorlds } from './seed/worlds'
import { settingsEndpoints } from './settings'
import { shopEndpoints } from './shop'
import { seedOnce } from './store/seed'
import { Store } from './store/store'
import { openStories, realStoryService, storyEndpoints } from './stories'
import { uploadEndpoints } from './uploads'
import { voiceEndpoints } from './voices'
import { worldbookEndpoints } from './worldbooks'
import { worldEndpoints } from './worlds'
import { workEndpoints } from './works'

export interface ServiceOptions {
  /** Folder of the records; ":memory:" keeps them only while the service runs. */
  dataDir: string
  /** Answers the endpoints under /dev/ that tests use. */
  dev: boolean
  /** Serves the app itself beside the endpoints. */
  pages?: PageServer
}

const endpoints = [
  ...accountEndpoints,
  ...documentEndpoints,
  ...analyticsEndpoints,
  ...pictureEndpoints,
  ...discoverEndpoints,
  ...storyEndpoints,
  ...worldbookEndpoints,
  ...worldEndpoints,
  ...novelEndpoints,
  ...roleEndpoints,
  ...chatEndpoints,
  ...settingsEndpoints,
  ...noteEndpoints,
  ...illustrationEndpoints,
  ...galleryEndpoints,
  ...modEndpoints,
  ...marketEndpoints,
  ...speechEndpoints,
  ...voiceEndpoints,
  cardPreview,
  ...followEndpoints,
  ...authorEndpoints,
  ...noticeEndpoints,
  ...uploadEndpoints,
  ...workEndpoints,
  ...commentEndpoints,
  ...compassEndpoints,
  ...pointsEndpoints,
  ...checkinEndpoints,
  ...shopEndpoints,
  ...inviteEndpoints,
  ...sharingEndpoints,
  ...offerEndpoints,
  ...reviewEndpoints,
]
const sockets: SocketEndpoint[] = [chatSocket]
const seeds = {
  accounts: seedAccounts,
  authors: seedAuthors,
  notices: seedNotices,
  member: seedMember,
  novelSessions: seedNovelSessions,
  comments: seedComments,
  previewPages: seedPreviewPages,
  wallet: seedWallet,
  offer: seedOffer,
  reviews: seedReviews,
  pastConversations: seedPastConversations,
  lore: seedWorldbooks,
  dialogueTemplates: seedDialogueTemplates,
  memberMods: seedMemberMods,
  memberMarket: seedMemberMarket,
  creatorImages: seedCreatorImages,
  works: seedWorks,
  inbox: seedInbox,
  league: seedLeague,
  gallery: seedGallery,
  voices: seedVoices,
}

/** The app's own pages among the development endpoints. */
const interfacePages = ['/dev/ui', '/dev/cards', '/dev/messages']

/** The service without a port: `service.app.request(…)` calls it. */
export function createService({ dataDir, dev, pages }: ServiceOptions) {
  const store = new Store(dataDir)
  seedRoles(store)
  seedStories(store)
  seedWorlds(store)
  seedMods(store)
  seedOnce(store, seeds)
  const chat = openChat(realSurroundings(store))
  const stories = openStories(realStoryService(store))
  openRealNovelDesk(store)
  resumeReleases(store)

  const app = new Hono()
  app.use(compress())
  if (dev) for (const endpoint of devEndpoints) serveEndpoint(app, store, endpoint)
  app.use(cors())
  for (const endpoint of endpoints) {
    serveEndpoint(app, store, endpoint)
    serveEndpoint(app, store, { ...endpoint, path: `/api${endpoint.path}` })
  }
  const notFound = (request: Request) => refusal(new Failure(404, unknownPath), request)
  for (const family of ['api', 'dev', ...endpoints.map(({ path }) => path.split('/')[1])])
    app.all(`/${family}/*`, (context, next) =>
      interfacePages.includes(context.req.path) ? next() : notFound(context.req.raw),
    )
  pages?.(app)
  app.notFound((context) => notFound(context.req.raw))
  return { app, store, chat, stories, sockets }
}
