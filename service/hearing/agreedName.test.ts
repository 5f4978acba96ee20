/*
 * Checks which name agreedName draws from a chat, in English, Chinese, Japanese and Korean. One
 * helper turns plain strings into a talk, and three tables feed it: a lone message, an answer to a
 * question about the name, and longer talks in which a name is kept or replaced. The patterns of
 * all narrators are tried on every message, so a change made for one language can break the rows
 * of another.
 */
import { expect, test } from 'vitest'
import { agreedName } from './agreedName'

/**
 * Roles are counted from the end, so that the user has the last word however many strings there
 * are. Of three, indexes 0 and 2 leave 3 and 1, both odd, hence USER, and index 1 is the AI. Of
 * two, the AI begins.
 */
const nameIn = (...said: string[]) =>
  agreedName({
    messages: said.map((chatMessage, index) => ({
      chatRole: (said.length - index) % 2 ? 'USER' : 'AI',
      chatMessage,
    })),
  })

// Nobody has asked here, so only sayings can match, not the patterns for answers.
test.each([
  ['Call him Bram.', 'Bram'],
  ['let’s call her Old Juno of the Hills, she sings', 'Old Juno of the Hills'],
  ['call him bram', 'bram'],
  ['A baker named Dr. Noor who never sleeps', 'Dr. Noor'],
  ['His name is Bram and he counts spoons', 'Bram'],
  ['叫他阿布吧', '阿布'],
  ['她叫林小雨，會算命', '林小雨'],
  ['名字是“陈默”，話很少', '陈默'],
  ['名前はハルです。', 'ハル'],
  ['彼のことはブラムと呼んで', 'ブラム'],
  ['「さくら」って呼ぼう', 'さくら'],
  ['이름은 하루야. 늘 늦어', '하루'],
  ['브람이라고 불러 줘', '브람'],
  ['I’ll call her back', undefined],
  ['他叫我起床', undefined],
  ['A keeper who counts ships', undefined],
  ['My name is Ann', undefined],
])('“%s” names %s', (said, name) => {
  expect(nameIn(said)).toBe(name)
})

// The question right before lets answers match, and perhapsAnswers too, as there is no name yet.
test.each([
  ['What’s the name?', 'Bram, he hums', 'Bram'],
  ['What’s the name?', 'No idea yet', undefined],
  ['What’s the name?', 'Let’s go with Elias', 'Elias'],
  ['What’s the name?', 'Hmm, Elias', 'Elias'],
  ['What’s the name?', 'Just Elias', 'Elias'],
  ['What’s the name?', 'Ha-neul, she hums', 'Ha-neul'],
  ['What’s the name?', 'Haşim', 'Haşim'],
  ['What’s the name?', "Jack 'Lucky' Malone", 'Jack'],
  ['What’s the name?', 'Hmm, let’s see', undefined],
  ['What’s the name?', 'That’s a hard one', undefined],
  ['What’s the name?', 'Something old', undefined],
  ['叫什么名字？', '阿布，爱数勺子', '阿布'],
  ['叫什么名字？', '那就阿布吧', '阿布'],
  ['叫什么名字？', '阿布·林', '阿布·林'],
  ['叫什么名字？', '哈利·波特，爱数勺子', '哈利·波特'],
  ['叫什么名字？', '还没想好', undefined],
  ['名前は何ですか？', 'ブラム。歌う', 'ブラム'],
  ['名前は何ですか？', 'うーん、エリアスにしよう', 'エリアス'],
  ['名前は何ですか？', 'まだ決めてない', undefined],
  ['이름이 뭐예요?', '브람이에요. 노래해요', '브람'],
  ['이름이 뭐예요?', '하루로 하자', '하루'],
  ['이름이 뭐예요?', '아직 몰라', undefined],
])('asked “%s”, “%s” names %s', (question, answer, name) => {
  expect(nameIn(question, answer)).toBe(name)
})

/**
 * Asks for two things, so the reply may be about the habit alone. Once there is a name,
 * perhapsAnswers are left out: “Sure, he counts spoons” has to keep Tom, while “Bea, she hums”
 * still replaces Ann.
 */
const english = 'What’s the name, and which odd habit does everybody notice first?'
const chinese = '叫什么名字？大家最先注意到的怪癖是什么？'
const japanese = '名前は何ですか？ 誰もが最初に気づく、変わった癖は？'
const korean = '이름이 뭐예요? 다들 맨 먼저 눈치채는 별난 버릇은요?'

// The expected name comes first, then an odd number of messages. With an even number the first
// would go to the AI, whose words are never searched for names.
test.each([
  ['Tom', 'His name is Tom', 'Noted.', 'He has a dog named Rex'],
  ['Tom', 'A boy with a dog named Rex', 'Noted.', 'His name is Tom'],
  ['Tom', 'His name is Tom', 'Is he alone?', 'No, his sister’s name is Ann'],
  ['Tom', 'His name is Tom', english, 'Sure, he counts spoons'],
  ['Bea', 'Call her Ann', 'Noted.', 'No, call her Bea', 'Good.', 'A guard is called Bob'],
  ['Bea', 'Call her Ann', 'Noted.', 'Call her Bea instead'],
  ['Bea', 'Call her Ann', english, 'Bea, she hums'],
  ['Bea', 'Call her Ann', 'Noted.', 'I’d rather call her Bea'],
  ['Bea', 'Call her Ann', 'Noted.', 'Her name should be Bea', 'Good.', 'Don’t call her Bee'],
  ['Bea', 'A girl from a village called Ashford', 'Noted.', 'Her name is Bea'],
  ['Jack', 'A man with a scar called Jack', english, 'He feeds a crow named Rex'],
  ['阿布', '他叫阿布', '记下了。', '狗的名字叫旺财'],
  ['阿布', '他的狗名字叫旺财', '记下了。', '他叫阿布'],
  ['阿布', '他叫阿布', chinese, '爱数勺子'],
  ['小雨', '她叫小红', '记下了。', '不，叫她小雨', '好。', '她的猫名字叫咪咪'],
  ['小雨', '她叫小红', '记下了。', '还是叫她小雨吧'],
  ['小雨', '她叫小红', '记下了。', 'Hmm，还是叫她小雨吧'],
  ['小雨', '店的名字叫月光', '记下了。', '她叫小红', '好。', '我想叫她小雨'],
  ['ハル', '名前はハルです', 'いいね。', '犬の名前はポチです'],
  ['ハル', '彼女の犬の名前はポチです', 'いいね。', '名前はハルです'],
  ['ナツ', '名前はハルです', 'いいね。', 'やっぱりナツって呼ぼう'],
  ['ナツ', 'お店の名前は月光です', 'いいね。', '名前はハルです', 'いいね。', '名前はナツにしよう'],
  ['ナツ', '名前はハルです', japanese, 'ナツ。歌う'],
  ['ハル', '名前はハルです', japanese, 'ピアノで、同じ曲ばかり弾く'],
  ['ハル', '名前はハルです', japanese, 'ギターかな。いつも弾いてる'],
  ['하루', '이름은 하루야', '좋아요.', '개 이름은 바둑이야'],
  ['하루', '이름은 하루야', korean, '콧노래'],
  ['나래', '가게 이름은 달빛이야', '좋아요.', '이름은 하루야', '좋아요.', '나래라고 불러 줘'],
  ['보라', '이름은 하루야', '좋아요.', '아니, 보라라고 불러 줘'],
])('%s is who was named first, or anew: “%s”, “%s”, “%s”', (name, ...said) => {
  expect(nameIn(...said)).toBe(name)
})
