/** Grouped the same way in every language. */
export const formatPromptNumber = (value: number) => value.toLocaleString('en-US')
