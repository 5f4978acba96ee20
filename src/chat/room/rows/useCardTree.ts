import { onScopeDispose, shallowRef, watch, type ShallowRef } from 'vue'
import { ASTBuilder, XMLStreamParser, type CardNode } from '@/cards'
import { withScene } from './withScene'

/** In milliseconds. The first pauses are short: whatever a card shows for the first time costs most. */
const longestPause = 100
const firstPause = 16

interface CardText {
  text: string
  isLive: boolean
}

/**
 * The tree of a card reply. It grows with its text: nodes that stand are kept, and a streaming
 * reply is drawn at most once in a while.
 */
export function useCardTree(card: () => CardText | undefined): ShallowRef<readonly CardNode[]> {
  const tree = shallowRef<readonly CardNode[]>([])
  let parser = new XMLStreamParser()
  let builder = new ASTBuilder()
  let read = ''
  let isClosed = false
  let resting: ReturnType<typeof setTimeout> | undefined
  let pause = firstPause

  function grow({ text, isLive }: CardText) {
    const isOther = isClosed ? text !== read : !text.startsWith(read)
    if (isOther) {
      parser = new XMLStreamParser()
      builder = new ASTBuilder()
      read = ''
      isClosed = false
    }
    if (isClosed) return
    builder.apply(parser.feed(text.slice(read.length)))
    read = text
    if (!isLive) builder.apply(parser.flush())
    isClosed = !isLive
    tree.value = withScene(builder.getAST())
  }

  function stop() {
    clearTimeout(resting)
    resting = undefined
  }

  const isDrawn = ({ text, isLive }: CardText) => text === read && isLive !== isClosed

  function draw() {
    stop()
    const now = card()
    if (!now || isDrawn(now)) return
    grow(now)
    // The first words don't wait.
    if (!now.isLive || !tree.value.length) return
    resting = setTimeout(draw, pause)
    pause = Math.min(pause + firstPause / 2, longestPause)
  }

  // What arrives is drawn between two frames: the next one has enough to do with the layout.
  watch(
    () => {
      const now = card()
      return now && ([now.text, now.isLive] as const)
    },
    (now, before) => {
      if (!now) return
      const [, isLive] = now
      if (!isLive && !before) return draw()
      if (isLive && resting) return
      stop()
      resting = setTimeout(draw)
    },
    { immediate: true },
  )
  onScopeDispose(stop)
  return tree
}
