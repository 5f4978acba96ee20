import { openAdultContent, seedAccounts } from './accounts'
import { seedAuthors, seedFaces } from './authors'
import { seedCreatorImages } from './creatorImages'
import { seedDialogueTemplates } from './dialogueTemplates'
import { seedGallery } from './gallery'
import { seedInbox } from './inbox'
import { seedMember, seedNovelSessions } from './member'
import { seedMemberMarket } from './mods/memberMarket'
import { seedMemberMods, seedMods } from './mods'
import { seedOffer, seedWallet } from './wallet'
import { seedPastConversations } from './pastConversations'
import { seedPreviewPages } from './previewPages'
import { seedReviews } from './reviews'
import { seedRoles } from './roles'
import { seedStories } from './stories'
import { seedVoices } from './voices'
import { seedWorks } from './works'
import { seedBookCovers, seedWorldbooks } from './worldbooks'
import { nameAnswers, settleAnswers } from './updates/comments'
import { countChats } from './updates/countChats'
import { forgetEmptyChats } from './updates/emptyChats'
import { countOthersPlays, datePublished } from './updates/datePublished'
import { keepClosedWorks } from './updates/closedWorks'
import {
  detachDeletedMods,
  giveChatsAFace,
  setRemainsApart,
  settlePictures,
} from './updates/deletedWorks'
import { forgetInventedFigures } from './updates/inventedFigures'
import { forgetInventedTalk } from './updates/inventedTalk'
import { forgetInvitersWhoLeft } from './updates/inviters'
import { markLifelines } from './updates/lifelines'
import { forgetLongIds } from './updates/longIds'
import { restMods } from './updates/restMods'
import { keepStandingAsText } from './updates/standingAsText'
import { seedWorlds } from './worlds'
import { seedLeague } from './league'
import { keepGrantedPayments } from '../shop/orders'
import { seedOnce, updateRecords } from '../store/seed'
import type { Store } from '../store/store'

/** Each is planted once: what people change or delete afterwards stays so. */
const seeds = {
  stories: seedStories,
  worlds: seedWorlds,
  accounts: seedAccounts,
  adultContent: openAdultContent,
  authors: seedAuthors,
  faces: seedFaces,
  member: seedMember,
  novelSessions: seedNovelSessions,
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
  bookCovers: seedBookCovers,
  // What older stores learn and can't learn twice.
  othersPlays: countOthersPlays,
  restingMods: restMods,
  inventedFigures: forgetInventedFigures,
  inventedTalk: forgetInventedTalk,
}

/**
 * What records of older builds lack, in this order. Each leaves alone what it finds done. One that does
 * more than it did gets another name: stores that know the old one would skip it.
 */
const updates = {
  // These two first: the others read what has long ids, and may search messages.
  longIds: forgetLongIds,
  standingAsText: keepStandingAsText,
  grantedPayments: keepGrantedPayments,
  settledAnswers: settleAnswers,
  answerNotices: nameAnswers,
  inviters: forgetInvitersWhoLeft,
  emptyChats: forgetEmptyChats,
  publishedRoles: datePublished,
  remains: setRemainsApart,
  deletedWorks: giveChatsAFace,
  // Whose chats they are is settled by now.
  chats: countChats,
  // Pictures go with works, and so belong to them before any goes.
  sentAndDrawnPictures: settlePictures,
  deletedMods: detachDeletedMods,
  closedWorks: keepClosedWorks,
  helpedChats: markLifelines,
}

/** Fills a new store, and brings an older one what newer builds have. */
export function plantSeeds(store: Store) {
  seedRoles(store)
  seedMods(store)
  seedOnce(store, seeds)
  updateRecords(store, updates)
}
