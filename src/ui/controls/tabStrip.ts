import { computed } from 'vue'

/** A label, or a record with one and whatever else the page needs. */
export type Tab = string | { name: string; [field: string]: unknown }

/** The tapped tab's own fields with its place in the strip. */
export type TabChange = { index: number; name: string; [field: string]: unknown }

interface TabStrip {
  tabs: readonly Tab[]
  current: number
}

/** What all strips do alike. The page owns `current`: a strip only asks for a change. */
export function useTabStrip(strip: TabStrip, change: (tab: TabChange) => void) {
  const items = computed(() =>
    strip.tabs.map((tab) => (typeof tab === 'string' ? { name: tab } : tab)),
  )

  /** The one that the Tab key reaches, also while none is selected. */
  const tabStop = computed(() => (items.value[strip.current] ? strip.current : 0))

  function choose(index: number) {
    const tab = items.value[index]
    if (tab && index !== strip.current) change({ index, ...tab })
  }

  /** The arrow keys walk through the tabs, which are one stop of the Tab key. */
  function walk(event: KeyboardEvent) {
    const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key]
    const from = event.target as HTMLElement
    if (!step) return
    event.preventDefault()
    const tabs = [...from.parentElement!.querySelectorAll<HTMLElement>('[role=tab]')]
    tabs.at((tabs.indexOf(from) + step) % tabs.length)?.focus()
  }

  return { items, tabStop, choose, walk }
}
