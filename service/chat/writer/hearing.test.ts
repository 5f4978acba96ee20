/*
 * Checks which topic is heard in a single message, in English, Chinese, Japanese and Korean. The
 * cases all take the same path: the language is found first, then the words are heard in that
 * language, and its narrator helps to name the topic. The first table has what should be
 * recognised, the second what only resembles it, and the third many ways to tell of sorrow.
 */
import { expect, test } from 'vitest'
import type { Topic } from '../../content/lines/voice'
import type { Message } from '../message'
import { topicOf } from './hearing'
import { heardIn, spokenLanguage } from './spokenLanguage'
import { narrators } from './voices'

/**
 * The language of the task is 'en' in each case, so another one can only be found from the message
 * itself. The same language must then go to all three steps.
 */
function topicIn(said: string): Topic {
  const messages = [{ chatRole: 'USER', chatMessage: said } as Message]
  const language = spokenLanguage({ language: 'en', messages })
  return topicOf(heardIn(language, said), narrators[language], language)
}

// Several cases hold two topics and fix which one wins: a question or a sorrow after "Hello"
// outweighs the greeting, and "No, thank you" is thanks, not a no.
test.each<[said: string, topic: Topic]>([
  ['Who are you?', 'identity'],
  ['Hello. Who are you?', 'identity'],
  ['Good evening!', 'greeting'],
  ['Hi, I had a terrible day', 'sorrow'],
  ['It was awful.', 'sorrow'],
  ['Such a rough day…', 'sorrow'],
  ['My cat died', 'sorrow'],
  ['Why at night?', 'why'],
  ['No, thank you', 'thanks'],
  ['Never mind', 'no'],
  ['你是谁？', 'identity'],
  ['为什么？', 'why'],
  ['謝謝你', 'thanks'],
  ['好怕', 'sorrow'],
  ['你好！你是谁？', 'identity'],
  ['今天過得很糟', 'sorrow'],
  ['我的猫死了', 'sorrow'],
  ['好，走吧', 'yes'],
  ['我好想你', 'love'],
  ['那我先走了', 'farewell'],
  ['太好笑了', 'laughter'],
  ['我也不清楚', 'unsure'],
  ['こんばんは', 'greeting'],
  ['こんにちは。あなたは誰ですか？', 'identity'],
  ['今日は本当にひどい一日だった', 'sorrow'],
  ['うちの猫が死んじゃった', 'sorrow'],
  ['うん、行こう', 'yes'],
  ['なんで？', 'why'],
  ['嫌だ', 'no'],
  ['안녕하세요', 'greeting'],
  ['안녕하세요. 누구세요?', 'identity'],
  ['오늘 정말 힘든 하루였어', 'sorrow'],
  ['우리 고양이가 죽었어', 'sorrow'],
  ['왜?', 'why'],
  ['그래, 가자', 'yes'],
  ['너무고마워', 'thanks'],
  ['나 진짜배고파', 'food'],
])('"%s" is about %s', (said, topic) => {
  expect(topicIn(said)).toBe(topic)
})

/** Each holds letters or words that are sad elsewhere, or that ask something. */
test.each<[said: string, topic: Topic]>([
  ['도망쳤어', 'anything'],
  ['홍차였어', 'anything'],
  ['친구들과 세상을 구하자', 'yes'],
  ['아빠가 출장을 떠났어', 'anything'],
  ['걱정하지 마', 'anything'],
  ['많이 힘들었지?', 'question'],
  ['안 무서워', 'anything'],
  ['무서운 영화 좋아해', 'anything'],
  ['언제나 네 편이야', 'anything'],
  ['바이올린을 켰어', 'anything'],
  ['嘘なんてついてない', 'doubt'],
  ['今日は大変楽しかったです', 'anything'],
  ['失敗したら？', 'question'],
  ['手を振られた', 'anything'],
  ['心配しないで', 'anything'],
  ['お疲れさま', 'anything'],
  ['あいつは敵だ', 'anything'],
  ['いつも一緒だよ', 'anything'],
  ['なんでもない', 'anything'],
  ['それは何ですか？', 'question'],
  ['今来たばかりだよ', 'anything'],
  ['ろうそくがある', 'anything'],
  ['你吃醋了？', 'question'],
  ['恐怕下雨了', 'anything'],
  ['小狗走了过来', 'anything'],
  ['你累了吗？', 'question'],
  ['特别的一天', 'anything'],
  ['好像有人', 'anything'],
  ['Are you tired?', 'question'],
  ['Nothing went wrong', 'anything'],
])('"%s" is about %s, and needs no comfort', (said, topic) => {
  // Many of these have a counterpart below that is sorrow. 大変 is only "very" in 今日は大変楽しかったです, but
  // 今日は大変だった tells of a hard day; a dog that came running is no dog that is gone. Asking whether
  // the other is tired is a question, and no complaint. Loosening a pattern for one table can
  // therefore break the other.
  expect(topicIn(said)).toBe(topic)
})

// Each row is spread into arguments, which the rest parameter gathers again.
test.each([
  ['시험 망쳤어', '남자친구한테 차였어', '친구가 세상을 떠났어', '할머니가 돌아가셨어'],
  ['상사한테 혼났어', '오늘너무힘들었어', '잠이 안 와', '기분이 꿀꿀해', '나 왜 이렇게 힘들지?'],
  ['今日はついてない', '今日は大変だった', '試験に失敗した', '彼氏に振られた', '上司に怒鳴られた'],
  ['誰も分かってくれない', 'お腹が痛い', '怖くて眠れない', 'もう無理', '元気が出ない'],
  ['被老板骂了', '老板冲我吼', '考砸了', '没人理我', '特别难过', '我家狗走了', '他不要我了'],
  ['My boss shouted at me', 'I had a fight with my mom', 'Nobody likes me', 'She left me'],
])('"%s", and the like, are comforted', (...said) => {
  // Filtering shows all sentences of a row that were missed, not just the first.
  expect(said.filter((one) => topicIn(one) !== 'sorrow')).toEqual([])
})
