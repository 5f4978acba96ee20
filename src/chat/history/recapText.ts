/** A recap may hold what its writer thought, which nobody edits, beside what readers see. */
export interface RecapText {
  analysis: string
  summary: string
  /** Its parts stand between tags. */
  isStructured: boolean
}

export function splitRecap(content: string): RecapText {
  const summary = /<summary>([\s\S]*?)<\/summary>/i.exec(content)?.[1]
  if (summary === undefined) return { analysis: '', summary: content, isStructured: false }
  const analysis = /<analysis>([\s\S]*?)<\/analysis>/i.exec(content)?.[1] ?? ''
  return { analysis, summary: summary.trim(), isStructured: true }
}

export function joinRecap({ analysis, isStructured }: RecapText, edited: string): string {
  const text = edited.trim()
  if (!isStructured) return text
  return `${analysis && `<analysis>${analysis}</analysis>\n`}<summary>${text}</summary>`
}
