import { randomUUID } from 'node:crypto'
import { looks, type LookName } from '../../content/looks'
import { randomOf } from '../../content/random'
import { roleIdeas, type RoleIdea } from '../../content/roleIdeas'
import { sheOrHe } from '../../hearing/sheOrHe'
import type { Role } from '../../roles/role'
import type { Store } from '../../store/store'
import { rolePictures } from '../../studio/drawing/drawingTask'
import { orderDrawing } from '../../studio/painter/orders'
import { configuredPainter } from '../../studio/painter/painter'

/**
 * A sample character that lends its face, and its name where none was agreed on. If nothing tells
 * the sex, those with a beard are left out.
 */
export function ideaLike(told: string): RoleIdea {
  const sex = sheOrHe(told)
  const fitting = Object.values(roleIdeas).filter((idea) =>
    sex ? idea.sex === sex : !looks[idea.look].extras!.includes('beard'),
  )
  return fitting[Math.floor(randomOf(told)() * fitting.length)]!
}

function paintedSex(words: ReadonlySet<string>): RoleIdea['sex'] | undefined {
  if (words.has('woman') || words.has('girl')) return 'women'
  return words.has('man') || words.has('boy') ? 'man' : undefined
}

/** The portrait of the collection that shows most of what a painter would be told. */
export function lookLike(picture: string, told: string): LookName {
  const words = new Set(picture.toLowerCase().match(/[a-z]+/g))
  if (!words.size) return ideaLike(told).look
  const sex = paintedSex(words) ?? sheOrHe(told)
  const named = (name: LookName) => {
    const { scene, hair, mood, wear, extras = [] } = looks[name]
    const shown = [...scene, hair[0], mood, wear[0], ...extras].join(' ')
    return shown.match(/[A-Z]?[a-z]+/g)!.filter((word) => words.has(word.toLowerCase())).length
  }
  const names = (Object.keys(looks) as LookName[]).filter(
    (name) => !sex || (looks[name].build === 'strong') === (sex === 'man'),
  )
  return names.reduce((best, name) => (named(name) > named(best) ? name : best))
}

export const picturesOf = (look: LookName) => ({
  roleAvatar: `/pictures/portraits/${look}/avatar.svg`,
  roleBackground: `/pictures/portraits/${look}/cover.svg`,
})

/** Has the role’s own face drawn, which it gets in place of the borrowed one. */
export function orderFace(store: Store, role: Role, picture = '') {
  if (!picture || !configuredPainter()) return
  const { accountId, characterRoleId: roleId, roleAvatar: replaces } = role
  const prompt = `${picture} Half-length portrait, the face in the middle, looking at the viewer.`
  const size = { width: 1024, height: 1024 }
  const task = { taskId: randomUUID(), createdAt: Date.now(), prompt, ...size }
  try {
    orderDrawing(store, rolePictures, { ...task, accountId, roleId, replaces })
  } catch (error) {
    console.error('The face of a made card is not drawn:', error)
  }
}
