/**
 * Gives a damage tag's attributes their defaults and its type a colour, physical red when unknown;
 * the amount stays text.
 */
const colours: Record<string, string> = { physical: '#FF2B2B', magic: '#6831FF', heal: '#09BE4F' }

export const getDamageColor = (type: string) =>
  Object.hasOwn(colours, type) ? colours[type]! : '#FF2B2B'

export function readDamageAttrs(attrs: Readonly<Record<string, string>>) {
  const { target = '', amount = '0', type = 'physical' } = attrs
  return { target, amount, type }
}
