/** The skins of the chat bubbles. */
const texts = {
  'bubbleSkin.name_moonlit': 'Moonlit',
  'bubbleSkin.name_keylime': 'Key Lime',
  'bubbleSkin.name_dusk': 'Dusk',
  'bubbleSkin.name_deepsea': 'Deep Sea',
  'bubbleSkin.name_cottoncandy': 'Cotton Candy',
  'bubbleSkin.name_inkjade': 'Ink Jade',
  'bubbleSkin.name_neon': 'Neon',
  'bubbleSkin.name_kraft': 'Kraft Paper',
  'bubbleSkin.name_crystal': 'Crystal',
  'bubbleSkin.name_ember': 'Ember',
  'bubbleSkin.apply': 'Apply',
  'bubbleSkin.applied': 'OK',
  'bubbleSkin.sampleIn': "(soft laugh) Why haven't you replied for days?",
  'bubbleSkin.sampleOut': "Been busy, what's up?",
  'bubbleSkin.sampleMini': 'Hi',
  'bubbleSkin.name_default': 'Default',
} as const

/**
 * The skin names are display text, while the key endings such as moonlit or kraft tell the skins
 * apart, so reword a value freely but rename a key in the full locale files too.
 */
export default texts

/**
 * Adds the area to TextAreas for the type checker and emits no code.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    bubbleSkins: typeof texts
  }
}
