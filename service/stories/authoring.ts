/*
 * Lets a signed-in account write stories: begin a draft, change its texts, fill its cast and
 * publish it. Past creation, the handlers first take the stored story from `ownPremise`, then lay
 * the changes over it and give the whole record to `putPremise`. What a request can't send, such
 * as `playCount`, therefore stays as it was. `written` and `roleOf` turn the names used in
 * requests into those of the record.
 */
import { randomUUID } from 'node:crypto'
import { genreIds, isGenre } from '@/stories/premise'
import { tellOfWaiting } from '../activity/tellAdministrators'
import type { Account } from '../frame/account'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { storedPicture } from '../frame/pictures'
import {
  jsonOf,
  line,
  listOf,
  number,
  oneOf,
  optional,
  recordWith,
  text,
  textUpTo,
  type Values,
} from '../frame/fields'
import { requireRoom } from '../frame/room'
import type { Store } from '../store/store'
import { requirePremise } from './access'
import { dated, longestTitle, premises, putPremise, type CastRole, type Premise } from './premise'
import { withKeys } from './stats'
import { badStory, fullCast, notYourStory } from './texts'

/**
 * `addRole` refuses once the cast has this many, `syncRoles` when more than this many are sent, so
 * both can end at ten but not beyond.
 */
const largestCast = 10
/** Twice as many as the form takes. Each reader’s record holds a value for every role and stat. */
const mostStats = 10

/** A name is that of a role, or whatever the author wrote in front of a colon. */
const openingLine = recordWith({
  type: oneOf(['narration', 'dialogue']),
  text,
  characterName: optional(line),
  characterId: optional(line),
})

/**
 * Only the name is needed: `written` fills in the color `gold` and an empty list of stages.
 */
const statSystem = recordWith({
  name: line,
  color: optional(line),
  stages: optional(listOf(line)),
})

/**
 * Shared by `create` and `update`. The genre isn't among these fields, as the first sends it as
 * `genre` and the second as `toneStyle`.
 */
const body = {
  title: textUpTo(longestTitle),
  subtitle: textUpTo(60),
  description: textUpTo(10_000),
  visibility: oneOf(['public', 'unlisted']),
  coverImage: textUpTo(2000),
  protagonistSetting: textUpTo(200),
  openingMessages: jsonOf(optional(listOf(openingLine))),
  storyGoal: textUpTo(500),
  statSystems: jsonOf(optional(listOf(statSystem, mostStats))),
  worldbookId: line,
}

/** What the author wrote, as it is kept. */
function written(
  { openingMessages = [], statSystems = [], ...texts }: Values<typeof body>,
  origin: string,
  genre: string,
  genres: string[],
) {
  // Trimmed only for this check: a title of mere spaces fails, while one with spaces around it is
  // kept as sent.
  if (!texts.title.trim() || !texts.description.trim()) fail(422, badStory)
  // The spread comes first, so that the sent `coverImage` gives way to what `storedPicture` makes
  // of it. An unknown genre becomes the first of `genreIds`, while unknown entries of `genres` are
  // dropped. A narration keeps its text alone, even if a name was sent with it.
  return {
    ...texts,
    coverImage: storedPicture(texts.coverImage, origin),
    genre: isGenre(genre) ? genre : genreIds[0],
    genres: genres.filter(isGenre),
    opening: openingMessages.map(({ type, text, characterName: speaker = '', characterId = '' }) =>
      type === 'dialogue' ? { speaker, characterId, text } : { text },
    ),
    statSystems: statSystems.map(({ name, color = 'gold', stages = [] }) => ({
      name,
      color,
      stages,
    })),
  }
}

const create = endpoint(
  'POST',
  '/story/premise/create',
  { account: 'required', code: 0, fields: { ...body, genre: line, genres: listOf(line) } },
  ({ fields: { genre, genres, ...texts }, store, account, origin }) => {
    requireRoom(store, premises, account.accountId)
    // The fields behind `written` start the same for each new story, and standing last they win
    // over anything sent. The cast is filled later by `addRole` or `syncRoles`, and `isDraft`
    // stays until `publish` takes it away.
    const { premiseId } = putPremise(store, {
      premiseId: randomUUID(),
      accountId: account.accountId,
      creatorName: account.nickName,
      ...written(texts, origin, genre, genres),
      cast: [],
      createTime: new Date().toISOString(),
      playCount: 0,
      goalAchievedCount: 0,
      isR18: false,
      isDraft: true,
    })
    return { premiseId }
  },
)

/**
 * A story that doesn't exist fails with 404 in `requirePremise`, somebody else's with 403 here.
 * Administrators get no exception. Call it before any change, as the record it returns is what the
 * changes are laid over.
 */
function ownPremise(store: Store, { accountId }: Account, premiseId: string): Premise {
  const premise = requirePremise(store, premiseId)
  return premise.accountId === accountId ? premise : fail(403, notYourStory)
}

