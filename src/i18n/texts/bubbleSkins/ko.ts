import type en from './en'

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
  'bubbleSkin.name_ember': '노을',
} satisfies Record<keyof typeof en, string>
