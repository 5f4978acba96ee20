/** Puts a choice behind what the user has typed, in place of the last one. */
export function choicesInto(composer: { draft: string }) {
  let typed = ''
  let filled = ''
  return (text: string) => {
    const choice = text.trim()
    if (!choice) return
    if (composer.draft !== filled) typed = composer.draft.trim()
    filled = [typed, choice].filter(Boolean).join('\n')
    composer.draft = filled
  }
}
