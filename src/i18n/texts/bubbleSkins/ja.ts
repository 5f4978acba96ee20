/*
 * Japanese texts for the chat bubble skins, their apply button and a short sample chat. The
 * English object is imported as a type, so its wording is not loaded along with this one.
 */
import type en from './en'

/**
 * Names are translated freely: ember reads as a sunset glow here, so match a skin by its key.
 */
export default {
  'bubbleSkin.name_moonlit': '月見',
  'bubbleSkin.name_keylime': 'ライム',
  'bubbleSkin.name_dusk': '夕暮れ',
  'bubbleSkin.name_deepsea': '深海',
  'bubbleSkin.name_cottoncandy': 'わたあめ',
  'bubbleSkin.name_inkjade': '墨翡翠',
  'bubbleSkin.name_neon': 'ネオン',
  'bubbleSkin.name_kraft': 'クラフト紙',
  'bubbleSkin.name_crystal': 'クリスタル',
  'bubbleSkin.name_ember': '夕焼け',
  'bubbleSkin.apply': '適用',
  'bubbleSkin.applied': 'OK',
  'bubbleSkin.sampleIn': '（くすっと笑って）何日も返事くれないの、どうして？',
  'bubbleSkin.sampleOut': 'ちょっと忙しくて。どうしたの？',
  'bubbleSkin.sampleMini': 'やあ',
  'bubbleSkin.name_default': '標準',
} satisfies Record<keyof typeof en, string>
