import { expect, test } from 'vitest'
import { agreedName } from './agreedName'

const nameIn = (...said: string[]) =>
  agreedName({
    messages: said.map((chatMessage, index) => ({
      chatRole: (said.length - index) % 2 ? 'USER' : 'AI',
      chatMessage,
    })),
  })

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

test.each([
  ['What’s the name?', 'Bram, he hums', 'Bram'],
  ['What’s the name?', 'No idea yet', undefined],
  ['What’s the name?', 'Something old', undefined],
  ['叫什么名字？', '阿布，爱数勺子', '阿布'],
  ['叫什么名字？', '还没想好', undefined],
  ['名前は何ですか？', 'ブラム。歌う', 'ブラム'],
  ['名前は何ですか？', 'まだ決めてない', undefined],
  ['이름이 뭐예요?', '브람이에요. 노래해요', '브람'],
  ['이름이 뭐예요?', '아직 몰라', undefined],
])('asked “%s”, “%s” names %s', (question, answer, name) => {
  expect(nameIn(question, answer)).toBe(name)
})

test('the name that was said last counts', () => {
  expect(nameIn('Call her Ann', 'Noted.', 'No, call her Bea', 'Good.', 'She sings')).toBe('Bea')
})
