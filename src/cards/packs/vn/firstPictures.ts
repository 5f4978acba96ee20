import { computed, inject, provide, type ComputedRef, type InjectionKey } from 'vue'
import type { CardNode } from '../../markup/node'
import { picturesToDraw } from './cgAttrs'

const key: InjectionKey<ComputedRef<ReadonlySet<string>>> = Symbol('first pictures')

export const provideFirstPictures = (reply: () => readonly CardNode[]) =>
  provide(
    key,
    computed(() => picturesToDraw(reply())),
  )

/** The numbers of the reply's first pictures; nothing outside a reply. */
export const useFirstPictures = () => inject(key, undefined)
