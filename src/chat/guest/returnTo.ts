/** Puts messages that nobody answers back into a field: the oldest first, then what is being typed. */
export function returnTo(field: { value: string }) {
  let returned = ''
  return (message: string) => {
    // If the last line returned was typed on, all of the field counts as typed.
    const isThere = !!returned && `${field.value}\n`.startsWith(`${returned}\n`)
    const typed = isThere ? field.value.slice(returned.length + 1) : field.value
    returned = isThere ? joined(returned, message) : message
    field.value = joined(returned, typed)
  }
}

const joined = (...texts: string[]) => texts.filter(Boolean).join('\n')
