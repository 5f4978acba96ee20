/*
 * Keeps a greeting together with the role and theme around it for an hour, and shows it to whoever
 * brings its id and signature. One endpoint stores the preview and hands out both values; the
 * other needs them to read it back. No account is asked for in either.
 */
import { randomBytes, randomUUID } from 'node:crypto'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { optional, text } from '../frame/fields'
import type { Text } from '../frame/language'
import { requireAnyRole } from '../roles/access'
import { wordsIn } from '../frame/words'
import { defineKind } from '../store/kind'

declare module '@/api/answers' {
  interface Answers {
    'GET /mcp/card-writer/preview/:renderId': object
  }
}

/** A greeting that a card-writing tool wants to see as a chat would draw it. */
interface Preview {
  renderId: string
  /** Whoever has it may look. */
  sig: string
  expiresAt: string
  /**
   * Typed only as far as the owner below needs it. Whatever else the session holds is passed on to
   * the viewer as stored.
   */
  session: { role: { roleId: string } }
}

const previews = defineKind<Preview>({
  name: 'cardPreview',
  id: (preview) => preview.renderId,
  owner: { kind: 'role', id: ({ session }) => session.role.roleId },
})
/**
 * In milliseconds, which makes one hour.
 */
const lifetime = 3600_000

const noPreview: Text = {
  en: 'This preview is not available.',
  'zh-Hans': '该预览不可用。',
  'zh-Hant': '該預覽無法使用。',
  ja: 'このプレビューは利用できません。',
  ko: '이 미리보기는 볼 수 없어요.',
}

export const cardPreview = endpoint(
  'GET',
  '/mcp/card-writer/preview/:renderId',
  { open: true, fields: { renderId: text, sig: optional(text) } },
  ({ fields: { renderId, sig }, store }) => {
    // The order sets the answer: an unknown id gives 404, a wrong signature 403, and only a holder
    // of the right one learns by 410 that the preview has expired.
    const preview = store.get(previews, renderId) ?? fail(404, noPreview)
    // The field is optional, so a missing signature arrives here as undefined, equals no stored
    // one and gets 403 too.
    if (preview.sig !== sig) fail(403, noPreview)
    if (Date.parse(preview.expiresAt) < Date.now()) fail(410, noPreview)
    // The answer is put together by hand and leaves out the signature.
    return { renderId, ...preview.session, expiresAt: preview.expiresAt }
  },
)

/** Stands in for the tool. */
export const createCardPreview = endpoint(
  'POST',
  '/dev/cardPreview',
  { open: true, fields: { roleId: text, markup: text } },
  ({ fields: { roleId, markup }, ...call }) => {
    const role = requireAnyRole(call.store, roleId)
    // A role without a theme gets empty css and no tagConfig.
    const { css = '', tagConfig } = role.theme ?? {}
    // The words are resolved now, in the language of this call, so the preview keeps them even if
    // the role changes or somebody reads it in another language. The greeting is the given markup,
    // not the role's own.
    const { renderId, sig } = call.store.put(previews, {
      renderId: randomUUID(),
      sig: randomBytes(16).toString('base64url'),
      expiresAt: new Date(Date.now() + lifetime).toISOString(),
      session: {
        mode: 'xmlv3',
        viewports: ['mobile', 'desktop'],
        role: {
          roleId,
          roleName: wordsIn(call.language, role.roleName),
          roleDesc: wordsIn(call.language, role.roleDesc),
          roleDetailDesc: wordsIn(call.language, role.roleDetailDesc),
          roleWelcome: markup,
          roleWelcomeMode: 'xmlv3',
          roleVisibility: role.roleVisibility,
          language: call.language,
        },
        theme: { css, mode: 'xmlv3', tagConfig },
      },
    })
    return { renderId, sig }
  },
)
