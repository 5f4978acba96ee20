import type { LocaleCode } from '@/i18n'
import type { AuthorMod } from '@/mods/client/authorMods'
import { readForm } from '@/mods/editor/form/readForm'
import { sourceData } from '@/mods/editor/form/writeForm'
import { isSame } from '@/ui/drafts/draftContent'
import { sourceIn, type Mod, type ModContent, type ModVersion } from '../mod'
import { textsOf } from '../textsOf'

/** What a save can change beside the source. */
export const contentOf = (mod: Mod): ModContent => ({
  name: mod.name,
  description: mod.description,
  category: mod.category,
  icon: mod.icon ?? '',
  avatar: mod.avatar ?? '',
  avatarImageId: mod.avatarImageId ?? 0,
  background: mod.background ?? '',
  backgroundImageId: mod.backgroundImageId ?? 0,
  tags: mod.tags ?? [],
  isOpen: !!mod.isOpen,
})

export const isSameContent = (one: ModContent, other: ModContent) =>
  isSame({ ...one, ...textsOf(one) }, { ...other, ...textsOf(other) })

/** Whether an author finds the same in the editor, which fills in what a source leaves out. */
export function isSameSource(language: LocaleCode, one: ModVersion, other: ModVersion): boolean {
  const edited = (version: ModVersion) =>
    sourceData(
      readForm({ sourceJson: sourceIn(language, version) } as Partial<AuthorMod> as AuthorMod),
    )
  return isSame(edited(one), edited(other))
}
