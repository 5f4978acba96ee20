import { CustomConverter } from 'opencc-js/core'
import dictionary from 'virtual:taiwan-dictionary'

const entries = dictionary.split('|').map((entry) => entry.split(' ') as [string, string])
const convertPart = CustomConverter(entries)

/**
 * Where a word surely begins. The dictionary knows no borders between words, and would find 头发
 * in 他回头发现.
 */
const wordStart = new RegExp(
  `(?=${`
    发现 发出(?!现) 发生 发展 发抖 发呆 发烧 发誓 发颤 发问 发愣 发疯 发火 发觉 发动 发起 发送 发布
    发表(?!面) 发挥 发射 发麻 发痒 发霉 发脾气 发消息 只见 只要 只得 只顾 只管 只剩 只听 只觉 只不过
    什么 解决 解释 解开 解药 解放 解除 出现 出去 出门 出手 出声 出发 出生 出身 后悔 表示 表现 表情 表面
    表达 表明 表演 面前 面对 面临 面部 面孔 面容 面颊 面庞 面色 面具 并且 并不 并没 并非 并未
    干什么 干嘛 干吗 干涉 干扰 干净 干脆 回头 回家 回答 回到 回忆 回应 几个 几乎 几年 几天 几句 几次
    几步 几分 采取 采用 采访 制造 制定 制止 制度 复杂 复习 复仇 系统 历史 周围 周边 冲动 冲突 冲击
    准备 准时 准确 游戏 然后 然而 斗争 具有 影响 象征 应该 注意`
    .trim()
    .split(/\s+/)
    .join('|')})`,
)

/** The text in Traditional Chinese, word by word. */
const convert = (text: string) => text.split(wordStart).map(convertPart).join('')

const simplified = new Map(entries.filter(([text]) => [...text].length === 1))
const traditional = new Set(simplified.values())

/** Characters whose Traditional form depends on the word they stand in, such as 发 and 后. */
const ambiguous = new Set(
  entries.flatMap(([text, converted]) => {
    const forms = [...converted]
    return [...text].filter((character, at) => simplified.get(character) !== forms[at])
  }),
)

/** Kana, but for の, which stands in Chinese names, too. */
const japanese = /(?!の)[\p{Script=Hiragana}\p{Script=Katakana}]/u

/**
 * Whether the text has more characters that only Simplified Chinese has than such that speak against
 * it. What could be either counts as Simplified.
 */
function isSimplified(text: string): boolean {
  let own = 0
  let others = 0
  for (const character of text)
    if (simplified.has(character)) own++
    else if (traditional.has(character) || japanese.test(character)) others++
  return own > others || others === 0
}

/** The text in Traditional Chinese as written in Taiwan; unchanged when it isn't Simplified. */
export const toTraditional = (text: string): string =>
  !ambiguous.has(text) && isSimplified(text) ? convert(text) : text
