import { onScopeDispose } from 'vue'
import { longestWait } from '@/api/patience'

/**
 * Options of a call that a model answers. The question ends with the part of the page that asked it:
 * the model would go on for nobody, and the next question would wait behind it.
 */
export function useModelCall() {
  const leaving = new AbortController()
  onScopeDispose(() => leaving.abort())
  return { timeout: longestWait, signal: leaving.signal }
}
