/** Headers of an answer that is read while it is written. A proxy such as nginx else sends it at its end. */
export const eventStream = {
  'content-type': 'text/event-stream; charset=utf-8',
  'cache-control': 'no-store',
  'x-accel-buffering': 'no',
}
