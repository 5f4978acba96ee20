import { Hono } from 'hono'
import { compress } from 'hono/compress'
import { cors } from 'hono/cors'
import { accountEndpoints, seedAccounts } from './account'
import { analyticsEndpoints } from './analytics'
import { authorEndpoints } from './authors'
import { cardPreview } from './roleHome/cardPreview'
import { checkinEndpoints } from './shop/checkin'
import { chatEndpoints, chatSocket, openChat, realSurroundings } from './chat'
import { commentEndpoints } from './roleHome/comments'
import { compassEndpoints } from './compass'
import { devEndpoints } from './dev'
import { discoverEndpoints } from './discover'
import { documentEndpoints } from './account/documents'
import { followEndpoints } from './chat/follow'
import { refusal, serveEndpoint } from './frame/endpoint'
import { Failure } from './frame/failure'
import type { SocketEndpoint } from './frame/socket'
import { unknownPath } from './frame/texts'
import { galleryEndpoints } from './studio/dreams'
import { illustrationEndpoints } from './studio/drawing'
import { inviteEndpoints } from './shop/invites'
import { marketEndpoints } from './mods/market'
import { modEndpoints, resumeReleases } from './mods'
import { noteEndpoints } from './chat/notepad'
import { noticeEndpoints } from './activity'
import { novelEndpoints, openRealNovelDesk } from './novels'
import { offerEndpoints } from './shop/offers'
import type { PageServer } from './pages'
import { pictureEndpoints } from './content/pictures'
import { pointsEndpoints } from './shop/points/endpoints'
import { reviewEndpoints } from './review'
import { roleEndpoints } from './roleHome'
import { seedLeague, sharingEndpoints } from './sharing'
import { speechEndpoints } from './studio/speech'
import { seedAuthors } from './seeds/authors'
import { seedComments } from './seeds/comments'
import { seedCreatorImages } from './seeds/creatorImages'
import { seedDialogueTemplates } from './seeds/dialogueTemplates'
import { seedGallery } from './seeds/gallery'
import { seedInbox } from './seeds/inbox'
import { seedMember, seedNovelSessions } from './seeds/member'
import { seedMemberMods, seedMods } from './seeds/mods'
import { seedMemberMarket } from './seeds/mods/memberMarket'
import { seedPastConversations } from './seeds/pastConversations'
import { seedNotices } from './seeds/notices'
import { seedPreviewPages } from './seeds/previewPages'
import { seedReviews } from './seeds/reviews'
import { seedRoles } from './seeds/roles'
import { seedStories } from './seeds/stories'
import { seedVoices } from './seeds/voices'
import { seedOffer, seedWallet } from './seeds/wallet'
import { seedWorks } from './seeds/works'
import { seedWorldbooks } from './seeds/worldbooks'
import { seedWorlds } from './seeds/worlds'
import { settingsEndpoints } from './chat/settings'
import { shopEndpoints } from './shop'
import { seedOnce } from './store/seed'
import { Store } from './store/store'
import { openStories, realStoryService, storyEndpoints } from './stories'
import { uploadEndpoints } from './uploads'
import { voiceEndpoints } from './studio/voices'
import { worldbookEndpoints } from './studio/worldbooks'
import { worldEndpoints } from './studio/worlds'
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
