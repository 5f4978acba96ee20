import { inject, provide, reactive, type InjectionKey } from 'vue'
import type { TagNode } from '../markup/node'

/** What the user filled in, by field name, in the order the fields got their first value. */
export type FormValues = Map<string, string>

const key: InjectionKey<FormValues> = Symbol('values of the form')

export function provideFormValues(): FormValues {
  const values = reactive(new Map<string, string>())
  provide(key, values)
  return values
}

/** A field outside any form has nowhere to keep what is typed. */
export const useFormValues = () => inject(key, undefined)

export const fieldName = ({ tag, attrs }: TagNode) => attrs.name || attrs.label || tag

/** The answers as one message, a line each. */
export const formatFormSubmit = (values: FormValues) =>
  [...values].map(([name, value]) => `${name}: ${value}`).join('\n')

const parts = (text: string | undefined, separator: RegExp) =>
  (text ?? '')
    .split(separator)
    .map((part) => part.trim())
    .filter(Boolean)

export const splitOptions = (text?: string) => parts(text, /[,|]/)
export const parseCsv = (text?: string) => parts(text, /,/)
export const toCsv = (list: readonly string[]) => list.join(', ')
