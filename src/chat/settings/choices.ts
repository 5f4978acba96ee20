/*
 * Builds the option lists for a role's settings, each pairing a translated label with the value to
 * be kept. They are functions, not constants, so a call looks the labels up again; a list kept
 * from before a language change would still hold the old texts.
 */
import { t } from '@/i18n'
import type { UserDefine } from './userDefine'

/**
 * Leaves out the empty string where a field's type has it, so no list can offer it, and a value
 * outside the field's own type fails to compile.
 */
type Choices<Field extends keyof UserDefine> = {
  text: string
  value: Exclude<UserDefine[Field], ''>
}[]

/** What can be chosen, named in the language of the moment. */
export const genders = (): Choices<'userSex'> => [
  { text: t('userDefine.male'), value: 'man' },
  { text: t('userDefine.female'), value: 'women' },
  { text: t('userDefine.other'), value: 'other' },
]

export const templateStyles = (): Choices<'templateStyle'> => [
  { text: t('userDefine.chatStyle'), value: 'chat' },
  { text: t('userDefine.immersiveStyle'), value: 'story' },
]

export const replyLengths = (): Choices<'replyLength'> => [
  { text: t('userDefine.replyShort'), value: 'low' },
  { text: t('userDefine.replyMedium'), value: 'medium' },
  { text: t('userDefine.replyLong'), value: 'high' },
]

export const limitLevels = (): Choices<'limitLevel'> => [
  { text: t('userDefine.moralLow'), value: 'low' },
  { text: t('userDefine.moralMedium'), value: 'medium' },
  { text: t('userDefine.moralHigh'), value: 'high' },
]

export const sandboxLevels = (): Choices<'sandboxLevel'> => [
  { text: t('userDefine.sandboxLight'), value: 'light' },
  { text: t('userDefine.sandboxStandard'), value: 'standard' },
  { text: t('userDefine.sandboxImmersive'), value: 'immersive' },
  { text: t('userDefine.sandboxDeep'), value: 'deep' },
]
