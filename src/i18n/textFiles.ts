export type Table = Readonly<Record<string, string>>

const files = import.meta.glob<Table>('./texts/*/*.ts', { import: 'default' })

/** Loads one area in one language. The build puts a shorter list in the place of this one. */
export function loadTable(area: string, code: string): Promise<Table> {
  const load = files[`./texts/${area}/${code}.ts`]
  if (!load) throw new Error(`There are no texts for "${area}" in ${code}.`)
  return load()
}
