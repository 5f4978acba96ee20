/** Pictures are drawn below the text. A marker that is still arriving isn't shown either. */
export const withoutMarkers = (text: string) =>
  text.replace(/\[AI_IMAGE:[^\]\n]*(?:\]|$)|<meta\b[^>\n]*>/gi, '')
