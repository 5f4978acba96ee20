import { shallowRef } from 'vue'

/** In pixels. */
const touchedAway = 15
const touchedBack = 50
const scrolledAway = 100
const nearEnd = 60
/** How long after a touch the page still moves by it, in milliseconds. */
const momentum = 500

type FollowState =
  | 'idle'
  /** The newest row stays in sight while the timeline grows. */
  | 'following'
  /** The reader has gone to read elsewhere. */
  | 'paused'

/** Keeps the end of the timeline in sight for as long as the reader wants to see it. */
export class Following {
  private readonly current = shallowRef<FollowState>('idle')
  private scroller?: HTMLElement
  private lastTop = 0
  private lastHeight = 0
  private wentUp = 0
  private touch?: { start: number; down: number; up: number }
  private touchedAt = -Infinity

  get state(): FollowState {
    return this.current.value
  }

  /** Watches a timeline and all that scrolls with it until the returned function is called. */
  attach(scroller: HTMLElement): () => void {
    this.scroller = scroller
    // Pictures and fonts come late, and a field that grows or stands on the keyboard takes room.
    const growth = new ResizeObserver(() => {
      this.lastHeight = scroller.scrollHeight
      this.follow()
    })
    growth.observe(scroller.firstElementChild!)
    growth.observe(scroller)
    const ending = new AbortController()
    const options = { passive: true, signal: ending.signal }
    const on = scroller.addEventListener.bind(scroller)
    on('scroll', () => this.onScroll(), options)
    on('wheel', (event) => event.deltaY < 0 && this.distanceToEnd() >= 0 && this.pause(), options)
    // A longer way up is known by itself. In a field, the key moves the cursor.
    on(
      'keydown',
      ({ key, target }) => key === 'ArrowUp' && target === scroller && this.pause(),
      options,
    )
    on('touchstart', (event) => this.onTouchStart(event), options)
    on('touchmove', (event) => this.onTouchMove(event), options)
    on('touchend', () => this.onTouchEnd(), options)
    on('touchcancel', () => this.onTouchEnd(), options)
    return () => {
      growth.disconnect()
      ending.abort()
    }
  }

  /** To the newest row, unless the reader is elsewhere. */
  toEnd() {
    // Who follows already is taken along by the growth itself.
    if (this.state === 'idle' && !this.touch) this.resume()
  }

  /** To the newest row, wherever the reader was. */
  resume() {
    this.current.value = 'following'
    // With the next drawing, so that a press on Send needn't wait until the page is laid out.
    requestAnimationFrame(() => this.follow())
  }

  /**
   * Draws more above a row without moving what is being read. To be called once what comes is at
   * hand: the reader goes on meanwhile.
   */
  async keepPlace(row: Element | null | undefined, draw: () => Promise<void>) {
    if (!row || this.state === 'following') return draw()
    const before = row.getBoundingClientRect().top
    await draw()
    if (!row.isConnected) return
    this.scroller!.scrollTop += row.getBoundingClientRect().top - before
    this.lastTop = this.scroller!.scrollTop
  }

  private follow() {
    if (this.state !== 'following' || this.touch || !this.scroller) return
    if (this.distanceToEnd() < 1) return
    // Else the browser looks through all rows, at every word, for one to keep in place.
    this.scroller.style.overflowAnchor = 'none'
    this.scroller.scrollTop = this.scroller.scrollHeight
    this.lastTop = this.scroller.scrollTop
  }

  private pause() {
    this.current.value = 'paused'
    this.scroller!.style.overflowAnchor = ''
  }

  private distanceToEnd(): number {
    const { scrollHeight, scrollTop, clientHeight } = this.scroller!
    return Math.max(0, scrollHeight - scrollTop - clientHeight)
  }

  private onScroll() {
    const { scrollTop: top, scrollHeight: height } = this.scroller!
    if (top === this.lastTop) return
    const distance = this.distanceToEnd()
    const isUp = top < this.lastTop
    // Rows that have just given way to others move the page up, too, without its reader.
    const isReader = height === this.lastHeight
    this.wentUp = isUp && isReader ? this.wentUp + this.lastTop - top : 0
    this.lastTop = top
    this.lastHeight = height
    const isTouched = !!this.touch || performance.now() - this.touchedAt < momentum
    if (this.wentUp > (isTouched ? touchedAway : scrolledAway)) {
      this.wentUp = 0
      if (isTouched || distance >= scrolledAway) this.pause()
    }
    // On the way up the end is near at first, and the reader means to leave it.
    const isBack = distance < (isUp ? 1 : nearEnd)
    if (isBack) this.current.value = 'following'
  }

  private onTouchStart({ touches }: TouchEvent) {
    this.touch = { start: touches[0]!.clientY, down: 0, up: 0 }
  }

  private onTouchMove({ touches }: TouchEvent) {
    if (!this.touch) return
    const moved = touches[0]!.clientY - this.touch.start
    this.touch.down = Math.max(this.touch.down, moved)
    this.touch.up = Math.max(this.touch.up, -moved)
  }

  private onTouchEnd() {
    const { down = 0, up = 0 } = this.touch ?? {}
    this.touch = undefined
    this.touchedAt = performance.now()
    if (down > touchedAway) this.pause()
    else if (up > touchedBack && this.state === 'paused' && this.isEndClose())
      this.current.value = 'following'
  }

  /** A reader further away reads on, and isn't taken past what comes next. */
  private isEndClose(): boolean {
    return this.distanceToEnd() < this.scroller!.clientHeight
  }
}
