/**
 * The body as it was sent, for endpoints that tell what is wrong with a text themselves. Undefined
 * when it is larger than `largest` bytes: the rest isn't read.
 */
export async function textBody({ body }: Request, largest: number): Promise<string | undefined> {
  const pieces: Uint8Array[] = []
  let size = 0
  for await (const piece of body ?? []) {
    size += piece.length
    if (size > largest) return undefined
    pieces.push(piece)
  }
  return Buffer.concat(pieces).toString('utf8')
}
