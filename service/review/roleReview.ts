/*
 * Lets administrators find roles that wait for a verdict, decide on them, and later take them down
 * or rate them anew; authors delete their own roles here as well. The endpoints share the role
 * record in the store: its visibility and reviewStatus put it into the queue, and a decision
 * overwrites both. A manual decision also writes a log entry, which the history reads back, and a
 * message to the author. Rejections keep their reason as one string with parts between bars.
 */
import { buildReviewRejectPayload, reviewReasonFault } from '@/review/reasons'
import { stricterRating } from '@/review/contentRating'
import { waitsNoLonger } from '../activity/texts'
import { pageOf, paging } from '../frame/paging'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { flag, listOf, oneOf, optional, text } from '../frame/fields'
import { badFields } from '../frame/texts'
import { deleteRole } from '../leaving/deleteRole'
import { takeDownRole } from '../leaving/takeDown'
import { requireAnyRole, requireOwnRole } from '../roles/access'
import { allRoles } from '../roles/listedRole'
import { published, putRole, type ContentRating, type Role } from '../roles/role'
import { listedCard } from '../roles/roleCard'
import { wordsIn } from '../frame/words'
import { logReview, reviewLogs, tellAuthor } from './log'
import { overtake } from './publish'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/role/waitReviewList': {
      /**
       * Adds the status to the usual card, so that a reader of the list can tell a role waiting
       * for a person from one that was suggested for adults.
       */
      roleList?: (ReturnType<typeof listedCard> & { reviewStatus?: string })[]
      size?: number
      hasNextPage?: boolean
    }
  }
}

export const rating = oneOf<ContentRating>(['G', 'PG', 'PG12', 'PG15', 'R18'])
const ofRole = { characterRoleId: text }

const queue = endpoint(
  'GET',
  '/ai/character/role/waitReviewList',
  { account: 'admin', fields: paging },
  ({ fields, ...reader }) => {
    // A role with suggest_r18 is listed whatever its visibility, as the automatic verdict leaves
    // it private. Filtering comes before paging, so pages are cut from waiting roles only.
    const waiting = allRoles(reader.store).filter(
      ({ roleVisibility, shown }) =>
        roleVisibility === 'waitReview' || shown.reviewStatus === 'suggest_r18',
    )
    const { page, ...rest } = pageOf(waiting, fields)
    return {
      roleList: page.map((role) => ({
        ...listedCard(role, reader),
        reviewStatus: role.shown.reviewStatus,
      })),
      ...rest,
    }
  },
)

/** Whoever saves a role for themselves ends its review. What was rejected by mistake can still pass. */
const isTakenBack = ({ roleVisibility, reviewStatus }: Role) =>
  !reviewStatus && (roleVisibility === 'private' || roleVisibility === 'unlisted')

/**
 * Decides by hand. An unknown role, a role no longer waiting and a rejection without a usable
 * reason are each turned down before anything is written.
 */
