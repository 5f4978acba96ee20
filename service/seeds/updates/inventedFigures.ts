/*
 * Takes made-up numbers out of the counts of plays, goals and uses, and leaves what people have
 * added. For novels and stories the numbers stand in tables; for voices, templates and world books
 * they are worked out from the position in the seeds. Nothing in here notes that it has run, and a
 * second call would subtract once more, so the caller has to see to it that it runs once for a
 * store.
 */
import { dialogueTemplates } from '../../chat/settings/templates'
import { mods } from '../../mods/mod'
import { modRights } from '../../mods/right'
import { lastOpenRoles, roles, type Role } from '../../roles/role'
import type { Kind } from '../../store/kind'
import type { Store } from '../../store/store'
import { lastOpenPremises, premises, type Premise } from '../../stories/premise'
import { voices } from '../../studio/voices/voice'
import { worldbooks } from '../../worldbooks/worldbook'

/** How often each was played, and the goal of a story reached, before anybody had done so. */
const novels: Record<string, number> = {
  'summer-platform': 88_700,
  'ninth-lighthouse': 64_100,
  'velvet-masquerade': 119_300,
  'clockwork-heart': 53_600,
}
/**
 * Pairs of plays and goals reached, in that order.
 */
const stories = {
  'tide-museum': [48_210, 1904],
  'salt-crown': [31_940, 1122],
  'last-orbit-diner': [22_480, 640],
  'winter-letters': [17_650, 811],
  'paper-tigers': [12_300, 377],
  'house-of-echoes': [9870, 205],
  'draft-museum': [0, 1904],
} as const

/**
 * Never goes below zero: 88,702 without 88,700 is 2, but 10 without 88,700 is 0.
 */
const without = (invented: number, figure: number) => Math.max(0, figure - invented)

/** Older builds began with figures that they had made up. What people have added since then stays. */
export function forgetInventedFigures(store: Store) {
  for (const kind of [roles, lastOpenRoles] as Kind<Role>[])
    for (const role of store.each(kind)) {
      // A novel that isn't in the table loses nothing, while a character without a project goes to
      // 0.
      const { projectId, talkNum } = role
      // Chats with all others were always counted apart.
      const plays = projectId ? without(novels[projectId] ?? 0, talkNum) : 0
      if (plays !== talkNum) store.put(kind, { ...role, talkNum: plays })
    }

  for (const [premiseId, [plays, goals]] of Object.entries(stories))
    for (const kind of [premises, lastOpenPremises] as Kind<Premise>[]) {
      // A story may have been deleted, or have no copy among the last open ones.
      const story = store.get(kind, premiseId)
      if (!story) continue
      const playCount = without(plays, story.playCount)
      const goalAchievedCount = without(goals, story.goalAchievedCount)
      store.put(kind, { ...story, playCount, goalAchievedCount })
    }

  const forgetUses = <T extends { useCount: number }>(kind: Kind<T>, id: string, uses: number) => {
    const used = store.get(kind, id)
    if (used) store.put(kind, { ...used, useCount: without(uses, used.useCount) })
  }
  // Templates are numbered from 0, voices and world books from 1. With `nth` 1, `seed-public-1`
  // loses 40 + 389 = 429 uses and `library-ja-2` loses 13 × 30 = 390. Ids that don't exist are
  // passed over.
  for (let nth = 0; nth < 26; nth++) {
    const voiceId = `5eed0000-0000-4000-8000-${String(nth + 1).padStart(12, '0')}`
    forgetUses(voices, voiceId, Math.round(48_200 / (nth + 1) ** 1.4))
    forgetUses(dialogueTemplates, `seed-public-${nth}`, 40 + ((nth * 389) % 900))
    for (const language of ['en', 'zh-Hans', 'ja', 'ko'])
      forgetUses(worldbooks, `library-${language}-${nth + 1}`, 13 * (31 - nth))
  }
  for (const { modId } of store.each(mods)) store.forgetOne({ name: 'modFigures' }, modId)
  for (let reader = 1; reader <= 24; reader++)
    store.delete(modRights, `keeper-${reader} members-lighthouse`)
}
