/*
 * Divides the editor into sections and leads its author to a place in one of them. `firstFaultAt`
 * turns the faults of a form into an anchor, and `scrollTo` shows the section that holds an anchor
 * before it scrolls there. The tables build on each other by type, so a new anchor needs a section
 * in `anchors`.
 */
import { nextTick, ref } from 'vue'
import { scrollBehavior } from '@/platform/systemTheme'
import type { FormFaults } from './form/checks'

export const SECTIONS = {
  basic: 'mod.author.basicInfo',
  rules: 'mod.author.rulesTitle',
  card: 'mod.author.statusCard',
  params: 'mod.author.params.title',
  'market-content': 'mod.author.marketplace.contentTitle',
  'market-settings': 'mod.author.marketplace.title',
  advanced: 'mod.v6.advancedTools',
} as const

export type Section = keyof typeof SECTIONS

/** Places to which the editor leads its author. */
const anchors = {
  'mod-author-basic': 'basic',
  'mod-author-media': 'basic',
  'mod-author-rules': 'rules',
  'mod-author-card': 'card',
  'mod-author-style': 'card',
  'mod-author-params': 'params',
  'mod-author-market-content': 'market-content',
  'mod-author-market-settings': 'market-settings',
  'mod-author-advanced': 'advanced',
} as const satisfies Record<string, Section>

export type Anchor = keyof typeof anchors

export type Faults = FormFaults & { marketplace?: string }

/**
 * A list because its order decides: with faults in both `params` and `card`, the author is led to
 * the card.
 */
const placesOfFaults: [keyof Faults, Anchor][] = [
  ['name', 'mod-author-basic'],
  ['category', 'mod-author-market-content'],
  ['marketplace', 'mod-author-market-settings'],
  ['card', 'mod-author-card'],
  ['appearance', 'mod-author-style'],
  ['params', 'mod-author-params'],
  ['industry', 'mod-author-rules'],
]

/** The place of the first fault, in the order in which an author should mend them. */
export const firstFaultAt = (faults: Faults): Anchor | undefined =>
  placesOfFaults.find(([area]) => faults[area])?.[1]

/** Which part of the editor shows. */
export function useSections(find: (anchor: string) => Element | null | undefined) {
  const active = ref<Section>('basic')

  async function scrollTo(anchor: Anchor) {
    active.value = anchors[anchor]
    // The section may have become active just now, and Vue draws it only in the next tick. Without
    // the wait `find` could come back empty, and nothing would scroll.
    await nextTick()
    find(anchor)?.scrollIntoView({ behavior: scrollBehavior(), block: 'start' })
  }

  return { active, scrollTo }
}