const decide = endpoint(
  'POST',
  '/ai/character/role/changeVisible',
  {
    account: 'admin',
    fields: {
      ...ofRole,
      roleVisibility: oneOf(['public', 'private']),
      textContentRating: rating,
      imageContentRating: rating,
      acknowledgeLimitedDistribution: optional(flag),
      reviewReasonCodes: optional(listOf(text)),
      reviewReasonText: optional(text),
    },
  },
  ({ fields, store, account }) => {
    const role = requireAnyRole(store, fields.characterRoleId)
    if (isTakenBack(role)) fail(409, waitsNoLonger)
    const { textContentRating, imageContentRating, roleVisibility } = fields
    const isPass = roleVisibility === 'public'
    const given = { codes: fields.reviewReasonCodes, text: fields.reviewReasonText }
    // Only a rejection is held to a reason. For a pass the payload is still built, but the role
    // then gets an empty reviewReason and the log the bare prefix.
    if (!isPass && reviewReasonFault(given)) fail(400, badFields)
    const { reviewReasonCodes, reviewReasonText } = buildReviewRejectPayload(given)
    // For the code other and the note "Copied / twice" this gives v1|codes=other|note=Copied /
    // twice. Several codes are joined by commas.
    const reason = `v1|codes=${reviewReasonCodes.join()}|note=${reviewReasonText}`
    // Text rated PG12 and images rated G make PG12 overall.
    const contentRating = stricterRating(textContentRating, imageContentRating) as ContentRating
    const ratings = `text:${textContentRating},image:${imageContentRating},overall:${contentRating}`
    // Role, log entry and message belong to one decision and are written in one transaction.
    store.transaction(() => {
      // The ratings and the status follow the spread and so win over whatever the old role or
      // published brings along.
      putRole(store, {
        ...(isPass ? published(role) : { ...role, roleVisibility }),
        textContentRating,
        imageContentRating,
        contentRating,
        isRatedAdult: contentRating === 'R18',
        reviewStatus: isPass ? 'passed' : 'rejected',
        reviewReason: isPass ? '' : reason,
      })
      const told = isPass ? 'v1' : reason
      // The log gets the role as it was before the decision. A pass with G twice is logged as
      // v1|ratings=text:G,image:G,overall:G.
      logReview(store, role, account, {
        reviewType: 'manual',
        isPass,
        reason: `${told}|ratings=${ratings}`,
      })
      tellAuthor(store, role, {
        isPass,
        codes: reviewReasonCodes,
        note: reviewReasonText,
        ratings: { text: textContentRating, image: imageContentRating, overall: contentRating },
      })
    })
  },
)

const unpublish = endpoint(
  'POST',
  '/ai/character/role/changeFrom',
  { account: 'admin', fields: ofRole },
  ({ fields: { characterRoleId }, store }) => {
    const role = requireAnyRole(store, characterRoleId)
    // Sample roles have no status, and could never be public again.
    const reviewStatus = role.roleVisibility === 'public' ? 'passed' : role.reviewStatus
    // A public role becomes private and passed, which isTakenBack does not match, so decide can
    // still put it back. A role that was not public keeps the status it had.
    putRole(store, { ...role, roleVisibility: 'private', reviewStatus })
    overtake(store, characterRoleId)
  },
)

/**
 * Sets the overall rating alone; the ratings of text and images, the visibility and the status
 * stay. Lifting the restriction gives PG15 and does not bring back an earlier rating. The void
 * keeps the stored role out of the answer.
 */
const restrict = endpoint(
  'POST',
  '/ai/character/role/changeIsR18',
  { account: 'admin', fields: { ...ofRole, isR18: flag } },
  ({ fields: { characterRoleId, isR18 }, store }) =>
    void putRole(store, {
      ...requireAnyRole(store, characterRoleId),
      contentRating: isR18 ? 'R18' : 'PG15',
      isRatedAdult: isR18,
    }),
)

/**
 * Ownership is checked while the argument is evaluated, so deleteRole is not reached when
 * requireOwnRole throws.
 */
const remove = endpoint(
  'POST',
  '/ai/character/role/delete',
  { account: 'evenBanned', fields: { roleId: text } },
  ({ fields: { roleId }, ...reader }) => deleteRole(reader.store, requireOwnRole(reader, roleId)),
)

const removeFromReaders = endpoint(
  'POST',
  '/ai/character/role/rootDelete',
  { account: 'admin', fields: { roleId: text } },
  ({ fields: { roleId }, store }) => takeDownRole(store, roleId),
)

const persona = endpoint(
  'GET',
  '/ai/character/role/reviewPersona',
  { account: 'admin', fields: ofRole },
  ({ fields: { characterRoleId }, store, language }) => ({
    roleDetailDesc: wordsIn(language, requireAnyRole(store, characterRoleId).roleDetailDesc),
  }),
)

const history = endpoint(
  'GET',
  '/ai/character/role/reviewHistory',
  { account: 'admin', fields: ofRole },
  ({ fields: { characterRoleId }, store }) => {
    // Logs are found by the id alone, without looking up the role, and come as one list without
    // pages.
    const logs = store.list(reviewLogs, { owner: characterRoleId })
    return { total: logs.length, logs }
  },
)

export const roleReviewEndpoints = [
  queue,
  decide,
  unpublish,
  restrict,
  remove,
  removeFromReaders,
  persona,
  history,
]
