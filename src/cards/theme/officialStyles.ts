/** Looks that a theme may name. They bring no styles yet. */
export const officialStyles = [
  { id: 'style-velm-default', name: '品牌默認', description: '深色底、金色點綴的產品原生風格。' },
  { id: 'style-warm-romance', name: '暖戀', description: '柔和的奶油暖色，適合戀愛與日常。' },
  { id: 'style-cyber-neon', name: '賽博霓虹', description: '高對比的冷色霓虹，充滿未來感。' },
  { id: 'style-gothic-ink', name: '哥德墨色', description: '深沉墨色，神祕的哥德氛圍。' },
  { id: 'style-soft-pastel', name: '柔和粉彩', description: '低飽和粉彩，清新柔軟。' },
  { id: 'style-retro-pixel', name: '復古像素', description: '像素點陣，老遊戲機的手感。' },
  { id: 'style-clean-mono', name: '簡約單色', description: '中性極簡的單色風格。' },
] as const
