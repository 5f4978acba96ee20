/*
 * Holds a reply as text and as a parsed tree, and can play it back piece by piece. showAll parses
 * it in one go, while replay feeds a streaming parser on a timer and lets the builder grow the
 * tree. Both stop a running replay first, and so does the end of the scope.
 */
import { onScopeDispose, ref, shallowRef } from 'vue'
import { XMLStreamParser } from '../markup/parser'
import { ASTBuilder, parseMarkup } from '../markup/tree'

/** Milliseconds between two redraws, as in a chat room. */
const redraw = 100

/** Shows a reply whole, or as it would arrive from the server. */
export function useReplay(markup: () => string) {
  const text = ref(markup())
  const ast = shallowRef(parseMarkup(markup()))
  const isRunning = ref(false)
  let timer: ReturnType<typeof setInterval> | undefined

  function stop() {
    clearInterval(timer)
    isRunning.value = false
  }

  function showAll() {
    stop()
    text.value = markup()
    ast.value = parseMarkup(markup())
  }

  function replay(charactersPerSecond: number) {
    stop()
    isRunning.value = true
    const parser = new XMLStreamParser()
    const builder = new ASTBuilder()
    // 200 characters per second make 20 per redraw; at least 1 keeps slow speeds moving.
    const piece = Math.max(1, Math.round((charactersPerSecond * redraw) / 1000))
    let at = 0
    ast.value = []
    timer = setInterval(() => {
      builder.apply(parser.feed(markup().slice(at, at + piece)))
      at += piece
      text.value = markup().slice(0, at)
      if (at >= markup().length) {
        // Has to come before getAST below, so that the last tree includes what the flush yields.
        builder.apply(parser.flush())
        stop()
      }
      ast.value = builder.getAST()
    }, redraw)
  }

  onScopeDispose(stop)
  return { text, ast, isRunning, showAll, replay }
}
