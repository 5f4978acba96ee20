import { fieldsOf, isFields, type Fields } from '../fields'

/** Whether a role's replies are prepared and followed up in extra passes. */
export interface MultiPassPreference {
  multiPassEnabled: boolean
  /** The user switched the extra passes on, for which the Unlimited Pass doesn't pay. */
  isOutsidePass: boolean
  modelSupported: boolean
  /** The server allows extra passes at present. */
  runtimeEnabled: boolean
  costWarning: boolean
}

/** Answers come bare or wrapped in `data`, once or twice. */
export function unwrapAnswer(answer: unknown): Fields {
  let fields = fieldsOf(answer)
  for (let depth = 0; depth < 2 && isFields(fields.data); depth++) fields = fields.data
  return fields
}

export function normalizeMultiPassPreference(answer: unknown): MultiPassPreference {
  const fields = unwrapAnswer(answer)
  return {
    multiPassEnabled: fields.multiPassEnabled === true,
    isOutsidePass: fields.isOutsidePass === true,
    modelSupported: !!fields.modelSupported,
    runtimeEnabled: fields.runtimeEnabled === true,
    costWarning: fields.costWarning === true,
  }
}

export function isMultiPassModelSupported(preference?: MultiPassPreference): boolean {
  return !!preference?.modelSupported
}

export function isMultiPassEffective(preference: unknown): boolean {
  const known = normalizeMultiPassPreference(preference)
  return known.multiPassEnabled && known.runtimeEnabled && known.modelSupported
}
