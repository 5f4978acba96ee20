/** By role, as its draft outlives the page: the one that the last choice has made, and what was typed. */
const choices = new Map<string, { draft: string; typed: string }>()

/** Puts a choice behind what the user has typed, in place of the last one. */
export const choicesInto = (composer: { roleId: string; draft: string }) => (text: string) => {
  const choice = text.trim()
  if (!choice) return
  const last = choices.get(composer.roleId)
  const typed = composer.draft === last?.draft ? last.typed : composer.draft.trim()
  composer.draft = [typed, choice].filter(Boolean).join('\n')
  choices.set(composer.roleId, { draft: composer.draft, typed })
}
