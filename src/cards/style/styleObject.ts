import { convertRpx } from '@/ui/rpx'

/** CSS properties in camelCase, and custom properties. Every value has passed a normaliser. */
export type StyleObject = Readonly<Record<string, string>>

/** Leaves out what has no value, so that a refused attribute leaves no trace. */
export function styleOf(properties: Record<string, string | false | undefined>): StyleObject {
  const set = Object.entries(properties).filter((entry): entry is [string, string] => !!entry[1])
  return Object.fromEntries(set)
}

const propertyName = (name: string) =>
  name.startsWith('--') ? name : name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)

export function styleObjectToString(style: StyleObject): string {
  return Object.entries(style)
    .map(([name, value]) => `${propertyName(name)}: ${value}`)
    .join('; ')
}

/** The same for the page, which knows no design units by itself. */
export const styleObjectToRuntimeString = (style: StyleObject) =>
  convertRpx(styleObjectToString(style))
