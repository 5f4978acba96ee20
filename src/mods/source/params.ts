import { t } from '@/i18n'
import { recordOf } from '../client/values'

/** A small setting of a mod that each user makes for each role. */
export interface ModParam {
  id: string
  label: string
  desc?: string
  type: 'enum' | 'number' | 'text-short'
  default: ParamValue
  /** Of an enum, in the order shown. */
  options?: string[]
  min?: number
  max?: number
  /** The longest text, in signs as people count them. */
  maxLen?: number
}

export type ParamValue = string | number
export type ParamValues = Record<string, ParamValue>

/** Why the service refused a value. */
export interface ModParamViolation {
  paramId: string
  code: string
}

const isText = (value: unknown): value is string => typeof value === 'string'
const isBlank = (value: unknown) => !isText(value) || !value.trim()

/** Whether a definition can be shown and kept to. */
export function isValidModParam(definition: unknown): boolean {
  const { id, label, type, options, min, max, maxLen, default: initial } = recordOf(definition)
  if (isBlank(id) || isBlank(label)) return false
  if (type === 'enum') {
    if (!Array.isArray(options) || options.length < 2 || options.length > 8) return false
    const isChoice = options.every((option) => isText(option) && option)
    return isChoice && new Set(options).size === options.length && options.includes(initial)
  }
  if (type === 'number') {
    const [low, high, value] = [min, max, initial].map(Number)
    const areWhole = [min, max, initial].every(Number.isInteger)
    return areWhole && low! < high! && value! >= low! && value! <= high!
  }
  if (type !== 'text-short' || !Number.isInteger(maxLen) || !isText(initial)) return false
  const longest = maxLen as number
  return longest >= 1 && longest <= 100 && [...initial].length <= longest
}

/** Why a value was refused, in words for its field. */
export function getModParamViolationMessage(
  violation: ModParamViolation,
  param?: ModParam,
): string {
  if (violation.code === 'invalid_param_value' && param) {
    const { type, min, max, maxLen } = param
    if (type === 'enum') return t('mod.params.errInvalidOption')
    if (type === 'number' && Number.isFinite(min) && Number.isFinite(max))
      return t('mod.params.errOutOfRange', { min: min!, max: max! })
    if (type === 'text-short' && Number.isInteger(maxLen))
      return t('mod.params.errTooLong', { max: maxLen! })
  }
  return t('mod.params.errUnknown')
}

export const defaultsFor = (params: readonly ModParam[]): ParamValues =>
  Object.fromEntries(params.map((param) => [param.id, param.default]))
