import type { Directive, DirectiveBinding } from 'vue'

type Field = HTMLInputElement | HTMLTextAreaElement

const limits = new WeakMap<Field, number>()
const setLimit = (field: Field, { value = Infinity }: DirectiveBinding<number | undefined>) =>
  void limits.set(field, value)

const signsIn = (text: string) => [...text].length

/** A text from before the limit may stay as long as it is. */
const mostIn = (field: Field, text: string) => Math.max(limits.get(field)!, signsIn(text))

/** Lets in what there is room for, by a command, since that can be undone. */
function fit(event: InputEvent) {
  const { data, inputType, isComposing } = event
  const field = event.target as Field
  // In a single line, Enter sends the form.
  const isNewLine = inputType === 'insertLineBreak' && field.matches('textarea')
  const text = isNewLine ? '\n' : data?.replaceAll('\r\n', '\n')
  const { value } = field
  if (isComposing || !text || value.length + text.length <= limits.get(field)!) return
  const { selectionStart, selectionEnd } = field
  const rest = value.slice(0, selectionStart!) + value.slice(selectionEnd!)
  const room = mostIn(field, value) - signsIn(rest)
  if (signsIn(text) <= room) return
  event.preventDefault()
  field.ownerDocument.execCommand('insertText', false, [...text].slice(0, room).join(''))
}

/** What stood in the field before the word that an input method is writing. */
let before = ''
let caretBefore = 0

/** How many signs two texts begin with alike. */
function inCommon(one: string[], other: string[]) {
  const length = one.findIndex((sign, at) => sign !== other[at])
  return length < 0 ? one.length : length
}

/** An input method needs its word whole until it is chosen. By then the caret may be elsewhere. */
function cut({ target }: Event) {
  const field = target as Field
  const signs = [...field.value]
  const surplus = signs.length - mostIn(field, before)
  if (surplus <= 0) return
  const known = [...before]
  // A word may begin like what stands behind it.
  const start = Math.min(inCommon(known, signs), signsIn(before.slice(0, caretBefore)))
  const behind = inCommon(known.slice(start).reverse(), [...signs].reverse())
  const end = signs.length - behind
  const from = signs.slice(0, end - surplus).join('').length
  const to = signs.slice(0, end).join('').length
  const caret = field.selectionStart!
  field.setSelectionRange(from, to)
  field.ownerDocument.execCommand('delete')
  const place = caret < to ? Math.min(caret, from) : caret - to + from
  field.setSelectionRange(place, place)
}

/**
 * `v-longest="24"`: the most signs that a field takes, as people count them. The browser's own
 * `maxlength` counts an emoji twice.
 */
export const vLongest: Directive<Field, number | undefined> = {
  created(field) {
    field.addEventListener('beforeinput', (event) => fit(event as InputEvent))
    field.addEventListener('compositionstart', () => {
      before = field.value
      caretBefore = field.selectionStart!
    })
    // Before anybody else reads the field.
    field.addEventListener('compositionend', cut, true)
  },
  beforeMount: setLimit,
  updated: setLimit,
}
