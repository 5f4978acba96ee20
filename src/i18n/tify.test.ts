/*
 * Checks the conversion to Traditional Chinese, first on the converter alone and then through
 * tify, which loads it on demand and follows the UI language. The last tests cover the invisible
 * breaks in long runs and values that are no text. Language and converter are module state shared
 * by the tests, so the order matters: nothing after the test of names sets the language back from
 * zh-Hant.
 */
import { expect, test } from 'vitest'
import { computed } from 'vue'
import { formatMessage } from './format'
import { setLocale } from './tables'
import { tify } from './tify'
import { toTraditional } from './traditional'

// Many pairs show that the neighbours decide: 发 alone stays, but 头发 gives 頭髮 and 发亮 gives 發亮. Text
// that is already Traditional, or Japanese such as 写真が一枚, has to come back unchanged, though a
// lone の between Chinese words does not prevent the conversion.
test.each([
  ['们', '們'],
  ['个', '个'],
  ['发', '发'],
  ['她的头发在月光下发亮，后来皇后干杯。', '她的頭髮在月光下發亮，後來皇后乾杯。'],
  ['為什麼你们不說話', '為什麼你们不說話'],
  ['睡不着', '睡不著'],
  ['签吧，钟响了，记在账上', '簽吧，鐘響了，記在帳上'],
  ['我知道里面有个标签', '我知道裡面有個標籤'],
  ['船长发现国王后悔了', '船長發現國王後悔了'],
  ['今天干什么？心里正想着', '今天幹什麼？心裡正想著'],
  ['千里之外的阿里山', '千里之外的阿里山'],
  ['这是你干的好事？晒干的面煮多了', '這是你幹的好事？曬乾的麵煮多了'],
  ['我困了，被困在这里很困难', '我睏了，被困在這裡很困難'],
  ['发短信给保安，确保安全，结合同时签的合同', '發簡訊給保全，確保安全，結合同時簽的合約'],
  ['别着急，那个中年男人控制得住自己', '別著急，那個中年男人控制得住自己'],
  ['战斗的时候不准走，挣扎也没用', '戰鬥的時候不准走，掙扎也沒用'],
  ['能干的范先生困了三天，为了解决它', '能幹的范先生困了三天，為了解決它'],
  ['他回头发现大家什么都没说，一直发抖', '他回頭發現大家什麼都沒說，一直發抖'],
  ['一起哄他睡，别嘴硬，回头发你', '一起哄他睡，別嘴硬，回頭發你'],
  ['那天后人群后面传来脚步声，这只能怪他', '那天後人群後面傳來腳步聲，這只能怪他'],
  ['他一出口就后悔，能干脆点吗？谁干的？', '他一出口就後悔，能乾脆點嗎？誰幹的？'],
  ['借手机用，更加注意，系领带，冲杯咖啡', '借手機用，更加注意，繫領帶，沖杯咖啡'],
  ['她的头发出现在苍白面孔旁边', '她的頭髮出現在蒼白面孔旁邊'],
  ['我的菠萝包和文件夹里的文档', '我的菠蘿麵包和資料夾裡的文件'],
  ['一只手', '一隻手'],
  ['我想吃面包', '我想吃麵包'],
  ['松手', '鬆手'],
  ['我困了', '我睏了'],
  ['唯一只有你', '唯一只有你'],
  ['周周', '周周'],
  ['他克制着怒火', '他克制著怒火'],
  ['衣服还没干', '衣服還沒乾'],
  ['写真が一枚', '写真が一枚'],
  ['奶茶の小店开了', '奶茶の小店開了'],
  ['台灣', '台灣'],
  ['本庭准許', '本庭准許'],
  ['Hello', 'Hello'],
])('%s is written %s', (text, converted) => {
  expect(toTraditional(text)).toBe(converted)
})

test('the app’s own texts are in Traditional Chinese already', () => {
  // Takes in the table of each area, so a new zh-Hant.ts is tested without being listed here; an
  // empty one adds no texts.
  const tables = import.meta.glob<Record<string, string>>('./texts/*/zh-Hant.ts', {
    eager: true,
    import: 'default',
  })
  const texts = Object.values(tables).flatMap((table) => Object.values(table))
  // If the pattern matched no file, the check below would pass on an empty list.
  expect(texts.length).toBeGreaterThan(0)
  // Comparing the list itself makes a failure print the texts that are at fault.
  expect(texts.filter((text) => toTraditional(text) !== text)).toEqual([])
})

test('what was drawn follows once the converter is there, in Traditional Chinese only', async () => {
  // Read before the language is zh-Hant, so this first call returns the text as it is and does not
  // load the converter.
  const name = computed(() => tify('龙与骑士'))
  expect(name.value).toBe('龙与骑士')
  await setLocale('zh-Hant')
  // The first read in zh-Hant starts the loading and still gives the old text; the computed value
  // is renewed once the converter is set, hence the polling.
  await expect.poll(() => name.value).toBe('龍與騎士')
  await setLocale('ja')
  // The converter stays loaded, but the language is asked first, so the original returns at once.
  expect(name.value).toBe('龙与骑士')
})

test('names are in the script of the text that they stand in', async () => {
  await setLocale('zh-Hant')
  // A plain function, so that each poll formats the sentence anew.
  const sentence = () => formatMessage('關注了{name}', { name: '朱诺' })
  await expect.poll(sentence).toBe('關注了朱諾')
})

// A break comes after 300 characters in a row, so 700 give 300, 300 and 100. In the last case the
// 300th character is a letter whose vowel follows, so the match starts one character later and
// ends after 150 whole pairs.
test.each([
  ['（'.repeat(700), `${'（'.repeat(300)}|${'（'.repeat(300)}|${'（'.repeat(100)}`],
  ['ب'.repeat(400), `${'ب'.repeat(300)}|${'ب'.repeat(100)}`],
  // A vowel stays with its letter.
  [`क${'कि'.repeat(200)}`, `क${'कि'.repeat(150)}|${'कि'.repeat(50)}`],
])('marks and joined letters without an end are divided', (text, divided) => {
  // The break is a pair of invisible characters, shown as a bar to make the result readable.
  expect(tify(text).replaceAll('\u200b\u200c', '|')).toBe(divided)
})

// 400 repetitions make each sample longer than 300 characters, yet spaces, ASCII, symbols, kana,
// Chinese characters or Hangul interrupt the run, so no break is put in.
test.each([
  ...['مرحبا، كيف حالك؟ ', 'Привет, мир! ', 'नमस्ते दुनिया। ', '「你好。」', 'ラーメン、', '안녕'],
  ...['------', '═══', '😀', '👩‍👩‍👧', '❤️'],
])('%s is drawn as it was written, however often', (text) => {
  expect(tify(text.repeat(400))).toBe(text.repeat(400))
})

test.each([undefined, 7])('%s, which is no text, stays what it is', (value) => {
  // The cast gets past the parameter type; tify returns such a value before it calls replace,
  // which a number does not have.
  expect(tify(value as unknown as string)).toBe(value)
})
