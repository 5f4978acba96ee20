import { Converter } from 'opencc-js/cn2t'
import { Trie } from 'opencc-js/core'
import { from } from 'opencc-js/preset/cn2t'
import type { Plugin } from 'vite'
import { otherNames } from './taiwanWords.ts'

const name = 'virtual:taiwan-dictionary'

/**
 * Offers the dictionary that turns Simplified into Traditional Chinese on a phone: the converter's
 * own without the words that come out right character by character, a sixth of its size.
 */
export function taiwanDictionary(): Plugin {
  return {
    name: 'taiwan-dictionary',
    resolveId: { filter: { id: /^virtual:taiwan-dictionary$/ }, handler: () => `\0${name}` },
    load: {
      filter: { id: /^\0virtual:taiwan-dictionary$/ },
      handler: () => `export default ${JSON.stringify(createDictionary())}`,
    },
  }
}

const list = (words: string) => words.trim().split(/\s+/)

/** What these characters mostly are, where no word of the list says otherwise. */
const usual: Record<string, string> = { 签: '簽', 钟: '鐘' }

/** Forms of the converter that few in Taiwan write, and the common ones. */
const common: Record<string, string> = Object.fromEntries(
  list('賬帳 絃弦 孃娘 闇暗 捱挨 揹背 昇升 歎嘆 脩修 谿溪 蓆席').map((pair) => [...pair]),
)

/**
 * Short words of the list that in most texts are the end of one word and the beginning of the
 * next: 今天干什么 is not about 天干.
 */
const accidental = new Set(
  list(`
    上签 下签 卷上 那卷 卷图
    天干 日干 何干 如干 河干 东干 干与 干时 干将 刚干 白干 干点 干重 干产 干造 干礼 干图 干没
    生发 断发 落发 被发 换发 总发 秋发 穷发 发长 发指
    后王 影后 歌后 舞后 球后 封后 元后 西后 帝后 后帝 后辛 后皇 后丰
    别只 大只 只日 只立 和面 发面 制面 洋面 面人
    有系 上系 不系 所系 你系 我系 就系 已系 此系 疑系 系为
    年历 大历 国历 周历 长历 合历 天历 新历 回归 回路 回穴 回带
    并为 并发 并到 并成 并产 并合 并除 并力 并名 外烟 对表 小几 小范
    有云 云为 但云 又云 而云 故云 宜云 夸人 克制 冲人 过冲 川谷 会吊 开吊`),
)

/** So are most that begin with 于 or have 里 in them, other than as a mile or a part of a name. */
const isAccidental = (word: string) =>
  accidental.has(word) ||
  /^于.$/.test(word) ||
  (/^(.里|里.)$/.test(word) &&
    !/^[一二三四五六七八九十百千万几数半余公英华邻乡故阿哈凯尤萨莫德特吉加拉托柯普]里$|^里[程斯昂奥尔氏亚]$/.test(
      word,
    ))

/** Words that keep their last character from beginning another one: 船长发现 is not about 长发. */
const closed = list(`
  明白 国王 女王 大王 魔王 太后悔 是只有 是只会 是只能 是只要 最多只
  船长 校长 队长 会长 部长 市长 院长 店长 班长 社长 团长 局长 村长 镇长 舰长 机长 家长 成长
  对面 外面 里面 前面 后面 上面 下面 表面 见面 方面 地面 水面 海面 画面 场面 正面 页面
  恢复 修复 康复 报复 必须 无须 四周 山谷 峡谷 舞台 阳台 站台 平台 天台 宿舍 关注 专注 代表
  想念 思念 怀念 纪念 信念 概念 计划 规划 策划 看表演 看表情 并购买 点烟花 点烟火 买烟花
  结合 综合 联合 配合 组合 适合 符合 场合 混合 集合 确保 简短 被困 受困 围困 贫困
  很困难 好困难 比较困难 很困惑 好困惑 比较困惑 很困扰 好困扰 比较困扰`)

/** What characters say every day, and the list writes or says as the mainland does. */
const everyday = list(`
  你干的 你幹的 我干的 我幹的 他干的 他幹的 她干的 她幹的 们干的 們幹的 干的好事 幹的好事
  面煮 麵煮 煮面 煮麵 吃面 吃麵 碗面 碗麵 泡面 泡麵 拉面 拉麵
  困了 睏了 犯困 犯睏 很困 很睏 好困 好睏 比较困 比較睏`)

function createDictionary(): string {
  const convert = Converter({ from: 'cn', to: 'tw' })
  const toTaiwan = (word: string) =>
    usual[word] ?? convert(word).replace(/./gu, (character) => common[character] ?? character)
  const known = new Trie()
  const entries: string[] = []
  function add(word: string, traditional: string) {
    known.addWord(word, traditional)
    entries.push(`${word} ${traditional}`)
  }
  // The list has no word of 着 alone, as in 睡不着.
  const words = ['着', ...from.cn!.flat().join('|').split('|')].map((entry) => entry.split(' ')[0]!)
  for (const word of words.sort(byLength)) {
    const traditional = toTaiwan(word)
    if (known.convert(word) !== traditional && !isAccidental(word)) add(word, traditional)
  }
  for (const word of closed) add(word, [...word].map(toTaiwan).join(''))
  for (let at = 0; at < everyday.length; at += 2) add(everyday[at]!, everyday[at + 1]!)
  for (const [word, traditional] of otherNames) add(word, traditional)
  return entries.join('|')
}

const byLength = (one: string, other: string) => one.length - other.length
