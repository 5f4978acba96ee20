const noBreak = '\u00a0'

/** Facts side by side. A line may end between two of them, and never within one. */
export const factLine = (...facts: (string | false | 0 | null | undefined)[]): string =>
  facts
    .filter((fact) => !!fact)
    .map((fact) => String(fact).replaceAll(' ', noBreak))
    .join(`${noBreak}· `)
