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
} as const

export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    bubbleSkins: typeof texts
  }
}
