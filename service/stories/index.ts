import { endpoint } from '../frame/endpoint'
import { count, oneOf } from '../frame/fields'
import { addressOf } from '../roles/roleCard'
import { wordsIn } from '../roles/words'
import { playThroughEndpoints } from './playThrough'
import { isPublicPremise, premises } from './premise'

/** The stories that anybody can begin, the most played first. */
const premiseList = endpoint(
  'GET',
  '/story/premise/list',
  { code: 0, fields: { page: count, pageSize: count, includeR18: oneOf(['0', '1']) } },
  ({ fields: { page, pageSize, includeR18 }, store, language, origin }) => {
    const found = store
      .list(premises)
      .filter((premise) => isPublicPremise(premise) && (!premise.isR18 || includeR18 === '1'))
    const list = found.slice((page - 1) * pageSize, page * pageSize).map((premise) => ({
      premiseId: premise.premiseId,
      title: wordsIn(language, premise.title),
      description: wordsIn(language, premise.description),
      toneStyle: wordsIn(language, premise.toneStyle),
      coverImage: addressOf(premise.coverImage, origin),
      playCount: premise.playCount,
    }))
    return { list, total: found.length }
  },
)

export const storyEndpoints = [premiseList, ...playThroughEndpoints]
