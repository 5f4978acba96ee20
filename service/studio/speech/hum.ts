/**
 * Makes a WAV file from nothing but a number of syllables and a pitch: hum computes the samples,
 * and withHeader puts the 44 bytes before them that a player needs.
 */
const rate = 8000
const syllable = 0.17
const longest = 12

/** A voice that hums a text, syllable by syllable, as a sound file. */
export function hum(syllables: number, pitch: number): Uint8Array<ArrayBuffer> {
  // From 71 syllables on, the sound stays at 12 seconds.
  const seconds = Math.min(longest, syllables * syllable)
  const samples = new Int16Array(Math.ceil(seconds * rate))
  let phase = 0
  for (let at = 0; at < samples.length; at++) {
    const spoken = at / rate / syllable
    const within = spoken % 1
    // Each syllable has a tone of its own, near that of the voice.
    const tone = pitch * (1 + 0.12 * Math.sin(Math.floor(spoken) * 2.4))
    // Summed up step by step, so the wave runs on without a jump where the tone changes.
    phase += (2 * Math.PI * tone) / rate
    const voice = Math.sin(phase) + 0.4 * Math.sin(2 * phase) + 0.2 * Math.sin(3 * phase)
    // The squared sine is 0 where syllables meet, which keeps them apart without a click. The
    // voice stays below 1.6, so samples stay below 9600 and fit 16 bits.
    samples[at] = 6000 * voice * Math.sin(Math.PI * within) ** 2
  }
  return withHeader(samples)
}

function withHeader(samples: Int16Array): Uint8Array<ArrayBuffer> {
  const file = new Uint8Array(44 + samples.byteLength)
  const header = new DataView(file.buffer)
  const write = (at: number, name: string) =>
    [...name].forEach((letter, i) => header.setUint8(at + i, letter.charCodeAt(0)))
  write(0, 'RIFF')
  // The size leaves out the first 8 bytes: 44 - 8 = 36.
  header.setUint32(4, 36 + samples.byteLength, true)
  write(8, 'WAVEfmt ')
  header.setUint32(16, 16, true)
  header.setUint16(20, 1, true)
  header.setUint16(22, 1, true)
  header.setUint32(24, rate, true)
  header.setUint32(28, rate * 2, true)
  header.setUint16(32, 2, true)
  header.setUint16(34, 16, true)
  write(36, 'data')
  header.setUint32(40, samples.byteLength, true)
  file.set(new Uint8Array(samples.buffer), 44)
  return file
}
