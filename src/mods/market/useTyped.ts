import { inject, provide, ref, type InjectionKey, type Ref } from 'vue'

const key: InjectionKey<Map<string, Ref<string>>> = Symbol('typed')

/** For the page: what is typed into its sheets outlasts them. */
export const keepTyped = () => provide(key, new Map())

/** A text that is there again when its sheet opens anew. Whoever has sent it empties it. */
export function useTyped(field: string): Ref<string> {
  const typed = inject(key)!
  const known = typed.get(field) ?? ref('')
  typed.set(field, known)
  return known
}
