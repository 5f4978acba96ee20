/** Prints one measurement. */
export type Report = (name: string, value: number, unit: string) => void
