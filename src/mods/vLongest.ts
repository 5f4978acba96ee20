import type { Directive } from 'vue'

type Field = HTMLInputElement | HTMLTextAreaElement

const signsIn = (text: string) => [...text].length

/** By field: how much it takes, which is never less than it had. */
const limits = new WeakMap<Field, { longest: number; now: number }>()

function look({ target, isComposing }: Event & { isComposing?: boolean }) {
  const limit = limits.get(target as Field)
  if (limit && !isComposing) limit.now = Math.max(limit.longest, signsIn((target as Field).value))
}

/** Takes back what was typed or pasted beyond the limit, and leaves what stands around it. */
function cut({ target, isComposing, type }: Event & { isComposing?: boolean }) {
  const field = target as Field
  const { now = Infinity } = limits.get(field) ?? {}
  const surplus = signsIn(field.value) - now
  if (isComposing || surplus <= 0) return
  const caret = field.selectionStart ?? field.value.length
  const typed = [...field.value.slice(0, caret)].slice(0, -surplus).join('')
  field.value = typed + field.value.slice(caret)
  field.setSelectionRange(typed.length, typed.length)
  // No other event tells what became of it.
  if (type === 'compositionend') field.dispatchEvent(new Event('input'))
}

/**
 * `v-longest="24"`: the most signs that a field takes, as people count them. The browser's own
 * `maxlength` counts an emoji twice.
 */
export const vLongest: Directive<Field, number | undefined> = {
  created(field) {
    for (const type of ['focus', 'beforeinput', 'compositionstart'])
      field.addEventListener(type, look)
    // Before anybody else reads the field.
    for (const type of ['input', 'compositionend']) field.addEventListener(type, cut, true)
  },
  beforeMount: (field, { value = Infinity }) =>
    void limits.set(field, { longest: value, now: value }),
  updated: (field, { value = Infinity }) => void limits.set(field, { longest: value, now: value }),
}
