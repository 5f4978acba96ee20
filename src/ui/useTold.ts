import { onBeforeUnmount, ref } from 'vue'

/** So long it takes to be heard of; in milliseconds. */
const stay = 1000

/** The text of a live region. It goes again, so that nobody comes upon it who moves through the page. */
export function useTold() {
  const told = ref('')
  let timer: ReturnType<typeof setTimeout> | undefined
  function tell(text: string) {
    clearTimeout(timer)
    told.value = text
    timer = setTimeout(() => (told.value = ''), stay)
  }
  onBeforeUnmount(() => clearTimeout(timer))
  return { told, tell }
}
