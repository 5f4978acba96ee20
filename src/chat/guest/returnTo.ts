/** Puts messages that nobody answers back into a field: the oldest first, then what is being typed. */
export function returnTo(field: { value: string }) {
  let returned = ''
  return (message: string) => {
    // Who has gone on in their last line has made it new.
    const isThere = !!returned && `${field.value}\n`.startsWith(`${returned}\n`)
    const typed = isThere ? field.value.slice(returned.length + 1) : field.value
    returned = isThere ? joined(returned, message) : message
    field.value = joined(returned, typed)
  }
}

const joined = (...texts: string[]) => texts.filter(Boolean).join('\n')
