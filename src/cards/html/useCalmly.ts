import { onScopeDispose, readonly, ref, watch } from 'vue'

/** Milliseconds between two drawings of a reply that grows. */
const rest = 100

/** Follows a text that changes often, but no more than ten times a second. */
export function useCalmly(text: () => string) {
  const shown = ref(text())
  let timer: ReturnType<typeof setTimeout> | undefined
  watch(text, () => {
    timer ??= setTimeout(() => {
      timer = undefined
      shown.value = text()
    }, rest)
  })
  onScopeDispose(() => clearTimeout(timer))
  return readonly(shown)
}
