/*
 * Mounts the preview page in a browser and checks what a tool can read back from it. Each test
 * goes through `open`, which supplies the query and returns the screen with the page's `main`
 * element. Cards come from tab storage, from the query itself or from a mocked `fetch`. The
 * outcome is read from the drawn text, from the status on `main` and from a global object that
 * holds the report.
 */
import { createPinia } from 'pinia'
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { reactive } from 'vue'
import { setLocale } from '@/i18n'
import { pageKey } from '@/platform/pages/hooks'
import { tabStorage } from '@/platform/storage'
import '@/ui/tokens.css'
import CardPreviewPage from './CardPreviewPage.vue'
import { getInlinePreviewPayloadStorageKey } from './previewSession'

/**
 * The query reaches the component through the object provided under `pageKey`. A new Pinia for
 * each call keeps store state from passing between tests.
 */
async function open(query: Record<string, string>) {
  await setLocale('en')
  const page = reactive({ visible: true, query, element: document.body })
  const screen = await render(CardPreviewPage, {
    global: { plugins: [createPinia()], provide: { [pageKey as symbol]: page } },
  })
  const root = screen.container.querySelector<HTMLElement>('main')!
  return { screen, root }
}

/**
 * A function, not a value, so that `expect.poll` can read the global anew on each try.
 */
const published = () => globalThis.__VELMORA_MCP_PREVIEW__

// The last state tag holds no JSON, so the one before it counts and Harbour is shown, not Old. Two
// choices miss the minimum of 3, and the gap of 4.16 lies under the limit of 8, which gives the
// very warning that the expectations forbid.
test('a tool reads how a card was drawn', async () => {
  const seal = { tag: 'seal', template: '<card><text>Wax</text></card>' }
  tabStorage.set(getInlinePreviewPayloadStorageKey('tight'), {
    xml:
      '<choices cols="2" gap="xs"><choice>In</choice><choice>Out</choice></choices>' +
      '<seal/>'.repeat(40) +
      '<state>{"scene":{"location":"Old"}}</state>' +
      '<state>{"scene":{"location":"Harbour"}}</state><state>broken</state>',
    themeCss: 'choice { color: red }',
    tagConfig: { xmlv3: { components: [seal] } },
    expectedDiagnostics: {
      mobile: { choiceCount: { min: 3 }, warnings: { notIncludes: 'choice_group_gap_too_small' } },
    },
  })
  const { screen, root } = await open({ payloadKey: 'tight' })
  // The read of `published()` below does not retry, so this wait must come first.
  await expect.poll(() => root.dataset.renderStatus).toBe('ready')
  await expect.element(screen.getByText('Harbour')).toBeVisible()
  expect(published()).toMatchObject({
    ready: true,
    mode: 'xmlv3',
    viewport: 'mobile',
    renderId: 'inline:tight',
    report: {
      surfaceDiagnostics: {
        choiceCount: 2,
        choiceGroupCount: 1,
        customComponentCount: 40,
        themeStyleHookCount: 1,
        choiceLayoutMinColumnGap: expect.closeTo(4.16),
        actionLayoutMaxColumns: 2,
        warnings: ['choice_group_gap_too_small'],
      },
    },
    diagnosticsValidation: {
      pass: false,
      checked: 2,
      failures: [
        'choiceCount: expected >= 3, got 2',
        'warnings: unexpectedly includes "choice_group_gap_too_small"',
      ],
    },
  })
})

test('a role has its own components without any style', async () => {
  const seal = { tag: 'seal', template: '<card><text>Wax</text></card>' }
  const tagConfigJson = JSON.stringify({ xmlv3: { components: [seal] } })
  const { screen } = await open({ xml: '<seal/>', tagConfigJson })
  await expect.element(screen.getByText('Wax')).toBeVisible()
})

// The answer has no `theme`; `fetchPreviewSession` puts an empty object in its place.
test('a greeting needs no theme to be measured', async () => {
  const session = { renderId: '8', mode: 'xmlv3', role: { roleWelcome: '<choice>In</choice>' } }
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(session))
  const { root } = await open({ renderId: '8', sig: 'a' })
  await expect.poll(() => root.dataset.renderStatus).toBe('ready')
  expect(published()).toMatchObject({ report: { surfaceDiagnostics: { choiceCount: 1 } } })
})

// Both answers have status 200 but lack `role.roleWelcome`. The plus in the signature must go out
// as %2B, since a bare one in a query is commonly read as a space.
test.each(['<html>', { renderId: '7' }])('a tool reads why %j was not drawn', async (answer) => {
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(answer))
  const { screen, root } = await open({ renderId: '7', sig: 'a+b' })
  await expect.element(screen.getByText('preview_payload_failed')).toBeVisible()
  expect(root.dataset.renderStatus).toBe('error')
  await expect.poll(published).toMatchObject({ ready: true, renderId: undefined, mode: 'plain' })
  expect(fetch).toHaveBeenCalledWith('/api/mcp/card-writer/preview/7?sig=a%2Bb', expect.anything())
})