const update = endpoint(
  'POST',
  '/story/premise/update',
  {
    account: 'required',
    code: 0,
    fields: { premiseId: text, ...body, toneStyle: line, genres: jsonOf(listOf(line)) },
    before: (textOf, { store }) => {
      const premise = store.get(premises, textOf('premiseId'))
      // The record calls it `opening`, the request `openingMessages`. For an unknown id this gives
      // undefined, and the handler then fails with 404.
      return premise && { ...premise, openingMessages: premise.opening }
    },
  },
  ({ fields: { premiseId, toneStyle, genres, ...texts }, store, account, origin }) => {
    const premise = ownPremise(store, account, premiseId)
    const changes = written(texts, origin, toneStyle, genres)
    const statSystems = withKeys(changes.statSystems, premise.statSystems)
    // The order matters: `changes` holds the stats as `written` made them, so the ones from
    // `withKeys` must come after it to be kept.
    putPremise(store, dated({ ...premise, ...changes, statSystems }))
  },
)

/** Sent for an author’s own character, too: the story keeps these texts, whatever becomes of it. */
const roleTexts = {
  inlineName: line,
  inlineDesc: textUpTo(10_000),
  inlineAvatar: textUpTo(2000),
  goal: textUpTo(500),
  secret: textUpTo(500),
  relationships: textUpTo(500),
}

/**
 * The goal, secret and relationships keep their names, and only the three `inline` fields get new
 * ones. Both ways of changing the cast use this, so their roles have the same shape.
 */
const roleOf = (
  { inlineName, inlineDesc, inlineAvatar, ...others }: Values<typeof roleTexts>,
  origin: string,
) => ({
  ...others,
  name: inlineName,
  description: inlineDesc,
  avatar: storedPicture(inlineAvatar, origin),
})

const addRole = endpoint(
  'POST',
  '/story/premise/role/add',
  {
    account: 'required',
    code: 0,
    fields: { premiseId: text, characterId: text, ...roleTexts },
  },
  ({ fields: { premiseId, characterId, ...texts }, store, account, origin }) => {
    const premise = ownPremise(store, account, premiseId)
    // Compared with `>=` because one more is about to come: with 9 roles this passes and leaves
    // 10, with 10 it fails.
    if (premise.cast.length >= largestCast) fail(422, fullCast)
    const role: CastRole = { roleId: randomUUID(), characterId, ...roleOf(texts, origin) }
    putPremise(store, { ...premise, cast: [...premise.cast, role] })
    return { roleId: role.roleId }
  },
)

/**
 * `roleId` and `displayOrder` only serve to match and sort the roles in `syncRoles`; a sent
 * `displayOrder` isn't stored.
 */
const castRole = recordWith({ ...roleTexts, roleId: text, displayOrder: number })

/** The cast becomes what was sent. Roles that stay keep what authors can't change here. */
const syncRoles = endpoint(
  'POST',
  '/story/premise/role/sync',
  {
    account: 'required',
    code: 0,
    fields: { premiseId: text, roles: listOf(castRole) },
    before: (textOf, { store }) => ({ roles: store.get(premises, textOf('premiseId'))?.cast }),
  },
  ({ fields: { premiseId, roles }, store, account, origin }) => {
    const premise = ownPremise(store, account, premiseId)
    if (roles.length > largestCast) fail(422, fullCast)
    // The position in the array is the order that is kept: roles sent with 2, 0 and 1 are stored
    // as 0, 1, 2. Equal numbers stay in the order they were sent. A stored role that isn't sent is
    // gone, so an empty list empties the cast.
    const cast = roles
      .sort((one, other) => one.displayOrder - other.displayOrder)
      .map(({ roleId, displayOrder: _, ...texts }) => {
        const known = premise.cast.find((role) => role.roleId === roleId)
        // A known role goes first, so its `characterId`, `title` and `stage` survive while the
        // sent texts win. An id that the cast doesn't have isn't taken over: that role gets a
        // fresh one.
        return { ...(known ?? { roleId: randomUUID(), characterId: '' }), ...roleOf(texts, origin) }
      })
    putPremise(store, { ...premise, cast })
  },
)

const publish = endpoint(
  'POST',
  '/story/premise/publish',
  { account: 'required', code: 0, fields: { premiseId: text } },
  ({ fields: { premiseId }, store, account }) => {
    const premise = ownPremise(store, account, premiseId)
    // What an administrator has rejected waits until one allows it.
    const wasRejected = ['rejected', 'pending'].includes(premise.reviewStatus ?? '')
    // A `rejected` story becomes `pending`, and a `pending` one stays so when published again. Any
    // other status is cleared.
    const reviewStatus = wasRejected ? 'pending' : undefined
    // JSON leaves out undefined values, so the stored record has no `isDraft` at all rather than a
    // false one.
    putPremise(store, dated({ ...premise, isDraft: undefined, reviewStatus }))
    // Comes after the write, so that nobody is told of a story that couldn't be stored.
    if (wasRejected) tellOfWaiting(store, premise.title, '/pages/mine/checkStory')
  },
)

export const authoringEndpoints = [create, update, addRole, syncRoles, publish]
