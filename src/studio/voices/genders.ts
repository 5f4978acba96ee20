/*
 * Lists the genders of voices and gives each its sign.
 */
import type { Gender } from '@/chat/settings'

export const genders = ['female', 'male', 'neutral'] as const satisfies Gender[]

const signs: Record<Gender, string> = { female: '♀', male: '♂', neutral: '○' }

/**
 * The default covers undefined, `??` a value from outside the list.
 */
export const genderSign = (gender: Gender = 'neutral') => signs[gender] ?? signs.neutral
