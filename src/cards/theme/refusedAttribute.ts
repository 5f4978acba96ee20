const longestValue = 512

/** Why an attribute may not stand in a template, nor among a component's defaults. */
export function refusedAttribute(name: string, value: string): string | undefined {
  if (!/^[a-z][a-z\d]*(?:-[a-z\d]+)*$/i.test(name)) return '命名無效（須以字母開頭的 kebab-case）'
  if (name === 'style' || name === 'class') return `不允許覆寫 ${name} 屬性`
  if (name.startsWith('on')) return '不允許 on 開頭的事件屬性'
  if (!value) return '值為空'
  return value.length > longestValue ? `值長度超過 ${longestValue} 字元` : undefined
}
