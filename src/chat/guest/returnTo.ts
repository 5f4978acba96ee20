/** Puts messages that nobody answers back into a field: the oldest first, then what is being typed. */
export function returnTo(field: { value: string }) {
  let returned = ''
  return (message: string) => {
    const before = field.value.startsWith(returned) ? returned : ''
    const typed = field.value.slice(before.length).replace(/^\n/, '')
    returned = joined(before, message)
    field.value = joined(returned, typed)
  }
}

const joined = (...texts: string[]) => texts.filter(Boolean).join('\n')
