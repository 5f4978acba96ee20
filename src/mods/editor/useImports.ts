import { confirmDiscard } from '@/ui/drafts/confirmDiscard'
import { isFieldValueChanged } from '@/ui/drafts/draftContent'
import type { ModPackagePreview } from '../client/packages'
import {
  emptyIndustryFields,
  normalizeCanonicalSource,
  normalizeIndustryFields,
} from '../source/document'
import type { ImportResult } from '../source/importResult'
import type { Content } from './content'
import { readSettings } from './market/settings'
import { openMod, type OpenMod } from './openMod'
import { usePackages } from './package/usePackages'
import type { useSections } from './sections'

interface Editor {
  mod: OpenMod
  content: Content
  sections: ReturnType<typeof useSections>
  loadWorldbook: () => void
  /** The unsaved edits stay on the device, for when their own mod is opened again. */
  leaveEdits: () => void
}

/** Brings rules and whole mods into the editor. */
export function useImports({ mod, content, sections, loadWorldbook, leaveEdits }: Editor) {
  const { form, market, pictures } = content

  const packages = usePackages({
    mod,
    remember,
    open,
    hasPicture: (slot) => Number(pictures[slot].picture.imageId) > 0,
  })

  function remember() {
    const known = { ...mod }
    const kept = content.copy()
    leaveEdits()
    return {
      isChanged: content.isChanged(),
      restore() {
        Object.assign(mod, known)
        content.putBack(kept)
        loadWorldbook()
        sections.active.value = 'advanced'
      },
    }
  }

  /** The service has made a draft of a package. From here on it is what is edited. */
  function open(modId: string, { draft, creation }: ModPackagePreview) {
    const { metadata, sourceJson, releaseSettings, mediaManifest } = draft
    Object.assign(mod, openMod(modId), {
      status: 0,
      currentVersion: '1.0.0',
      hasOpenLineage: creation.mode === 'derive',
      templateWorldbook: undefined,
    })
    content.show({ ...metadata, sourceJson, modId, status: 0 })
    Object.assign(
      market.settings,
      readSettings({ ...releaseSettings, commerceMode: 'free' }, mod.hasOpenLineage),
    )
    market.state.value = 'ready'
    content.markSaved()
    loadWorldbook()
    sections.active.value = mediaManifest.avatar?.present ? 'basic' : 'advanced'
  }

  let imported = emptyIndustryFields()

  /** Rules that are neither saved nor those of the last import. */
  function areRulesTyped(): boolean {
    const saved = normalizeCanonicalSource(form.sourceBase).industryFields
    return (['mainPrompt', 'prefixRules', 'suffixRules'] as const).some((name) =>
      [saved, imported].every((known) =>
        isFieldValueChanged(form.industryFields[name], known[name]),
      ),
    )
  }

  /** Answers false where the author keeps what they have typed. */
  async function takeRules(result: ImportResult): Promise<boolean> {
    if (areRulesTyped() && !(await confirmDiscard())) return false
    imported = normalizeIndustryFields(result.industryFields)
    form.industryFields = { ...imported }
    form.importMeta = result.importMeta
    form.importedWorldBookEntries = result.worldBookEntries
    return true
  }

  return { packages, takeRules }
}
