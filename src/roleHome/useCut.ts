import { onWatcherCleanup, ref, watch, type Ref } from 'vue'

/** Whether a box shows less than it holds. While it is open, that stays as it was. */
export function useCut(box: Readonly<Ref<HTMLElement | null>>, isOpen: Readonly<Ref<boolean>>) {
  const isCut = ref(false)
  watch(box, (element) => {
    if (!element) return
    const observer = new ResizeObserver(() => {
      if (!isOpen.value) isCut.value = element.scrollHeight > element.clientHeight + 1
    })
    for (const watched of [element, ...element.children]) observer.observe(watched)
    onWatcherCleanup(() => observer.disconnect())
  })
  return isCut
}
