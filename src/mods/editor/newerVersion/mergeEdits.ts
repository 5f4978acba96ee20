import type { AuthorMod } from '../../client/authorMods'
import { isSame } from '@/ui/drafts/draftContent'
import { mergeValues, type Settle } from '../../merging/mergeValues'
import { writeContent, type ContentCopy, type Written } from '../contentCopy'
import { newCardField, type ModEditorForm } from '../form/form'
import { readForm } from '../form/readForm'
import { readSettings, type MarketSettings } from '../market/settings'

/** What an author types and chooses, without the keys of rows. */
function partsOf({ form, settings }: Pick<ContentCopy, 'form' | 'settings'>) {
  const { card, params, ...plain } = typedIn(form)
  return {
    ...plain,
    card: { ...card, fields: card.fields.map(({ id: _, ...field }) => field) },
    params: params.map(({ _key, ...row }) => row),
    settings,
  }
}

const typedIn = ({ sourceBase: _, importedWorldBookEntries: __, ...form }: ModEditorForm) => form

type Parts = ReturnType<typeof partsOf>

/** As the editor would show what was saved. */
const partsIn = ({ core, releaseSettings, commerceSettings }: Written): Parts =>
  partsOf({
    form: readForm(core as unknown as AuthorMod),
    settings: readSettings({ ...releaseSettings, ...commerceSettings }, false),
  })

/** A blank at the end of a text, say, is no change: it isn't saved. */
function changedParts(edits: ContentCopy, before: Parts): Parts {
  const [typed, written] = [partsOf(edits), partsIn(writeContent(edits))]
  const isLeft = (name: string) => isSame(written[name as keyof Parts], before[name as keyof Parts])
  return {
    ...typed,
    ...Object.fromEntries(Object.entries(before).filter(([name]) => isLeft(name))),
  }
}

/**
 * The latest state of a mod with somebody's edits of an older one in it. `settle` is asked where
 * both have changed the same.
 */
export function mergeEdits(latest: ContentCopy, edits: ContentCopy, settle: Settle): ContentCopy {
  const saved: Written = JSON.parse(edits.saved)
  const before = partsIn(saved)
  // The report of an import belongs to the rules that were imported last.
  const settleTyped: Settle = (one) =>
    one.place[0] === 'importMeta' ? { choice: 'mine' } : settle(one)
  const { settings, card, params, ...plain } = mergeValues(
    before,
    changedParts(edits, before),
    partsOf(latest),
    settleTyped,
  ) as Parts
  const pictureOf = (slot: 'avatar' | 'background') => {
    const isLeft = writeContent(edits).core[`${slot}ImageId`] === saved.core[`${slot}ImageId`]
    return (isLeft ? latest : edits)[slot]
  }
  return {
    form: {
      ...latest.form,
      ...(plain as Partial<ModEditorForm>),
      card: { ...card, fields: card.fields.map((field) => ({ ...newCardField(), ...field })) },
      params: params.map((row, index) => ({ ...row, _key: row.id || `merged-${index}` })),
      importedWorldBookEntries: edits.form.importedWorldBookEntries,
    },
    settings: settings as MarketSettings,
    avatar: pictureOf('avatar'),
    background: pictureOf('background'),
    saved: latest.saved,
  }
}
