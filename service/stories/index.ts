/*
 * Serves what readers see of stories, and gathers the endpoints of the whole folder into one list.
 * `premiseList` filters, mixes and counts the light entries of `listedStories`, and loads full
 * stories for the page shown only. `detail` and `roleList` go through `requireStory`, so a former
 * player may get the remains of a closed or deleted story.
 */
import { endpoint } from '../frame/endpoint'
import { count, oneOf, rowsUpTo, text } from '../frame/fields'
import { addressOf } from '../frame/pictures'
import { sortedBy } from '../frame/sorting'
import { wordsIn } from '../frame/words'
import { requireStory } from './access'
import { authoringEndpoints } from './authoring'
import { genreNames } from './genres'
import { playThroughEndpoints } from './playThroughs'
import { preferenceEndpoints, turnPriceFor } from './preferences'
import { listedStories, longestTitle, premises } from './premise'
import { castFor, premiseFor } from './premiseAnswer'
import { generateEndpoints } from './turns/generate'

export { openStories, realStoryService } from './turns/storyTurnsOf'

type Listed = ReturnType<typeof listedStories>

/** The most played and the newest in turn: nobody would find a new one behind all that are played. */
function inTurn(stories: Listed): Listed {
  const newest = sortedBy(stories, ({ publishedAt }) => publishedAt)
  // The set keeps the first place of each story, so none is lost or shown twice. With A, B, C by
  // plays and C, B, A by date, the pairs A C, B B, C A become A, C, B.
  return [...new Set(stories.flatMap((story, place) => [story, newest[place]!]))]
}

/** The stories that anybody can begin. */
const premiseList = endpoint(
  'GET',
  '/story/premise/list',
  { code: 0, fields: { page: count, pageSize: rowsUpTo(20), includeR18: oneOf(['0', '1']) } },
  ({ fields: { page, pageSize, includeR18 }, store, language, origin }) => {
    // Filtered before mixing, so that pages and `total` count only what this reader may see.
    const found = inTurn(
      listedStories(store).filter(
        ({ isPublic, isR18 }) => isPublic && (!isR18 || includeR18 === '1'),
      ),
    )
    // Pages start at 1: page 2 of 20 takes the places 20 to 39. An entry whose full story isn't
    // found is skipped, which leaves the page shorter.
    const shown = found
      .slice((page - 1) * pageSize, page * pageSize)
      .flatMap(({ premiseId }) => store.get(premises, premiseId) ?? [])
    const list = shown.map((premise) => ({
      premiseId: premise.premiseId,
      title: wordsIn(language, premise.title, longestTitle),
      description: wordsIn(language, premise.description, 10_000),
      toneStyle: genreNames[premise.genre][language],
      coverImage: addressOf(premise.coverImage, origin),
      playCount: premise.playCount,
    }))
    return { list, total: found.length }
  },
)

const detail = endpoint(
  'GET',
  '/story/premise/detail',
  { code: 0, fields: { premiseId: text } },
  ({ fields: { premiseId }, ...reader }) => ({
    ...premiseFor(reader, requireStory(reader, premiseId)),
    turnPrice: turnPriceFor(reader, premiseId),
  }),
)

const roleList = endpoint(
  'GET',
  '/story/premise/role/list',
  { code: 0, fields: { premiseId: text } },
  ({ fields: { premiseId }, ...reader }) => castFor(reader, requireStory(reader, premiseId)),
)

export const storyEndpoints = [
  premiseList,
  detail,
  roleList,
  ...authoringEndpoints,
  ...playThroughEndpoints,
  ...preferenceEndpoints,
  ...generateEndpoints,
]
