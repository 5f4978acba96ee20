import { locale } from '@/i18n'

/** 840,000, as readers of the language write it. */
export const grouped = (count: number) => count.toLocaleString(locale.value)
