/** Something that the author of a theme should know. */
export interface Finding {
  severity: 'error' | 'warning'
  code: string
  /** A sentence for the author. */
  detail: string
}

export const error = (code: string, detail: string): Finding => ({
  severity: 'error',
  code,
  detail,
})

export const warning = (code: string, detail: string): Finding => ({
  severity: 'warning',
  code,
  detail,
})
