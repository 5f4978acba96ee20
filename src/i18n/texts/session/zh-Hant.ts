/*
 * One Traditional Chinese text, whose slots {r} and {n} keep their names.
 */
import type en from './en'

export default {
  'multiPass.prepFoundIn': '在{r}中找到 {n} 則',
} satisfies Partial<Record<keyof typeof en, string>>
