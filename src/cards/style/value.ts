/** What an attribute holds. Written by a model, so it is never used before a normaliser took it. */
export type AttributeValue = string | number | undefined

export type Attributes = Readonly<Record<string, AttributeValue>>

export const folded = (value: AttributeValue) => trimmed(value).toLowerCase()
export const trimmed = (value: AttributeValue) => String(value ?? '').trim()
