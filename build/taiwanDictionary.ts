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
const usual: Record<string, string> = { 签: '簽', 钟: '鐘', 范: '范' }

/** Forms of the converter that few in Taiwan write, and the common ones. */
const common: Record<string, string> = Object.fromEntries(
  list('賬帳 絃弦 孃娘 闇暗 捱挨 揹背 昇升 歎嘆 脩修 谿溪 蓆席 溼濕').map((pair) => [...pair]),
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
    有云 云为 但云 又云 而云 故云 宜云 夸人 克制 冲人 过冲 川谷 会吊 开吊
    个中 个旧 明了 了如 了望 别着 别气 别嘴 别口气 种放 准以 准此 准折 家具 家俱 家什 家私
    一出 出儿 首只 余只 只手 只眼 一干 比干 干的 干地 干和 快干 全干 不并 忙并 打并 并火 并科
    天后 风后 群后 武后 美后 川后 后冠 后角 后土 后摆 后制 手制 制得 制为 始历 托了 扎在 斗的 斗真 大斗
    方几 长几 高几 条几 几上 余天 余月 余文 大余 由余 回心 回天 回风 回向 回梦 借手 手折 经折 友于
    冷面 死面 液面 面灰 道冲 大冲 太冲 回冲 对冲 冲怀 冲和 冲年 占上 占人 占身 占强 刮了 刮得 刮去
    尽自 小价 合中 合儿 向明 向应 党进 好签 更签 制签`),
)

/** So are most that begin with 于 or have 里 in them, other than as a mile or a part of a name. */
const isAccidental = (word: string) =>
  accidental.has(word) ||
  /^于.$|.克制|克制./.test(word) ||
  (/^(.里|里.)$/.test(word) &&
    !/^[一二三四五六七八九十百千万几数半余公英华邻乡故阿哈凯尤萨莫德特吉加拉托柯普]里$|^里[程斯昂奥尔氏亚]$/.test(
      word,
    ))

/** Words that keep their last character from beginning another one: 船长发现 is not about 长发. */
const closed = list(`
  唯一 周周 星期一 星期二 星期三 星期四 星期五 星期六 明白 国王 女王 大王 魔王 太后悔 最多只 很多只 许多只 有只能
  是只有 是只会 是只能 是只要 是只想 是只给 是只为 是只在
  这只能 这只有 这只会 这只好 这只怕 那只能 那只有 那只会 那只好 那只怕
  船长 校长 队长 会长 部长 市长 院长 店长 班长 社长 团长 局长 村长 镇长 舰长 机长 家长 成长
  对面 外面 里面 前面 后面 上面 下面 表面 见面 方面 地面 水面 海面 画面 场面 正面 页面
  恢复 修复 康复 报复 必须 无须 四周 山谷 峡谷 舞台 阳台 站台 平台 天台 宿舍 关注 专注 代表
  想念 思念 怀念 纪念 信念 概念 观念 理念 挂念 留念 杂念 计划 规划 策划 试卷 奖金 瀑布 分钟
  结合 综合 联合 配合 组合 适合 符合 场合 混合 集合 融合 整合 汇合 确保 简短 呜咽 哽咽 挣扎
  战斗 打斗 搏斗 格斗 决斗 奋斗 争斗 控制 克制 限制 体制 机制 体系 建筑 旅游 处理 管理 心理
  能干 树干 骨干 没事干 特别 没有 但是 可是 于是 为了 一直 一起 结束 来回 回头 直发毛
  下摆着 下摆满 下摆放 下摆了 看表演 看表情 并购买 点烟花 点烟火 买烟花
  被困 受困 围困 贫困 很困难 好困难 比较困难 有点困难 很困惑 好困惑 比较困惑 有点困惑
  很困扰 好困扰 比较困扰 有点困扰 很困窘`)

/** What characters say every day, and the list writes or says as the mainland does. */
const everyday = list(`
  是干的 是乾的 一出好戏 一齣好戲 这只好的 這隻好的 那只好的 那隻好的
  不准 不准 谁准 誰准 说不准 說不準 拿不准 拿不準
  冲个澡 沖個澡 冲杯 沖杯 冲咖啡 沖咖啡 冲干净 沖乾淨
  系领带 繫領帶 系鞋带 繫鞋帶 系围裙 繫圍裙 系在 繫在
  面煮 麵煮 煮面 煮麵 吃面 吃麵 碗面 碗麵 泡面 泡麵 拉面 拉麵 吃冷面 吃冷麵 碗冷面 碗冷麵
  我困了 我睏了 你困了 你睏了 他困了 他睏了 她困了 她睏了 就困了 就睏了 都困了 都睏了
  也困了 也睏了 太困了 太睏了 困了吗 睏了嗎 困死了 睏死了 犯困 犯睏
  很困 很睏 好困 好睏 比较困 比較睏 有点困 有點睏
  困吗 睏嗎 困了就 睏了就 困不困 睏不睏 我不困 我不睏
  还没干呢 還沒乾呢 衣服还没干 衣服還沒乾 头发还没干 頭髮還沒乾 干得冒烟 乾得冒煙
  热面 熱麵 面凉了 麵涼了 冲了杯 沖了杯 冲个凉 沖個涼
  平台 平台 后台 後台`)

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
