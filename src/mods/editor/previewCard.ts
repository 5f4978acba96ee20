import { t } from '@/i18n'
import { safeMax, type CardField, type ModEditorForm } from './form/form'

const fullness = 0.65

/** The state card as a reply could fill it. */
export const previewCard = ({ title, fields }: ModEditorForm['card']) => ({
  title: title || t('mod.author.previewTitle'),
  fields: fields.map(previewField),
})

function previewField({ label, type, max, send }: CardField) {
  const shown = { label: label || t('mod.author.previewField'), type }
  // The bar is filled to 0.65 of the same limit that it shows: a limit of 10 gives 6.5, rounded to
  // 7.
  if (type === 'progress')
    return { ...shown, max: safeMax(max), value: Math.round(safeMax(max) * fullness) }
  const value = t(`mod.author.previewValue.${type}`)
  return {
    ...shown,
    value,
    ...(type === 'choice' && { send: send || t('mod.author.previewSend') }),
  }
}
