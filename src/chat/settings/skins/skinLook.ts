import './skins.css'
import { findSkin, skinClassName } from './skins'

const charmInsets = {
  'out-tl': '-7px auto auto -7px',
  'out-tr': '-7px -7px auto auto',
  'out-bl': 'auto auto -7px -7px',
  'out-br': 'auto -7px -7px auto',
}

/** What the messages of a room need for a skin: its class, and the colours its rules read. */
export function skinLook(id: string) {
  const { in: role, out: user, glow, charm, charmPos } = findSkin(id)
  if (!role || !user) return undefined
  return {
    class: skinClassName(id),
    style: {
      '--in-bg': role.bg,
      '--in-text': role.text,
      '--in-border': role.border,
      '--in-glow': glow?.in ?? 'none',
      '--out-bg': user.bg,
      '--out-text': user.text,
      '--out-border': user.border,
      '--out-glow': glow?.out ?? 'none',
      '--charm': charm ?? 'none',
      '--charm-inset': charmPos ? charmInsets[charmPos] : 'auto',
    },
  }
}
