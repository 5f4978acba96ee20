/*
 * Offers things to say in a chat: ready-made replies for the moment, and a fixed set of commands.
 * A request for replies first has its conversation and role checked, then goes to the configured
 * model if there is one. Without a model, three of the fixed lines are picked by a seed made from
 * the chat and its last message. The commands need no account and come in the caller's language.
 */
import { endpoint } from '../frame/endpoint'
import { text } from '../frame/fields'
import { randomOf } from '../content/random'
import { wordsIn, type Translations } from '../frame/words'
import { inTurn } from '../model/inTurn'
import { configuredModel } from '../model/languageModel'
import { requireLivingRole } from '../roles/access'
import { requireConversation } from './caller'
import { lastSaid } from './message'
import { userDefines } from './settings/userDefine'
import { suggestReplies } from './suggestedReplies'

/**
 * At least three entries are needed, as three neighbours are taken, wrapping round at the end:
 * with only two, one line would be offered twice. Lines can be added freely, but a new length
 * shifts which ones a given chat is shown.
 */
export const openings: Translations[] = [
  {
    en: '*I step closer.* Show me what you mean.',
    'zh-Hans': '*我走近一步。* 让我看看你的意思。',
    ja: '*一歩近づく。* どういう意味か見せて。',
    ko: '*한 걸음 다가간다.* 무슨 뜻인지 보여 줘.',
  },
  {
    en: 'Wait. Who else knows about this?',
    'zh-Hans': '等等，还有谁知道这件事？',
    ja: '待って。ほかに誰がこのことを知ってるの？',
    ko: '잠깐. 이 일을 또 누가 알아?',
  },
  {
    en: 'I don’t believe you, but I like how you tell it.',
    'zh-Hans': '我不信，不过我喜欢你讲它的样子。',
    ja: '信じないけど、その話し方は好き。',
    ko: '믿진 않지만, 네가 말하는 방식은 마음에 들어.',
  },
  {
    en: 'Then let’s go now, before I think twice.',
    'zh-Hans': '那现在就走，趁我还没反悔。',
    ja: 'じゃあ今行こう。考え直す前に。',
    ko: '그럼 지금 가자. 다시 생각하기 전에.',
  },
  {
    en: '*I laugh quietly.* And what happens if I say no?',
    'zh-Hans': '*我轻声笑了。* 要是我说不呢？',
    ja: '*小さく笑う。* もし嫌だと言ったら？',
    ko: '*조용히 웃는다.* 싫다고 하면 어떻게 되는데?',
  },
]

/** What the user could say next. */
const suggest = endpoint(
  'POST',
  '/ai/character/conversation/questionGuide',
  { account: 'evenBanned', fields: { conversionId: text } },
  async ({ fields: { conversionId }, ...call }) => {
    // The conversation has to come first, since the role to check and the key of the settings are
    // read from it.
    const conversation = requireConversation(call, conversionId)
    requireLivingRole(call, conversation.roleId)
    // The key is the account's id and the role's id with a space between, so all chats of an
    // account with one role share these settings. They may be missing, and then no model is named
    // in the next line.
    const settings = call.store.get(userDefines, `${call.account.accountId} ${conversation.roleId}`)
    const model = configuredModel(settings?.selectModel)
    // The model's suggestions are made through the same line as other work put in `inTurn`. With a
    // model, the fixed lines below are never reached, even if it fails: the error goes to the
    // caller.
    if (model) return { data: await inTurn(call, () => suggestReplies(model, conversation, call)) }
    // A chat without any message counts as position 0.
    const told = lastSaid(call.store, conversionId)?.position ?? 0
    // The seed changes when a new message moves the last position, so the offer changes with the
    // talk. A draw of 0.7 gives 0.7 × 5 = 3.5, rounded down to 3.
    const first = Math.floor(randomOf(`${conversionId} ${told}`)() * openings.length)
    // From a first index of 3, the picks are 3, 4 and 0: the remainder keeps the index within the
    // list and the three lines distinct.
    const data = [0, 1, 2].map((next) => openings[(first + next) % openings.length]!)
    return { data: data.map((words) => wordsIn(call.language, words)) }
  },
)

export const commands: { id: string; icon: string; name: Translations; content: Translations }[] = [
  {
    id: 'describe-scene',
    icon: '🌄',
    name: { en: 'Look around', 'zh-Hans': '环顾四周', ja: '辺りを見回す', ko: '주위 둘러보기' },
    content: {
      en: 'Describe where we are: light, sounds, smells.',
      'zh-Hans': '描写我们所在的地方：光线、声音、气味。',
      ja: '今いる場所を描写して。光、音、匂いまで。',
      ko: '우리가 있는 곳을 묘사해 줘. 빛, 소리, 냄새까지.',
    },
  },
  {
    id: 'inner-voice',
    icon: '💭',
    name: { en: 'Inner voice', 'zh-Hans': '内心独白', ja: '心の声', ko: '속마음' },
    content: {
      en: 'Tell me what you are thinking and would never say aloud.',
      'zh-Hans': '说说你正在想、却绝不会说出口的话。',
      ja: '今考えていて、決して口にしないことを教えて。',
      ko: '지금 생각하지만 절대 입 밖에 내지 않을 말을 들려줘.',
    },
  },
  {
    id: 'plot-twist',
    icon: '🌀',
    name: { en: 'Plot twist', 'zh-Hans': '剧情反转', ja: '急展開', ko: '반전' },
    content: {
      en: 'Something happens that neither of us expected.',
      'zh-Hans': '发生了一件我们俩都没料到的事。',
      ja: '二人とも予想しなかったことが起こる。',
      ko: '우리 둘 다 예상하지 못한 일이 벌어진다.',
    },
  },
  {
    id: 'later',
    icon: '⏳',
    name: { en: 'Later', 'zh-Hans': '过了一会儿', ja: 'しばらくして', ko: '얼마 뒤' },
    content: {
      en: 'Skip ahead to the next evening.',
      'zh-Hans': '直接跳到第二天傍晚。',
      ja: '翌日の夕方まで時間を進めて。',
      ko: '다음 날 저녁으로 건너뛰어 줘.',
    },
  },
]

/**
 * Each entry is rebuilt with plain strings, so the app gets one language and not the whole table
 * of translations.
 */
const presetCommands = endpoint('GET', '/ai/character/role/presetCommands', {}, ({ language }) =>
  commands.map(({ id, icon, name, content }) => ({
    id,
    icon,
    name: wordsIn(language, name),
    content: wordsIn(language, content),
  })),
)

export const guideEndpoints = [suggest, presetCommands]
