/*
 * Carries a mod from one account to another as JSON. Export builds the package from the last saved
 * state, preview checks a file and answers with a review and a fingerprint, and apply makes a new
 * mod from the package. Preview and apply read it through the same `readPackage`, so both refuse
 * the same content. The fingerprint travels with the client and ties what is applied to what was
 * previewed.
 */
import { createHash } from 'node:crypto'
import type { ModPackage, ModPackageContent, ModPackagePreview } from '@/mods/client/packages'
import { recordOf } from '@/mods/client/values'
import type { Account } from '../../frame/account'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { jsonOf, line, optional, readFields, recordUpTo, text } from '../../frame/fields'
import { textBody } from '../../frame/textBody'
import { tooLarge } from '../../frame/texts'
import { textsOf } from '../textsOf'
import { onceFor } from '../attempt'
import { anyMod } from '../access'
import { sourceIn, type Mod } from '../mod'
import { changedMeanwhile, closedMod, noPackage } from '../texts'
import { plantBook, snapshotOf } from './packageLore'
import { reviewOf } from './packageReview'
import { addMod, asSaved, ownMod, wasPublished } from './ownMod'
import { readWritten } from './written'

const largestPackage = 2 ** 21
const sentPackage = recordUpTo(2 * largestPackage)
sentPackage.largestCall = 2 * largestPackage

/** The mod as it was saved last, to be taken to another account. Pictures stay behind. */
const exportPackage = endpoint(
  'GET',
  '/ai/mod/author/package/export',
  { account: 'required', fields: { modId: text }, code: 0 },
  ({ fields: { modId }, ...call }): { package: ModPackage } => {
    const mod = asSaved(ownMod(call, modId))
    const { icon = '', category, tags = [], isOpen, hasOpenAncestor, parentModId } = mod
    // Of the pictures only flags remain, which tell the importer what to add again. `derivedFrom`
    // is written just for a mod with an open ancestor; otherwise the spread adds no key and
    // `readPackage` finds no lineage.
    return {
      package: {
        kind: 'velmora.mod.package',
        packageVersion: 2,
        module: {
          metadata: { ...textsOf(mod), icon, category },
          sourceJson: { schemaVersion: 7, ...sourceIn(call.language, mod.versions[0]) },
          releaseSettings: { collaborationMode: isOpen ? 'open' : 'closed', tags },
          mediaManifest: {
            avatar: { present: !!mod.avatar },
            background: { present: !!mod.background },
          },
          worldbookSnapshot: snapshotOf(call, modId),
          ...(hasOpenAncestor && { derivedFrom: parentModId }),
        },
      },
    }
  },
)

const preview = endpoint(
  'POST',
  '/ai/mod/author/package/preview',
  { account: 'required', code: 0 },
  async (call): Promise<ModPackagePreview> => {
    const file =
      (await textBody(call, largestPackage)) ??
      fail(413, tooLarge, { errorCode: 'mod_package_v2_body_too_large' })
    const { module, content } = readPackage(call, parse(file))
    // The draft is the module as it was sent, not the checked content, because apply must get the
    // same module back to arrive at the same fingerprint.
    return {
      draft: module,
      review: reviewOf(module),
      fingerprint: fingerprintOf(module),
      creation: { mode: content.hasOpenAncestor ? 'derive' : 'create' },
    }
  },
)

function parse(file: string): unknown {
  try {
    // Whatever goes wrong while reading the file ends in the one error for a bad package.
    return jsonOf(sentPackage)(file)
  } catch {
    return fail(400, noPackage, { errorCode: 'mod_package_v2_invalid' })
  }
}

const lineage = { derivedFrom: optional(line) }

/** A package comes from anywhere: it is checked like any other save. */
function readPackage(call: Asker<Account>, sent: unknown) {
  const { kind, packageVersion, module: sentModule } = recordOf(sent)
  if (kind !== 'velmora.mod.package') fail(400, noPackage, { errorCode: 'mod_package_v2_invalid' })
  if (packageVersion !== 2)
    fail(400, noPackage, { errorCode: 'mod_package_v2_unsupported_version' })
  // The cast checks nothing by itself: metadata, rules and settings are checked when `readWritten`
  // reads them below.
  const module = recordOf(sentModule) as unknown as ModPackageContent
  const { derivedFrom } = readFields(lineage, recordOf(sentModule))
  const parent = anyMod(call.store, derivedFrom ?? '')
  if (parent && !mayGoOn(parent))
    fail(403, closedMod, { errorCode: 'mod_package_v2_policy_blocked' })
  // `readWritten` expects the rules as JSON text, the way the editor sends them, so the parsed
  // source becomes text again.
  const core = { ...module.metadata, sourceJson: JSON.stringify(module.sourceJson) }
  const { content, source } = readWritten(call, core, recordOf(module.releaseSettings))
  // Spread after `content`, this wins over the settings: a package that says 'closed' but names a
  // `derivedFrom` still becomes an open mod.
  const descent = derivedFrom && { parentModId: derivedFrom, hasOpenAncestor: true, isOpen: true }
  return { module, content: { ...content, ...descent } as Partial<Mod> & typeof content, source }
}

/** What was made from an open mod stays open when the author of that one has left. */
const mayGoOn = (parent: Mod) =>
  !parent.isDelisted && (parent.isOrphan || (!!parent.isOpen && wasPublished(parent)))

/**
 * Taken over the module alone, as `JSON.stringify` writes it. The order of keys counts, so equal
 * values in another order give another digest.
 */
const fingerprintOf = (module: ModPackageContent) =>
  `sha256:${createHash('sha256').update(JSON.stringify(module)).digest('hex')}`

const apply = endpoint(
  'POST',
  '/ai/mod/author/package/apply',
  { account: 'required', fields: { package: sentPackage, fingerprint: text }, code: 0 },
  ({ fields, ...call }) => {
    const { store, account } = call
    const { module, content, source } = readPackage(call, fields.package)
    // Compared before anything is made, so a conflict leaves no mod behind.
    if (fingerprintOf(module) !== fields.fingerprint)
      fail(409, changedMeanwhile, { errorCode: 'mod_package_v2_fingerprint_conflict' })
    return onceFor(store, account.accountId, call.request.headers, () => {
      // `content` holds no plans, so prices don't come along. The mod has to exist first, as the
      // worldbook is planted under its new id.
      const { modId } = addMod(store, account.accountId, source, content)
      const { avatar, background } = recordOf(module.mediaManifest)
      return {
        modId,
        worldbookId: plantBook(call, modId, module),
        mediaRebindRequired: !!recordOf(avatar).present || !!recordOf(background).present,
        fingerprint: fields.fingerprint,
      }
    })
  },
)

export const packageEndpoints = [exportPackage, preview, apply]
