/**
 * Builds a query in which a list becomes one pair per item: for `ids: [7, 8]`, "indices" gives
 * ids[0]=7&ids[1]=8, "repeat" ids=7&ids=8 and "brackets" ids[]=7&ids[]=8.
 */
export type ListFormat = 'indices' | 'repeat' | 'brackets'

/** Writes `data` into an address for services that want a list as several pairs. */
export function withListQuery(url: string, data: object, format: ListFormat): string {
  const pairs = Object.entries(data).flatMap(([name, value]) =>
    Array.isArray(value)
      ? value.map((item, index) => `${listName(name, index, format)}=${itemText(item)}`)
      : [`${name}=${value}`],
  )
  // An empty list yields no pair, so data of nothing but empty lists leaves the address unchanged.
  return pairs.length ? `${url}?${pairs.join('&')}` : url
}

function listName(name: string, index: number, format: ListFormat): string {
  if (format === 'repeat') return name
  return format === 'brackets' ? `${name}[]` : `${name}[${index}]`
}

const itemText = (item: unknown) => (typeof item === 'object' ? JSON.stringify(item) : String(item))
