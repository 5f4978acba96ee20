/*
 * Answers what a player's page asks about one novel: its details, cast, places, pictures, endings,
 * progress and opening. Novels are looked up in the content by id, while covers, accounts and
 * progress come from the store. Details, cast, places, illustrations, endings and the opening pass
 * through requireNovel, which settles whether the caller may know of the novel. Texts are then
 * worded in the caller's language, and picture paths get the caller's origin.
 */
import { accounts } from '../frame/account'
import { endpoint, type Call } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { text } from '../frame/fields'
import { emotions } from '../content/novels/pictures'
import { coverFor, isLiving } from '../roles/access'
import { addressOf } from '../frame/pictures'
import { wordsIn } from '../frame/words'
import { novels } from '../content/novels'
import { lineOf } from './writer/scenes'
import type { Novel, TimeOfDay } from '../content/novels/novel'
import { currentModel } from './models'
import { priceOfTurn } from './prices'
import { activeSession, progressOf } from './session'
import { noNovel } from './texts'
import { illustrationPath, placePath, type Reader } from './wire'

const times: TimeOfDay[] = ['morning', 'dusk', 'night']
const byProject = { fields: { projectId: text }, code: 200 } as const
/**
 * The literal type of 'required' has to survive, since handlers built on this read
 * account.accountId without a check.
 */
const forMembers = { ...byProject, account: 'required' } as const

/**
 * Ends the call with 404 for an unknown id, so callers get a Novel without checking. It looks at
 * the content alone; requireNovel adds the question of the cover.
 */
export const novelOf = (projectId: string): Novel =>
  novels.find((novel) => novel.projectId === projectId) ?? fail(404, noNovel)

/**
 * Only what requireNovel reads, so that calls with further fields, such as a chapterId, fit as
 * well.
 */
type Asked = Pick<Call<{ projectId: string }>, 'fields' | 'store' | 'account'>

/** A novel with its cover, for whoever may know of it. */
export function requireNovel({ fields: { projectId }, ...reader }: Asked) {
  const { store, account } = reader
  const novel = novelOf(projectId)
  // Without an account there is no game to look for, so a visitor is no player.
  const isPlayer = !!account && !!activeSession(store, account.accountId, projectId)
  // A cover kept from the caller gives the same 404 as an unknown id, so the answer doesn't tell
  // which of the two it was.
  return { novel, cover: coverFor(reader, projectId, isPlayer) ?? fail(404, noNovel) }
}

const detail = endpoint('GET', '/galgame/ai/project/detail', byProject, async (call) => {
  const { store, account, language, origin } = call
  const { novel, cover } = requireNovel(call)
  // Only a living cover gives its author and description. For any other the defaults apply, and
  // the creator's fields below allow for an account that isn't found.
  const { accountId = '', roleDesc = '' } = isLiving(cover) ? cover : {}
  const author = store.get(accounts, accountId)
  return {
    project: {
      title: wordsIn(language, cover.roleName),
      description: wordsIn(language, roleDesc),
      coverImage: addressOf(cover.roleBackground, origin),
      contentRating: cover.contentRating,
      isR18: cover.contentRating === 'R18',
      aiModel: (await currentModel(call, novel.projectId)) ?? '',
      turnPrice: priceOfTurn(store, account?.accountId ?? '', novel.projectId),
      protagonistId: novel.protagonist.id,
      protagonistName: wordsIn(language, novel.protagonist.name),
      protagonistMode: novel.protagonist.isUnseen ? 'firstPerson' : '',
    },
    protagonistCustomization: novel.customization,
    creatorInfo: {
      id: accountId,
      nickName: author?.nickName ?? '',
      avatar: addressOf(author?.avatar ?? '', origin),
    },
  }
})

const characters = endpoint('GET', '/galgame/ai/character/list', byProject, (call) => ({
  characters: Object.entries(requireNovel(call).novel.characters).map(
    ([characterId, { name }]) => ({ characterId, name: wordsIn(call.language, name) }),
  ),
}))

const locations = endpoint('GET', '/galgame/ai/location/list', byProject, (call) => {
  const { novel } = requireNovel(call)
  // Makes four pairs for a place: one for each time of day, and 'default', which shows the morning
  // picture.
  const pictures = (id: string) =>
    [...times, 'default'].map((time) => [
      time,
      call.origin + placePath(novel, id, time === 'default' ? 'morning' : time),
    ])
  // The images are a JSON string inside the JSON answer, so the client has to parse them a second
  // time.
  return {
    locations: Object.keys(novel.locations).map((locationId) => ({
      locationId,
      images: JSON.stringify(Object.fromEntries(pictures(locationId))),
    })),
  }
})

