/** The four letters that name a part of a file, as a number: a text for each part would take long. */
export const nameOf = (letters: string) => Buffer.from(letters, 'latin1').readUInt32BE()

export const namesOf = (...names: string[]) => new Set(names.map(nameOf))
