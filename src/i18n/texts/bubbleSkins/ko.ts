/*
 * Korean texts for the chat bubble skins, the apply button and the sample lines. The key set comes
 * from the English object through satisfies, so a key left out or misspelled here stops the type
 * check.
 */
import type en from './en'

/**
 * The sample lines form a small exchange, so keep their casual tone alike when rewording one.
 */
export default {
  'bubbleSkin.name_moonlit': '달빛',
  'bubbleSkin.name_keylime': '라임',
  'bubbleSkin.name_dusk': '황혼',
  'bubbleSkin.name_deepsea': '심해',
  'bubbleSkin.name_cottoncandy': '솜사탕',
  'bubbleSkin.name_inkjade': '먹빛 비취',
  'bubbleSkin.name_neon': '네온',
  'bubbleSkin.name_kraft': '크라프트지',
  'bubbleSkin.name_crystal': '크리스털',
  'bubbleSkin.name_ember': '불씨',
  'bubbleSkin.apply': '적용',
  'bubbleSkin.applied': '확인',
  'bubbleSkin.sampleIn': '(살짝 웃으며) 며칠째 왜 답이 없어?',
  'bubbleSkin.sampleOut': '좀 바빴어. 무슨 일이야?',
  'bubbleSkin.sampleMini': '안녕',
  'bubbleSkin.name_default': '기본',
} satisfies Record<keyof typeof en, string>