const sprite = endpoint(
  'GET',
  '/galgame/ai/sprite/get',
  { fields: { characterId: text, emotion: text }, code: 200 },
  ({ fields: { characterId, emotion }, origin }) => {
    // Both values become part of the path below, so both must be known. Object.hasOwn keeps
    // inherited names such as 'constructor' from counting as characters.
    const isDrawn = novels.some(({ characters }) => Object.hasOwn(characters, characterId))
    if (!isDrawn || !emotions.some((one) => one === emotion)) fail(404, noNovel)
    return { imageUrl: `${origin}/pictures/sprites/${characterId}/${emotion}.svg` }
  },
)

const cgs = endpoint('GET', '/galgame/ai/cg/list', forMembers, (call) => {
  const { language, origin } = call
  const { novel } = requireNovel(call)
  // displayOrder is the index of the entry, from 0, so reordering the keys in the content reorders
  // the gallery.
  return {
    cgs: Object.entries(novel.cgs).map(([cgId, { name, context, category }], displayOrder) => {
      // One picture serves as both full image and thumbnail.
      const imageUrl = origin + illustrationPath(novel, cgId)
      return {
        cgId,
        cgName: wordsIn(language, name),
        imageUrl,
        thumbnailUrl: imageUrl,
        displayOrder,
        category,
        sceneContext: context ? wordsIn(language, context) : '',
      }
    }),
  }
})

const endings = endpoint('GET', '/galgame/ai/endings/list', forMembers, (call) => {
  const { store, account, ...to } = call
  const { novel } = requireNovel(call)
  // These are the chapterIds of the endings that this account has found, the same ids that key
  // novel.endings.
  const found = progressOf(store, account.accountId, novel.projectId).endings
  // Every ending is listed, found or not, and isUnlocked tells them apart.
  return Object.entries(novel.endings).map(([chapterId, { name, type, text }], order) => ({
    chapterId,
    title: wordsIn(to.language, name),
    endingType: type,
    endingImage: to.origin + illustrationPath(novel, chapterId),
    endingText: wordsIn(to.language, text),
    isUnlocked: found.includes(chapterId),
    order,
  }))
})

const progress = endpoint(
  'GET',
  '/galgame/ai/progress',
  forMembers,
  ({ fields: { projectId }, store, account: { accountId } }) => ({
    progressData: { unlockedCGs: progressOf(store, accountId, projectId).cgs },
  }),
)

/** The lines that are read before the first turn. */
export function openingOf(novel: Novel, { language }: Pick<Reader, 'language'>) {
  const { at, lines } = novel.opening
  // Only the first line names the place: !index is true for 0 alone, and spreading false adds
  // nothing. Of three lines, the first has a locationId and the other two have none.
  return lines.map((line, index) => ({
    ...lineOf(line, novel, language),
    ...(!index && { locationId: at }),
  }))
}

/**
 * chapterOf sends this id and chapterDetail compares with it, so both have to use the same
 * constant.
 */
export const openingId = 'opening'

/**
 * The opening lines go out twice, inside the chapter and beside it, built once from the same
 * novel.
 */
function chapterOf(call: Call<{ projectId: string }>) {
  const { novel } = requireNovel(call)
  const openingDialogues = openingOf(novel, call)
  return {
    chapter: { chapterId: openingId, chapterType: 'opening', openingDialogues },
    openingDialogues,
    chapterLocations: [novel.opening.at],
  }
}

const startChapter = endpoint('GET', '/galgame/ai/chapter/start', byProject, (call) =>
  chapterOf(call),
)

/**
 * The opening is the one chapter with details. Another chapterId is answered with an undefined
 * chapter, which JSON leaves out, and not with a refusal.
 */
const chapterDetail = endpoint(
  'GET',
  '/galgame/ai/chapter/detail',
  { ...byProject, fields: { projectId: text, chapterId: text } },
  (call) => ({
    chapter: call.fields.chapterId === openingId ? chapterOf(call).chapter : undefined,
  }),
)

export const projectEndpoints = [
  detail,
  characters,
  locations,
  sprite,
  cgs,
  endings,
  progress,
  startChapter,
  chapterDetail,
]
