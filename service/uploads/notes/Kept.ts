/** What stays of a file. It moves up in the file's own memory: a file may have millions of parts. */
export class Kept {
  private length = 0
  /** The newest piece, which may go on. */
  private start = 0
  private end = 0

  constructor(private readonly file: Buffer<ArrayBuffer>) {}

  add(start: number, end: number) {
    if (start !== this.end) {
      this.move()
      this.start = start
    }
    this.end = end
  }

  private move() {
    this.file.copyWithin(this.length, this.start, this.end)
    this.length += Math.max(0, Math.min(this.end, this.file.length) - this.start)
  }

  bytes(): Buffer<ArrayBuffer> {
    this.move()
    return this.file.subarray(0, this.length)
  }
}
