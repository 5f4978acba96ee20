/*
 * Mounts the sheet in a real browser with `fetch` replaced by a queue of prepared answers, and
 * plays whole dialogues with it: a preview, a tap to confirm, and what follows when the service
 * refuses. `open` returns the rendered screen together with `sent`, the parsed bodies of the
 * requests so far, so a test can check both what is shown and what was asked.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { reactive } from 'vue'
import { loadTexts, setLocale } from '@/i18n'
import { pageKey } from '@/platform/pages/hooks'
import type { ModAsset } from '../../client/assets'
import UpdateAllSheet from './UpdateAllSheet.vue'

beforeAll(async () => {
  vi.spyOn(console, 'warn').mockReturnValue()
  await setLocale('en')
  await loadTexts(['mods', 'modMarket', 'modAssets'])
})
afterEach(() => void vi.unstubAllGlobals())

const asset = { modId: 'glass', name: 'Weather Glass' } as ModAsset

/** The service answers each call with the next of these. */
async function open(...answers: [status: number, body: object][]) {
  const sent: unknown[] = []
  vi.stubGlobal('fetch', (_: string, { body }: { body: string }) => {
    sent.push(JSON.parse(body))
    // Answers go out strictly in order, whatever the request was. One call more than was queued
    // finds `undefined` here and throws.
    const [status, data] = answers.shift()!
    return Promise.resolve(Response.json(data, { status }))
  })
  const provide = { [pageKey as symbol]: reactive({ visible: true }) }
  const screen = await render(UpdateAllSheet, { props: { asset }, global: { provide } })
  return Object.assign(screen, { sent })
}
const preview = (targetVersion: string): [number, object] => [
  200,
  { data: { targetVersion, affectedRoleCount: 1, previewToken: `token ${targetVersion}` } },
]

test('what has changed since the preview is shown, and applied only after another tap', async () => {
  const result = { data: { roleResults: [{ roleName: 'Mei' }] } }
  const screen = await open(preview('2.0'), [409, {}], preview('3.0'), [200, result])
  await expect.element(screen.getByText('2.0')).toBeVisible()
  await screen.getByRole('button', { name: 'Confirm update' }).click()
  await expect.element(screen.getByText('3.0')).toBeVisible()
  // Three requests by now: the preview of 2.0, the confirmation refused with 409, and the preview
  // of 3.0. A fourth would mean that 3.0 was applied without a tap.
  expect(screen.sent).toHaveLength(3)
  await screen.getByRole('button', { name: 'Confirm update' }).click()
  await expect.element(screen.getByText('Mei: updated')).toBeVisible()
  expect(screen.sent.at(-1)).toMatchObject({ previewToken: 'token 3.0', confirm: true })
})

test('too many characters are updated one by one', async () => {
  // The queue is empty after the 422, so the second tap is expected to hand over by an event.
  const screen = await open(preview('2.0'), [422, { errorCode: 'mod_update_scope_too_large' }])
  await screen.getByRole('button', { name: 'Confirm update' }).click()
  await screen.getByRole('button', { name: 'Update roles one at a time' }).click()
  expect(screen.emitted('oneByOne')).toHaveLength(1)
})
