/*
 * Builds the seeds of the card-writing assistants from two templates, one for games and one for
 * stories. Each exported entry copies a template and swaps in a name read from the interface texts
 * in four languages, while blurb, greeting, pictures and shared settings stay the template’s.
 */
import en from '@/i18n/texts/createTab/en'
import ja from '@/i18n/texts/createTab/ja'
import ko from '@/i18n/texts/createTab/ko'
import zhHans from '@/i18n/texts/createTab/zh-Hans'
import { ROLE_IDS } from '@/studio/cardWriters'
import type { RoleSeed } from './roleSeed'

/** The assistants that write role cards. Nobody comes across them: the Create tab leads there. */
const assistant = {
  tags: ['assistant'],
  age: 200,
  roleVisibility: 'unlisted',
} satisfies Partial<RoleSeed>

/**
 * `look` is a folder name: 'game-writer' gives /pictures/portraits/game-writer/avatar.svg, with
 * cover.svg beside it. Being a plain string, a misspelt folder still compiles.
 */
const picturesOf = (look: string) => ({
  roleAvatar: `/pictures/portraits/${look}/avatar.svg`,
  roleBackground: `/pictures/portraits/${look}/cover.svg`,
})

/**
 * A template that isn’t exported by itself: `called` replaces the first entry of each language, so
 * the names written here don’t reach `cardWriters`.
 */
const game: RoleSeed = {
  ...assistant,
  ...picturesOf('game-writer'),
  en: [
    'Game Card Creator',
    'Turns an idea into a small game that others can play.',
    'A quiz, a duel, an escape? Tell me the one rule that everybody will break.',
  ],
  'zh-Hans': [
    '游戏卡创作师',
    '把一个点子变成别人也能玩的小游戏。',
    '问答、决斗，还是密室？先告诉我那条人人都会违反的规则。',
  ],
  ja: [
    'ゲームカード職人',
    'アイデアを、みんなが遊べる小さなゲームに。',
    'クイズ？ 決闘？ 脱出？ まずは、誰もが破るルールをひとつ教えてください。',
  ],
  ko: [
    '게임 카드 제작자',
    '아이디어를 누구나 즐길 수 있는 작은 게임으로 만들어요.',
    '퀴즈, 결투, 탈출? 모두가 어기게 될 규칙 하나만 알려 주세요.',
  ],
}

/**
 * Four of the six exported entries copy this one, so a new blurb or greeting shows in all four.
 */
const story: RoleSeed = {
  ...assistant,
  ...picturesOf('story-writer'),
  en: [
    'Story Card Creator',
    'Talks with you until a character walks in by themselves.',
    'Who have you been thinking of? Start with what they would never say aloud.',
  ],
  'zh-Hans': [
    '故事卡创作师',
    '陪你聊到那个角色自己走进来。',
    '你心里想的是谁？从那句 TA 绝不会说出口的话开始吧。',
  ],
  ja: [
    'ストーリーカード職人',
    '登場人物が自分から現れるまで、あなたと話します。',
    '誰のことを思い浮かべていますか？その人が決して口にしない言葉から始めましょう。',
  ],
  ko: [
    '스토리 카드 제작자',
    '캐릭터가 스스로 걸어 들어올 때까지 함께 이야기해요.',
    '누구를 떠올리고 있나요? 그 사람이 절대 말하지 않을 한마디부터 시작해요.',
  ],
}

/**
 * Keeps the English keys that end in Name, such as 'createMain.gameCreatorName'. The same key is
 * then read from the other three languages too.
 */
type NameKey = Extract<keyof typeof en, `${string}Name`>

/** Whoever answers in the chat is called as the one that was chosen in the Create tab. */
const called = (key: NameKey, writer: RoleSeed): RoleSeed => ({
  ...writer,
  en: [en[key], writer.en[1], writer.en[2]],
  'zh-Hans': [zhHans[key], writer['zh-Hans'][1], writer['zh-Hans'][2]],
  ja: [ja[key], writer.ja[1], writer.ja[2]],
  ko: [ko[key], writer.ko[1], writer.ko[2]],
})

/**
 * The copies are shallow: all six entries share the one `tags` array from `assistant`, so changing
 * it in place through one entry would change the others.
 */
export const cardWriters: Record<string, RoleSeed> = {
  [ROLE_IDS.GAME_CARD_CREATOR]: called('createMain.gameCreatorName', game),
  [ROLE_IDS.STORY_CARD_CREATOR]: called('createMain.storyCreatorName', story),
  [ROLE_IDS.NON_V3_GAME_CARD_CREATOR]: called('cardWriter.htmlGameName', game),
  [ROLE_IDS.NON_V3_STORY_CARD_CREATOR]: called('cardWriter.htmlStoryName', story),
  [ROLE_IDS.GAME_CARD_CREATOR_SHADOW]: called('cardWriter.shadowName', story),
  [ROLE_IDS.STORY_CARD_CREATOR_SHADOW]: called('cardWriter.storyShadowName', story),
}
