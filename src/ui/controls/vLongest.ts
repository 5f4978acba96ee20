import type { Directive, DirectiveBinding } from 'vue'

type Field = HTMLInputElement | HTMLTextAreaElement

const signsIn = (text: string) => [...text].length

/** By field: how much it takes, which is never less than it had, and where it was last typed in. */
const limits = new WeakMap<Field, { longest: number; now: number; typedAt?: number }>()

function look({ target, isComposing }: Event & { isComposing?: boolean }) {
  const limit = limits.get(target as Field)
  if (limit && !isComposing) limit.now = Math.max(limit.longest, signsIn((target as Field).value))
}

/** Lets in what there is room for, by a command, since that can be undone. */
function fit(event: InputEvent) {
  const { data, inputType, isComposing } = event
  const field = event.target as Field
  const limit = limits.get(field)
  // In a single line, Enter sends the form.
  const isNewLine = inputType === 'insertLineBreak' && field.matches('textarea')
  const text = isNewLine ? '\n' : data?.replaceAll('\r\n', '\n')
  if (!limit || isComposing || !text) return
  const { value, selectionStart, selectionEnd } = field
  const room = limit.now - signsIn(value.slice(0, selectionStart!) + value.slice(selectionEnd!))
  if (signsIn(text) <= room) return
  event.preventDefault()
  field.ownerDocument.execCommand('insertText', false, [...text].slice(0, room).join(''))
}

function notePlace({ target }: Event) {
  const limit = limits.get(target as Field)
  if (limit) limit.typedAt = (target as Field).selectionStart!
}

/** An input method needs its word whole until it is chosen. */
function cut({ target, data }: CompositionEvent) {
  const field = target as Field
  const { now = Infinity, typedAt } = limits.get(field) ?? {}
  const surplus = signsIn(field.value) - now
  if (surplus <= 0) return
  const caret = field.selectionStart!
  // A tap elsewhere in the field ends a word, too, and the caret is there by then.
  const end = field.value.slice(0, caret).endsWith(data) ? caret : (typedAt ?? caret)
  const typed = [...field.value.slice(0, end)].slice(0, -surplus).join('')
  field.setSelectionRange(typed.length, end)
  field.ownerDocument.execCommand('delete')
  const place = caret < end ? caret : caret - end + typed.length
  field.setSelectionRange(place, place)
}

function setLimit(field: Field, { value, oldValue }: DirectiveBinding<number | undefined>) {
  if (value === undefined) limits.delete(field)
  else if (value !== oldValue) limits.set(field, { longest: value, now: value })
}

/**
 * `v-longest="24"`: the most signs that a field takes, as people count them. The browser's own
 * `maxlength` counts an emoji twice.
 */
export const vLongest: Directive<Field, number | undefined> = {
  created(field) {
    for (const type of ['beforeinput', 'compositionstart']) field.addEventListener(type, look)
    field.addEventListener('beforeinput', (event) => fit(event as InputEvent))
    field.addEventListener('input', notePlace)
    // Before anybody else reads the field.
    field.addEventListener('compositionend', (event) => cut(event as CompositionEvent), true)
  },
  beforeMount: setLimit,
  updated: setLimit,
}
