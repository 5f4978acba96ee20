/**
 * The English texts of every area. Each `texts/<area>/en.ts` adds its own by declaration merging,
 * so that a new area touches no shared file.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface TextAreas {}

export type TextArea = keyof TextAreas

type Joined<Area> = (Area extends unknown ? (area: Area) => void : never) extends (
  all: infer All,
) => void
  ? All
  : never
type Texts = Joined<TextAreas[keyof TextAreas]>

export type TextKey = keyof Texts & string
export type TextValues = Readonly<Record<string, string | number>>

type Placeholder<Text> = Text extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Placeholder<Rest>
  : never

/**
 * What a call brings after its key: a value for each placeholder that isn't filled already, then
 * a count. A key that is only known at run time leaves the values to the caller.
 */
export type Values<Key extends TextKey, Filled = never> = [TextKey] extends [Key]
  ? [values?: TextValues, count?: number]
  : [Exclude<Placeholder<Texts[Key]>, Filled>] extends [never]
    ? [values?: TextValues, count?: number]
    : [
        values: TextValues & Record<Exclude<Placeholder<Texts[Key]>, Filled>, string | number>,
        count?: number,
      ]
