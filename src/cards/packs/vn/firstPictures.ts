import { computed, inject, provide, type ComputedRef, type InjectionKey } from 'vue'
import { tagsIn, type CardNode } from '../../markup/node'
import { readCGAttrs } from './cgAttrs'

/** So many pictures of a reply are drawn without a tap. Each one costs its reader something. */
const most = 4

const key: InjectionKey<ComputedRef<ReadonlySet<string>>> = Symbol('first pictures')

function firstPictures(reply: readonly CardNode[]): Set<string> {
  const first = new Set<string>()
  for (const { tag, attrs } of tagsIn(reply)) {
    if (tag !== 'cg' || attrs.url) continue
    first.add(readCGAttrs(attrs).seq)
    if (first.size === most) break
  }
  return first
}

export const provideFirstPictures = (reply: () => readonly CardNode[]) =>
  provide(
    key,
    computed(() => firstPictures(reply())),
  )

/** The numbers of the reply's first pictures; nothing outside a reply. */
export const useFirstPictures = () => inject(key, undefined)
