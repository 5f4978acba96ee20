/**
 * Answers what is played or downloaded, whole or the stretch that is asked for. Apple's player asks
 * for stretches only, and plays nothing from a service that doesn't know them.
 */
export function sendFile(
  request: Request,
  content: Uint8Array<ArrayBuffer>,
  headers: Record<string, string>,
): Response {
  const size = content.byteLength
  const asked = request.method === 'GET' ? stretchIn(request.headers.get('range'), size) : undefined
  if (!asked) return send(200, content, { ...headers, 'accept-ranges': 'bytes' })
  const [start, end] = asked
  if (start >= end) return send(416, new Uint8Array(), { 'content-range': `bytes */${size}` })
  const range = `bytes ${start}-${end - 1}/${size}`
  const more = { 'accept-ranges': 'bytes', 'content-range': range }
  return send(206, content, { ...headers, ...more }, asked)
}

const send = (
  status: number,
  content: Uint8Array<ArrayBuffer>,
  headers: Record<string, string>,
  [start, end] = [0, content.byteLength],
) =>
  new Response(inPieces(content, start, end), {
    status,
    headers: { ...headers, 'content-length': `${end - start}` },
  })

const pieceSize = 64 * 1024

/**
 * Given the content as a whole, a response copies it, and keeps the copy until its slowest reader
 * is done. In pieces, all readers share the one content in memory.
 */
function inPieces(content: Uint8Array<ArrayBuffer>, start: number, end: number) {
  let sent = start
  return new ReadableStream<Uint8Array<ArrayBuffer>>(
    {
      pull(controller) {
        if (sent < end)
          controller.enqueue(content.subarray(sent, (sent = Math.min(end, sent + pieceSize))))
        else controller.close()
      },
    },
    { highWaterMark: 0 },
  )
}

/** Start and end of the one stretch that a header names. Any other header counts as none. */
function stretchIn(header: string | null, size: number): [start: number, end: number] | undefined {
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? []
  if (!first) return last ? [Math.max(0, size - Number(last)), size] : undefined
  if (last && Number(last) < Number(first)) return undefined
  return [Number(first), last ? Math.min(Number(last) + 1, size) : size]
}
