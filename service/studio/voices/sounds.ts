interface Speech {
  text: string
  voice: string
  speechSpeed?: number
}

const lowest = 110
const range = 160

/** The address says all about the sound, so nothing is kept. */
export function soundOf({ text, voice, speechSpeed }: Speech): string {
  const pitch = lowest + ([...voice].reduce((sum, sign) => sum + sign.codePointAt(0)!, 0) % range)
  const syllables = Math.ceil([...text].length / 3 / (speechSpeed || 1))
  return `/sounds/speech/${pitch}-${Math.min(syllables, 99)}.wav`
}
