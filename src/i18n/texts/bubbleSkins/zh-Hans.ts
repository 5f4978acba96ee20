/*
 * Simplified Chinese texts for the chat bubble skins, covering the same keys as the English
 * object. Values are checked just as strings, so a text left in another language would still
 * compile.
 */
import type en from './en'

/**
 * The stage direction in sampleIn uses full-width brackets, as Chinese punctuation does.
 */
export default {
  'bubbleSkin.name_moonlit': '月见',
  'bubbleSkin.name_keylime': '青柠',
  'bubbleSkin.name_dusk': '暮光',
  'bubbleSkin.name_deepsea': '深海',
  'bubbleSkin.name_cottoncandy': '棉花糖',
  'bubbleSkin.name_inkjade': '墨玉',
  'bubbleSkin.name_neon': '霓虹',
  'bubbleSkin.name_kraft': '牛皮纸',
  'bubbleSkin.name_crystal': '水晶',
  'bubbleSkin.name_ember': '晚霞红',
  'bubbleSkin.apply': '应用',
  'bubbleSkin.applied': '好',
  'bubbleSkin.sampleIn': '（轻笑）怎么好几天都不回我？',
  'bubbleSkin.sampleOut': '最近有点忙，怎么啦？',
  'bubbleSkin.sampleMini': '嗨',
  'bubbleSkin.name_default': '默认',
} satisfies Record<keyof typeof en, string>
