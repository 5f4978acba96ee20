/*
 * Answers which mods a role has, with their state, parameters and texts. modsOn pairs each entry
 * on the role with its mod and the account's right to it, and describe turns that into the shape
 * the app expects. The entry's own version decides the card and parameters, so a role stays on its
 * version until it is updated.
 */
import type { ModTexts, RoleMod as RoleModAnswer } from '@/mods'
import { endpoint, type Asker } from '../frame/endpoint'
import { text } from '../frame/fields'
import { addressOf } from '../roles/roleCard'
import { footprintOf } from './footprint'
import { sourceIn, versionOf, type Mod } from './mod'
import { shownValues } from './paramValues'
import { isInForce } from './right'
import { modsOn } from './roleMod'

/** The mods of a role. Guests have none. */
export const list = endpoint(
  'GET',
  '/ai/role/mod/list',
  { fields: { roleId: text }, code: 0 },
  ({ fields: { roleId }, ...call }) => {
    const { account, store, language } = call
    // This answer leaves out the footprint, which needs an account to be computed.
    if (!account) return { items: [], templateRenderEnabled: true }
    return {
      items: modsOn(store, account.accountId, roleId).map((on) => describe(on, call)),
      contextFootprint: footprintOf(store, account, roleId, language),
      templateRenderEnabled: true,
    }
  },
)

type OnRole = ReturnType<typeof modsOn>[number]

function describe({ entry, mod, right }: OnRole, { language, origin }: Asker): RoleModAnswer {
  const version = versionOf(mod, entry.version)
  const { card, params = [] } = sourceIn(language, version)
  // An expired right suspends the mod without switching it off: enabled keeps the user's setting,
  // while effectiveEnabled turns false.
  const isExpired = !isInForce(right)
  // Compared by identity, so there is no update only when versionOf returns the very object that
  // stands first in the list.
  const hasUpdate = version !== mod.versions[0]
  return {
    modId: mod.modId,
    ...textsOf(mod),
    avatarUrl: addressOf(mod.avatar ?? '', origin),
    enabled: entry.enabled,
    desiredEnabled: entry.enabled,
    effectiveEnabled: entry.enabled && !isExpired,
    effectiveState: isExpired ? 'suspended_expired' : 'enabled',
    ...(mod.isDelisted && { persistState: 'delisted' }),
    ...(isExpired && { reason: 'entitlement_expired', expiresAt: right?.expiresAt }),
    enabledVersion: version.version,
    params,
    paramsValue: shownValues(language, version, entry.paramsValue),
    hasUpdate,
    canUpdate: hasUpdate && !isExpired,
    canRenew: isExpired && mod.isSold === true,
    unpublishedDraft: false,
    renderSpec: { theme: card?.style, template: card?.template },
  }
}

export function textsOf({ name, description }: Mod): ModTexts {
  // A plain string counts as the Simplified Chinese text and leaves the other languages empty: "X"
  // gives name "X" and nameEn "".
  const [names, descriptions] = [name, description].map((words) =>
    typeof words === 'string' ? { 'zh-Hans': words, en: '', ja: '', ko: '' } : words,
  )
  return {
    name: names!['zh-Hans'],
    nameEn: names!.en,
    nameJa: names!.ja,
    nameKo: names!.ko,
    description: descriptions!['zh-Hans'],
    descriptionEn: descriptions!.en,
    descriptionJa: descriptions!.ja,
    descriptionKo: descriptions!.ko,
  }
}
