/** What stands for a mod without a picture: always the same colours and the same sign. */
export function fallbackPicture(modId: string, name: string) {
  const seed = [...(modId || name)].reduce(
    (sum, sign) => (sum * 31 + sign.codePointAt(0)!) % 360,
    7,
  )
  const [glyph = '✦'] = [...name.trim()]
  return {
    glyph: glyph.toUpperCase(),
    style: {
      background: `linear-gradient(135deg, hsl(${seed} 52% 46%), hsl(${(seed + 48) % 360} 58% 32%))`,
    },
  }
}
