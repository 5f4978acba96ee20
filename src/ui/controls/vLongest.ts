import type { Directive } from 'vue'

type Field = HTMLInputElement | HTMLTextAreaElement

interface Limit {
  longest: number
  /** Where the next text goes, how many signs of it fit, and how long the rest is. */
  start: number
  room: number
  rest: number
}

const signsIn = (text: string) => [...text].length
const fitting = (text: string, { room }: Limit) => [...text].slice(0, room).join('')

/**
 * The browser's own limit takes back only what is typed, and keeps the caret and what can be undone.
 * But it counts an emoji twice, so it is told anew what there is room for.
 */
function makeRoom(field: Field, limit: Limit, event: InputEvent) {
  const { data, inputType, isComposing } = event
  // An input method writes its whole word anew with every key.
  if (!isComposing) measure(field, limit)
  // Chrome would move the caret behind an emoji that isn't there.
  if (inputType === 'insertText' && !limit.room) return event.preventDefault()
  // A line break comes without its text.
  field.maxLength = limit.rest + fitting(data ?? '\n', limit).length
}

/** A text from before the limit may stay as long as it is. */
function measure({ value, selectionStart, selectionEnd }: Field, limit: Limit) {
  const rest = value.slice(0, selectionStart!) + value.slice(selectionEnd!)
  limit.start = selectionStart!
  limit.room = Math.max(limit.longest, signsIn(value)) - signsIn(rest)
  limit.rest = rest.length
}

/** What comes without being typed, from a tool that corrects texts say, meets no limit of before. */
const forget = (field: Field) => field.removeAttribute('maxlength')

/** Of a word that was cut, Chrome leaves the caret where its end had been. */
function keepCaret(field: Field, limit: Limit, { data }: InputEvent) {
  const taken = fitting(data ?? '', limit)
  const caret = limit.start + taken.length
  if (taken !== data) field.setSelectionRange(caret, caret)
}

const limits = new WeakMap<Field, Limit>()

function setLimit(field: Field, { value, oldValue }: { value?: number; oldValue?: number | null }) {
  if (value === undefined) limits.delete(field)
  else if (value !== oldValue) limits.set(field, { longest: value, start: 0, room: 0, rest: 0 })
}

/** `v-longest="24"`: the most signs that a field takes, as people count them. */
export const vLongest: Directive<Field, number | undefined> = {
  created(field) {
    const on = (type: string, act: (field: Field, limit: Limit, event: InputEvent) => void) =>
      field.addEventListener(type, (event) => {
        const limit = limits.get(field)
        if (limit) act(field, limit, event as InputEvent)
      })
    on('compositionstart', makeRoom)
    on('beforeinput', makeRoom)
    on('input', forget)
    on('compositionend', keepCaret)
  },
  beforeMount: setLimit,
  updated: setLimit,
}
