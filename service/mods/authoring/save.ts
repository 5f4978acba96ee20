/*
 * Saves what an author writes, sets and asks for a mod. `save` leads to `create` or `update`;
 * `update` and `changeSettings` both end in `change`, which makes its checks first and then writes
 * the mod once. With a published mod, new content waits in `candidate` until `releaseSoon` brings
 * it out, but plans are stored on the mod itself. That is why content is compared with
 * `asSaved(mod)`, and plans with `mod`.
 */
import type { ModPlan } from '@/mods'
import { sanitizeMarketplaceTags } from '@/mods/client/vocabulary'
import { isSame } from '@/ui/drafts/draftContent'
import type { Account } from '../../frame/account'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { oneOf, optional, record, recordUpTo, text, type Values } from '../../frame/fields'
import type { Store } from '../../store/store'
import { boundBook } from '../../worldbooks/bindings'
import { onceFor } from '../attempt'
import { isForSale } from '../market/offers'
import { mods, type Mod, type ModContent, type ModVersion } from '../mod'
import { changedMeanwhile, notNow, oldEditor, privateBook, staysOpen } from '../texts'
import { contentOf, isSameContent, isSameSource } from './changes'
import { letBuyersKeep } from './permanentize'
import { readPlans } from './prices'
import { releaseSoon } from './release'
import { addMod, asSaved, ownMod, versionAfter, wasPublished } from './ownMod'
import { readWritten } from './written'

const fields = {
  writeContractVersion: text,
  operation: oneOf(['create', 'update']),
  modId: optional(text),
  expectedVersion: optional(text),
  core: recordUpTo(400_000),
  releaseSettings: record,
  commerceSettings: record,
}

/** A published mod keeps what it has until the next release; only its prices change at once. */
export const save = endpoint(
  'POST',
  '/ai/mod/author/save',
  { account: 'required', fields, code: 0 },
  ({ fields: sent, ...call }) => {
    const { store, account, request } = call
    if (sent.writeContractVersion !== 'mod.author.save.v1')
      fail(400, oldEditor, { errorCode: 'mod_author_save_contract_unsupported' })
    return onceFor(store, account.accountId, request.headers, () =>
      sent.operation === 'create' ? create(call, sent) : update(call, sent),
    )
  },
)

type Caller = Asker<Account>
type Sent = Values<typeof fields>

function create(call: Caller, sent: Sent) {
  const { store, account } = call
  const { content, source } = readWritten(call, sent.core, sent.releaseSettings)
  // Read before `addMod`, so a refused price leaves no mod behind.
  const plans = plansFor(call, sent.commerceSettings, content)
  const mod = addMod(store, account.accountId, source, { ...content, plans })
  return answerFor(mod, { releaseChanged: true, commerceChanged: true })
}

function update(call: Caller, sent: Sent) {
  const mod = ownMod(call, sent.modId ?? '')
  requireChangeable(mod)
  const saved = asSaved(mod)
  // Keeps a save that started from an older state from overwriting a newer one.
  if (saved.versions[0].version !== sent.expectedVersion)
    fail(409, changedMeanwhile, { errorCode: 'mod_author_save_version_conflict' })
  // `saved` goes along so that pictures that weren't sent and the ids of parameters are carried
  // over.
  return change(call, mod, {
    ...readWritten(call, sent.core, sent.releaseSettings, saved),
    prices: sent.commerceSettings,
  })
}

/** Only who may build on a mod, how it is found and what it costs. */
export function changeSettings(call: Caller, modId: string, settings: Record<string, unknown>) {
  const mod = ownMod(call, modId)
  requireChangeable(mod)
  const saved = asSaved(mod)
  const [{ source }] = saved.versions
  const tags = sanitizeMarketplaceTags(settings.tags)
  const isOpen = settings.collaborationMode === 'open'
  // The source is handed on as it was, so that of the content only tags and openness can differ.
  change(call, mod, { content: { ...contentOf(saved), tags, isOpen }, source, prices: settings })
}

interface Written {
  content: ModContent
  source: ModVersion['source']
  prices: Record<string, unknown>
}

function change(call: Caller, mod: Mod, { content, source, prices }: Written) {
  const { store } = call
  const saved = asSaved(mod)
  // `mod.isOpen` is what has been released. A published mod that is open only in its candidate can
  // therefore still be closed, as can an open one that was never published.
  if (!content.isOpen && (saved.hasOpenAncestor || (mod.isOpen && wasPublished(mod))))
    fail(422, staysOpen, { errorCode: 'mod_author_save_open_collaboration_irreversible' })
  if (content.isOpen && bookOf(store, mod)?.visibility === 'private')
    fail(422, privateBook, { errorCode: 'mod_author_save_worldbook_public_required' })

  const plans = plansFor(call, prices, content, mod.plans)
  // Comes before the mod is written as free: if there are too many holders or a job is under way,
  // this throws and the mod stays for sale.
  if (isForSale(mod) && !isForSale({ plans })) letBuyersKeep(store, mod)
  const [before] = saved.versions
  // The new version is used only if something to release has changed. A change of tags alone is
  // enough for that, though the source stays the same.
  const sent = { version: versionAfter(before.version), source }
  const isRewritten = !isSameSource(call.language, sent, before)
  const releaseChanged = isRewritten || !isSameContent(content, contentOf(saved))
  // Rules that read as before keep their other languages.
  const next = isRewritten ? sent : { ...sent, source: before.source }
  const changed = store.put<Mod>(mods, {
    ...(releaseChanged ? withContent(mod, content, next) : mod),
    plans,
    updatedAt: new Date().toISOString(),
  })
  // With a status, such as 'unlisted' or 'rejected', the candidate waits until the author submits
  // it.
  if (changed.candidate && !changed.status) releaseSoon(store, mod.modId)
  return answerFor(changed, { releaseChanged, commerceChanged: !isSame(plans, mod.plans ?? []) })
}

const bookOf = (store: Store, { modId }: Mod) =>
  boundBook(store, { targetType: 'mod', targetId: modId })

/**
 * Mods that are unlisted or rejected pass, so authors can go on working on them.
 */
export function requireChangeable({ isDelisted, status }: Mod) {
  if (isDelisted) fail(403, notNow, { errorCode: 'admin_delisted' })
  if (status === 'review') fail(409, notNow, { errorCode: 'mod_status_conflict' })
}

const plansFor = (
  { store, account }: Caller,
  prices: Record<string, unknown>,
  { isOpen }: ModContent,
  before?: ModPlan[],
) => {
  // The mode comes last in the spread, so an open mod is free whatever was sent. `readPlans` then
  // turns its plans off but keeps their prices.
  const asked = { ...prices, ...(isOpen && { commerceMode: 'free' }) }
  return readPlans(store, account.accountId, asked, before)
}

/** A published mod keeps what everybody has until the next release. */
export const withContent = (mod: Mod, content: ModContent, version: ModVersion): Mod =>
  wasPublished(mod)
    ? { ...mod, candidate: { ...content, version } }
    : { ...mod, ...content, versions: [version] }

/**
 * `candidateVersion` is the last saved version and `lastPublishedVersion` the one on the mod
 * itself; they differ while a candidate waits. The latter is empty for a mod that was never
 * published.
 */
const answerFor = (mod: Mod, changes: { releaseChanged: boolean; commerceChanged: boolean }) => ({
  modId: mod.modId,
  candidateVersion: asSaved(mod).versions[0].version,
  lastPublishedVersion: wasPublished(mod) ? mod.versions[0].version : '',
  ...changes,
  reviewStatus: mod.status ?? 'published',
})
