import { randomUUID } from 'node:crypto'
import {
  genreIds,
  isGenre,
  readList,
  type StoryOpeningItem,
  type StoryStatSystem,
} from '@/stories/premise'
import type { Account } from '../frame/account'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { listOf, number, oneOf, readFields, record, text, type Values } from '../frame/fields'
import type { Store } from '../store/store'
import { premises, type CastRole, type Premise } from './premise'
import { badStory, fullCast, noStory, notYourStory } from './texts'

const largestCast = 10

const body = {
  title: text,
  subtitle: text,
  description: text,
  visibility: oneOf(['public', 'unlisted']),
  coverImage: text,
  protagonistSetting: text,
  /** JSON, as are the next ones but the last. */
  openingMessages: text,
  storyGoal: text,
  statSystems: text,
  worldbookId: text,
}

/** What the author wrote, as it is kept. */
function written(
  { openingMessages, statSystems, ...texts }: Values<typeof body>,
  origin: string,
  genre: string,
  genres: string[],
) {
  if (!texts.title.trim() || !texts.description.trim()) fail(422, badStory)
  return {
    ...texts,
    coverImage: ownPicture(texts.coverImage, origin),
    genre: isGenre(genre) ? genre : genreIds[0],
    genres: genres.filter(isGenre),
    opening: (readList<StoryOpeningItem>(openingMessages) ?? []).map((item) =>
      item.type === 'dialogue'
        ? { speaker: item.characterName, characterId: item.characterId, text: item.text }
        : { text: item.text },
    ),
    statSystems: (readList<StoryStatSystem>(statSystems) ?? []).map((system) => ({
      name: system.name,
      color: system.color ?? 'gold',
      stages: system.stages ?? [],
    })),
  }
}

/** Pictures of this service are kept without its address, which callers know by several names. */
const ownPicture = (address: string, origin: string) =>
  address.startsWith(`${origin}/`) ? address.slice(origin.length) : address

const create = endpoint(
  'POST',
  '/story/premise/create',
  { account: 'required', code: 0, fields: { ...body, genre: text, genres: listOf(text) } },
  ({ fields: { genre, genres, ...texts }, store, account, origin }) => {
    const { premiseId } = store.put<Premise>(premises, {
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

function ownPremise(store: Store, { accountId }: Account, premiseId: string): Premise {
  const premise = store.get(premises, premiseId) ?? fail(404, noStory)
  return premise.accountId === accountId ? premise : fail(403, notYourStory)
}

const update = endpoint(
  'POST',
  '/story/premise/update',
  {
    account: 'required',
    code: 0,
    fields: { premiseId: text, ...body, toneStyle: text, genres: text },
  },
  ({ fields: { premiseId, toneStyle, genres, ...texts }, store, account, origin }) => {
    const premise = ownPremise(store, account, premiseId)
    const changes = written(texts, origin, toneStyle, readList<string>(genres) ?? [])
    store.put(premises, { ...premise, ...changes })
  },
)

const roleTexts = {
  inlineName: text,
  inlineDesc: text,
  inlineAvatar: text,
  goal: text,
  secret: text,
  relationships: text,
}

const roleOf = (
  { inlineName, inlineDesc, inlineAvatar, ...others }: Values<typeof roleTexts>,
  origin: string,
) => ({
  ...others,
  name: inlineName,
  description: inlineDesc,
  avatar: ownPicture(inlineAvatar, origin),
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
    if (premise.cast.length >= largestCast) fail(422, fullCast)
    const role: CastRole = { roleId: randomUUID(), characterId, ...roleOf(texts, origin) }
    store.put(premises, { ...premise, cast: [...premise.cast, role] })
    return { roleId: role.roleId }
  },
)

/** The cast becomes what was sent. Roles that stay keep what authors can't change here. */
const syncRoles = endpoint(
  'POST',
  '/story/premise/role/sync',
  { account: 'required', code: 0, fields: { premiseId: text, roles: listOf(record) } },
  ({ fields: { premiseId, roles }, store, account, origin }) => {
    const premise = ownPremise(store, account, premiseId)
    if (roles.length > largestCast) fail(422, fullCast)
    const cast = roles
      .map((sent) => readFields({ ...roleTexts, roleId: text, displayOrder: number }, sent))
      .sort((one, other) => one.displayOrder - other.displayOrder)
      .map(({ roleId, displayOrder: _, ...texts }) => {
        const known = premise.cast.find((role) => role.roleId === roleId)
        return { ...(known ?? { roleId: randomUUID(), characterId: '' }), ...roleOf(texts, origin) }
      })
    store.put(premises, { ...premise, cast })
  },
)

const publish = endpoint(
  'POST',
  '/story/premise/publish',
  { account: 'required', code: 0, fields: { premiseId: text } },
  ({ fields: { premiseId }, store, account }) => {
    const premise = ownPremise(store, account, premiseId)
    store.put(premises, { ...premise, isDraft: undefined, reviewStatus: undefined })
  },
)

export const authoringEndpoints = [create, update, addRole, syncRoles, publish]
