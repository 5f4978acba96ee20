/*
 * Checks what an author sends, in the editor or in a package, and makes the content and source of
 * a mod from it. `readWritten` reads the fields, puts texts and pictures together and leaves the
 * rules to `readSource`. `before` supplies what has to outlast a save, namely pictures that
 * weren't sent and the ids of parameters.
 */
import { sanitizeMarketplaceTags, type ModCategory } from '@/mods/client/vocabulary'
import type { Account } from '../../frame/account'
import type { Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import {
  line,
  number,
  oneOf,
  optional,
  readFields,
  sizesIn,
  text,
  textUpTo,
} from '../../frame/fields'
import { badFields } from '../../frame/texts'
import type { Words } from '../../frame/words'
import { sourceIn, type Mod, type ModContent } from '../mod'
import { showPicture } from './images'
import { readSource, sourceText } from './source'
import { textsOf } from '../textsOf'

const core = {
  name: textUpTo(128),
  nameEn: optional(textUpTo(128)),
  nameJa: optional(textUpTo(128)),
  nameKo: optional(textUpTo(128)),
  description: text,
  descriptionEn: optional(text),
  descriptionJa: optional(text),
  descriptionKo: optional(text),
  icon: optional(line),
  /** 0 takes the picture away; without a number it stays. */
  avatarImageId: optional(number),
  backgroundImageId: optional(number),
  category: oneOf<ModCategory>(['status_hud', 'gameplay', 'narrative', 'format', 'utility']),
  sourceJson: sourceText,
}

/** What an author sends of a mod, checked. `before` is its last saved state. */
export function readWritten(
  call: Asker<Account>,
  sentCore: Record<string, unknown>,
  settings: Record<string, unknown>,
  before?: Mod,
) {
  const stored = () => before && { ...textsOf(before), sourceJson: before.versions[0].source }
  const sent = readFields(core, sentCore, sizesIn(stored))
  // Refuses a name of spaces alone; other names keep their spaces.
  if (!sent.name.trim()) fail(400, badFields)
  // In the caller's language, because `readSource` finds the earlier id of a parameter by its
  // label and type.
  const params = before && sourceIn(call.language, before.versions[0]).params
  // Unlike a picture, an icon or a translation that isn't sent is not taken from `before` but
  // becomes empty.
  const content: ModContent = {
    name: wordsOf(sent.name, sent.nameEn, sent.nameJa, sent.nameKo),
    description: wordsOf(
      sent.description,
      sent.descriptionEn,
      sent.descriptionJa,
      sent.descriptionKo,
    ),
    category: sent.category,
    icon: sent.icon ?? '',
    ...pictureOf(call, 'avatar', sent.avatarImageId, before),
    ...pictureOf(call, 'background', sent.backgroundImageId, before),
    tags: sanitizeMarketplaceTags(settings.tags),
    isOpen: settings.collaborationMode === 'open',
  }
  return { content, source: readSource(sent.sourceJson, params) }
}

/** The language in which an author writes stands where Chinese does for the service's own mods. */
const wordsOf = (own: string, en = '', ja = '', ko = ''): Words =>
  en || ja || ko ? { 'zh-Hans': own, en, ja, ko } : own

function pictureOf(
  call: Asker<Account>,
  slot: 'avatar' | 'background',
  imageId: number | undefined,
  before?: Mod,
) {
  const idName = `${slot}ImageId` as const
  // Has to ask for `undefined`, since 0 is falsy but has a meaning of its own: it falls through
  // and clears both the address and the id.
  if (imageId === undefined)
    return { [slot]: before?.[slot] ?? '', [idName]: before?.[idName] ?? 0 }
  const url = imageId ? showPicture(call, imageId).url : ''
  // Both are set together, for example `avatar` and `avatarImageId`, so that they keep naming the
  // same picture.
  return { [slot]: url, [idName]: imageId }
}
