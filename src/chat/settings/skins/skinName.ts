import { hasText, t } from '@/i18n'

/** Empty for the room's own look. */
export function skinName(id: string): string {
  const key = `bubbleSkin.name_${id}`
  return id !== 'default' && hasText(key) ? t(key) : ''
}
