/** The words of a button, or the name of a field. */
const offer = /<choice[^<>]*>([^<]*)|\b(?:send|name|label)="([^"]*)"/g

/** Whether a game has offered this: as a button, by the number of one, or as a form that is filled in. */
export function isOffered(said: string, told: string[]): boolean {
  const card = told.findLast((reply) => /<choice|<form|\bsend="/.test(reply))
  if (!card) return false
  const words = [...card.matchAll(offer)].map(([, choice, other]) => choice ?? other!)
  const field = said.replace(/[:：].*/s, '')
  return /^\d$/.test(said) || words.includes(said) || words.includes(field)
}
