/*
 * Renders whole replies in a browser and checks when their pictures are ordered, shown, retried or
 * left out. Markup goes through the real parser and card components, while the mocked http module
 * plays the server: post orders a picture and get reports its state. Results live in a
 * module-level map that is not reset between tests, so each test draws in a conversation of its
 * own.
 */
import { createPinia } from 'pinia'
import { beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, nextTick, reactive } from 'vue'
import { http } from '@/api/http'
import { loadTexts, setLocale } from '@/i18n'
import { pageKey } from '@/platform/pages/hooks'
import { provideChatRoomCallbacks } from '../../callbacks'
import CardReply from '../../CardReply.vue'
import { parseMarkup } from '../../markup/tree'

vi.mock('@/api/http', () => ({ http: { get: vi.fn(), post: vi.fn() } }))

const answer = (data: object) => ({ statusCode: 200, data, header: {} }) as never

beforeEach(async () => {
  vi.clearAllMocks()
  localStorage.clear()
  vi.mocked(http.post).mockResolvedValue(answer({ taskId: 't1' }))
  // The tests find elements by their English wording, so the locale and the card texts must be
  // loaded before rendering.
  await setLocale('en')
  await loadTexts(['cards'])
})

/**
 * Page and chat are reactive and handed back, so that a test can change them after rendering. The
 * wrapper component exists because the chat callbacks must be provided from within a setup
 * function.
 */
async function show(markup: string, conversationId: string, isGreeting = false) {
  const page = reactive({ visible: true })
  const chat = reactive({ conversationId, roleId: 'r1' })
  const Room = defineComponent(() => {
    provideChatRoomCallbacks({ themeV3ChatContext: chat })
    return () => h(CardReply, { ast: parseMarkup(markup), isGreeting })
  })
  const provide = { [pageKey as symbol]: page }
  const screen = await render(Room, { global: { plugins: [createPinia()], provide } })
  return { screen, page, chat }
}

test('two cards of one picture order it once, when the conversation has its id', async () => {
  vi.mocked(http.get).mockResolvedValue(answer({ taskState: 'SUCCESS', resultImgPath: '/a.svg' }))
  // With an empty conversation id the cards show that they are drawing, yet nothing may be
  // ordered.
  const { screen, chat } = await show('<cg seq="1" prompt="Rain"/><cg seq="1" prompt="Rain"/>', '')
  await expect.element(screen.getByText('Drawing…').first()).toBeVisible()
  expect(http.post).not.toHaveBeenCalled()
  // Both cards now share the key "c1::1"; one orders, and the other waits and takes the result.
  chat.conversationId = 'c1'
  await expect.poll(() => screen.getByRole('img', { name: 'Rain' }).length).toBe(2)
  expect(http.post).toHaveBeenCalledTimes(1)
})

test('a failed picture waits for the reader, who may have it drawn again', async () => {
  vi.mocked(http.get).mockResolvedValue(answer({ taskState: 'FAILED' }))
  const { screen, page } = await show('<cg seq="1" prompt="Rain"/>', 'c2')
  await expect.element(screen.getByText('Failed to draw: Rain')).toBeVisible()
  // Leaving the page and coming back must not order again: the failure stays known until the
  // reader asks.
  page.visible = false
  await nextTick()
  page.visible = true
  await nextTick()
  expect(http.post).toHaveBeenCalledTimes(1)

  vi.mocked(http.get).mockResolvedValue(answer({ taskState: 'SUCCESS', resultImgPath: '/a.svg' }))
  await screen.getByRole('button', { name: 'Retry' }).click()
  await expect.element(screen.getByRole('img', { name: 'Rain' })).toBeInTheDocument()
  // The failed task is no longer pending, so the retry places a second order instead of following
  // the old one.
  expect(http.post).toHaveBeenCalledTimes(2)
})

test('a reply brings four pictures, a greeting none but finished ones', async () => {
  vi.mocked(http.get).mockResolvedValue(answer({ taskState: 'SUCCESS', resultImgPath: '/a.svg' }))
  // Without a seq a picture is named by its prompt, so the two "Rain 1" tags are one picture. The
  // first four names are Rain 1 to 4, which gives five figures; Rain 5 and 6 are left out.
  const markup = [1, 1, 2, 3, 4, 5, 6].map((n) => `<cg prompt="Rain ${n}"/>`).join('')
  const reply = await show(markup, 'c3')
  await expect.poll(() => reply.screen.getByRole('img').length).toBe(5)
  expect(reply.screen.container.querySelectorAll('figure')).toHaveLength(5)
  await reply.screen.unmount()

  const finished = '<cg prompt="The pier" url="https://example.com/pier.png"/>'
  const greeting = await show(finished + markup, 'c4', true)
  await expect.element(greeting.screen.getByRole('img', { name: 'The pier' })).toBeInTheDocument()
  // Only the tag with a url is shown. The order count below stays at the four of the reply, so the
  // greeting ordered nothing.
  expect(greeting.screen.container.querySelectorAll('figure')).toHaveLength(1)
  expect(http.post).toHaveBeenCalledTimes(4)
})

test('a picture that belongs to no reply leaves no trace', async () => {
  // A 404 to the order marks the picture as refused, which removes the figure instead of offering
  // a retry.
  vi.mocked(http.post).mockResolvedValue({ statusCode: 404, data: {}, header: {} } as never)
  const { screen } = await show('<cg seq="1" prompt="Typed by the reader"/>', 'c5')
  await expect.poll(() => screen.container.querySelector('figure')).toBeNull()
  expect(http.post).toHaveBeenCalledTimes(1)
})
