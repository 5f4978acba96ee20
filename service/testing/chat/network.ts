import type { Clock } from '@/platform/clock'
import type { Socket, SocketEvents } from '@/platform/socket'
import type { TestService } from '../TestService'
import type { SocketListener } from '../../frame/socket'

const latency = 20

/** The way between one page and the service. Everything takes its time, and sockets can fail. */
export class Network {
  /** Called when a socket opens and after each frame, with the number of frames so far. */
  onFrame?: (frames: number) => void
  isDoubling = false
  isOffline = false
  /** How many milliseconds late an answer comes, or the next frame of a socket. */
  lateness = () => 0
  /** Only calls are late, so that a reply may overtake what was asked before it. */
  areFramesInTime = false
  /** What the page sends on a socket comes late too, even when it has closed the socket by then. */
  isLateBothWays = false
  #sockets = new Set<MemorySocket>()
  #frames = 0

  constructor(
    readonly service: TestService,
    readonly clock: Clock,
  ) {}

  async call(method: 'GET' | 'POST', path: string, data: object = {}) {
    await this.#travel()
    const { status, data: body } = this.service.call(method, path, { ...data })
    await this.#travel(this.lateness())
    return { statusCode: status, data: body as unknown }
  }

  openSocket(query: string, events: SocketEvents): Socket {
    const socket = new MemorySocket(this, query, {
      open: () => {
        events.open()
        this.onFrame?.(this.#frames)
      },
      message: (frame) => {
        events.message(frame)
        if (this.isDoubling) events.message(frame)
        this.#frames += 1
        this.onFrame?.(this.#frames)
      },
      close: events.close,
    })
    this.#sockets.add(socket)
    return socket
  }

  cut = () => this.#sockets.forEach((socket) => socket.cut())
  hang = () => this.#sockets.forEach((socket) => socket.hang())

  #travel = (lateness = 0) =>
    new Promise<void>((arrived, fail) => {
      const end = () => (this.isOffline ? fail(new Error('offline')) : arrived())
      this.clock.after(latency + lateness, end)
    })
}

class MemorySocket implements Socket {
  #peer?: SocketListener
  #isSilent = false
  #isOver = false
  /** When the last frame arrives at either end. */
  #arrivals = { here: 0, there: 0 }

  constructor(
    readonly network: Network,
    query: string,
    readonly events: SocketEvents,
  ) {
    const line = {
      send: (frame: string) => this.#arrive('here', () => this.#isSilent || events.message(frame)),
      end: () => this.#arrive('here', () => this.#isSilent || this.cut()),
      cut: () => this.cut(),
    }
    this.#later(() => {
      if (network.isOffline) return this.cut()
      this.#peer = network.service.open(Object.fromEntries(new URLSearchParams(query)), line)
      events.open()
    })
  }

  send(text: string) {
    this.#arrive('there', () => this.#isSilent || this.#peer?.receive(text))
  }

  /** What was sent before still arrives. */
  close() {
    this.#arrive('there', () => this.#end())
  }

  cut() {
    if (this.#isOver) return
    this.#end()
    this.events.close(1006, '')
  }

  /** The socket looks open and carries nothing more. */
  hang() {
    this.#isSilent = true
  }

  #end() {
    this.#isOver = true
    this.#peer?.closed()
  }

  /** Nothing overtakes what was sent before. */
  #arrive(end: 'here' | 'there', work: () => void) {
    const { clock, lateness, isLateBothWays, areFramesInTime } = this.network
    const now = clock.now()
    const isLate = !areFramesInTime && (end === 'here' || isLateBothWays)
    const late = isLate ? lateness() : 0
    this.#arrivals[end] = Math.max(this.#arrivals[end], now + late)
    this.#later(work, this.#arrivals[end] - now)
  }

  #later(work: () => void, lateness = 0) {
    this.network.clock.after(latency + lateness, () => this.#isOver || work())
  }
}
