/**
 * Maps each picture shape to a text key, a ratio and pixels: 288 × 16 / 9 = 512.
 */
export const ratios = {
  portrait: { label: 'chat.ratioPortrait', size: '9:16', width: 288, height: 512 },
  square: { label: 'chat.ratioSquare', size: '1:1', width: 512, height: 512 },
  landscape: { label: 'chat.ratioLandscape', size: '16:9', width: 512, height: 288 },
} as const

export type Ratio = keyof typeof ratios
