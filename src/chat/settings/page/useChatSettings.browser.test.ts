/*
 * Runs the settings form inside a mounted page, with the HTTP calls replaced, and checks what is
 * shown, sent and restored. `open` mounts the page and waits for it to load; the cases then change
 * the form directly or through the page event bus, as other pages would. Unmounting stands for
 * leaving or reloading, so what is left unsaved must come back as a draft.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, shallowReactive } from 'vue'
import { useSession } from '@/account'
import { http } from '@/api/http'
import { loadTexts, setLocale } from '@/i18n'
import { pageEventBus } from '@/platform/events'
import { pageKey } from '@/platform/pages/hooks'
import { answerDialog, shownDialog } from '@/ui/dialogs/dialog'
import { useChatSettings } from './useChatSettings'

const answer = (data: object, statusCode = 200) => ({ statusCode, data, header: {} }) as never
const get = vi.spyOn(http, 'get')
const post = vi.spyOn(http, 'post')

const own = [{ roleType: 'ai' as const, content: 'Hello' }]
/**
 * The examples, voice and speed here differ from empty defaults, so a case can tell that the
 * role's own were used.
 */
const role = { roleId: 'mei', talkExample: own, roleSpeech: 'preset-iris', speechSpeed: 1.2 }

let screen: Awaited<ReturnType<typeof render>>
/**
 * The status applies only to the user's record, so a 404 there leaves the role itself loadable. A
 * failed load also ends the wait, as it only looks for the end of "loading".
 */
async function open(record: object, status = 200) {
  get.mockImplementation((url: string) =>
    Promise.resolve(
      url.includes('getUserDefine')
        ? answer(record, status)
        : answer(url.includes('detail') ? role : []),
    ),
  )
  let settings!: ReturnType<typeof useChatSettings>
  const Page = defineComponent(() => {
    settings = useChatSettings('mei')
    return () => null
  })
  screen = await render(Page, {
    global: { provide: { [pageKey as symbol]: shallowReactive({ visible: true }) } },
  })
  await expect.poll(() => settings.state).not.toBe('loading')
  return settings
}

/**
 * The offer to restore a draft appears some time after the page has opened, so it has to be
 * awaited before it is confirmed.
 */
async function restore() {
  await expect.poll(shownDialog).toBeDefined()
  answerDialog('confirmed')
}

// A fresh store keeps a role handed over in one case from reaching the next.
beforeEach(async () => {
  post.mockReset().mockResolvedValue(answer({}))
  setActivePinia(createPinia())
  await setLocale('en')
  await loadTexts(['userDefine', 'chatSettings'])
})

// The role arrives either through the session or by the detail request, and the form must be the
// same. A missing record is a normal start, not a failure. Importing an empty list is a choice,
// which the reset then replaces by the role's examples.
test.each([true, false])(
  'whatever was never chosen is the role’s own (handed over: %s)',
  async (isHanded) => {
    if (isHanded) useSession().setTempParam(role)
    const { form } = await open({ error: 'record not found' }, 404)
    // The next page takes the place of what was handed over.
    useSession().setTempParam({ title: 'A template' })
    expect(form).toMatchObject({ talkExample: own, roleSpeech: 'preset-iris', speechSpeed: 1.2 })
    pageEventBus.emit('importTemplate', [])
    expect(form.talkExample).toEqual([])
    pageEventBus.emit('restSetting')
    await expect.poll(() => form.talkExample).toEqual(own)
  },
)

// The event stands for another page that has already saved its fields. They must not be sent again
// from here, so only the name goes out, and a second save without changes sends nothing.
test('only what was changed here is saved', async () => {
  const settings = await open({ userName: 'Ann', autoCompactEnabled: true, selectModel: 'a' })
  settings.form.userName = 'Captain'
  const fields = { autoCompactEnabled: false, selectModel: 'b' }
  pageEventBus.emit('userDefineSaved', { roleId: 'mei', fields })
  await settings.save()
  expect(post.mock.lastCall?.[1]?.data).toEqual({ roleId: 'mei', userName: 'Captain' })
  post.mockClear()
  await settings.save()
  expect(post).not.toHaveBeenCalled()
})

// The record holds its examples as text, and "[]" is a choice of none, so the role's don't fill
// in. The speed is absent from the record and does come from the role.
test('a voice is chosen, and given back to the role with its examples', async () => {
  const settings = await open({ roleSpeech: 'old', talkExample: '[]' })
  expect(settings.form).toMatchObject({ roleSpeech: 'old', speechSpeed: 1.2, talkExample: [] })
  pageEventBus.emit('roleAudio', { value: '7', text: 'Wren' })
  await settings.save()
  expect(post.mock.lastCall?.[1]?.data).toEqual({ roleId: 'mei', roleSpeech: '7' })

  pageEventBus.emit('roleAudio', { value: 'preset-iris' })
  pageEventBus.emit('restSetting')
  await expect.poll(() => settings.form.talkExample).toEqual(own)
  await settings.save()
  // Values equal to the role's own are sent as empty ones, so the record stops overriding the
  // role.
  const role = { roleId: 'mei', roleSpeech: '', talkExample: null }
  expect(post.mock.lastCall?.[1]?.data).toEqual(role)
})

// An empty voice in the record would mean the role's own, so silence is sent as "none" and read
// back as an empty choice. The room is told the same value. After the save no draft is left, so
// opening again asks nothing.
test('who wants no voice hears none, here and in the room', async () => {
  const settings = await open({})
  const told = vi.fn()
  pageEventBus.on('userDefineSaved', told)
  pageEventBus.emit('roleAudio', { value: '', text: 'No voice' })
  await settings.save()
  const sent = { roleSpeech: 'none' }
  expect(post.mock.lastCall?.[1]?.data).toEqual({ roleId: 'mei', ...sent })
  expect(told).toHaveBeenCalledWith({ roleId: 'mei', fields: sent })
  pageEventBus.off('userDefineSaved', told)
  await screen.unmount()
  expect((await open(sent)).form.roleSpeech).toBe('')
  expect(shownDialog()).toBeUndefined()
})

// The event is sent before the page exists, and the page must still receive it and prefer it to
// the record's empty list.
test('examples that were chosen before a reload built this page anew are there', async () => {
  const turns = [{ roleType: 'ai' as const, content: 'Ahoy' }]
  pageEventBus.emit('importTemplate', turns)
  const { form } = await open({ talkExample: '[]' })
  expect(form.talkExample).toEqual(turns)
})

// Two reloads in a row: the first brings back everything that was left unsaved. Before the second,
// newer examples and a newer voice arrive, and confirming the older draft must not overwrite them,
// not even where the newer voice is empty.
test.each([
  { value: '7', text: 'Wren' },
  { value: '', text: 'No voice' },
])('what was chosen comes back after a reload, unless $text was chosen since', async (voice) => {
  const { form } = await open({})
  const chosen = { userSex: 'women', limitLevel: 'high', sandboxLevel: 'deep' } as const
  Object.assign(form, chosen)
  pageEventBus.emit('importTemplate', [{ roleType: 'ai', content: 'First' }])
  pageEventBus.emit('roleAudio', { value: 'lark', text: 'Lark' })
  await screen.unmount()

  const restored = await open({})
  await restore()
  const before = { ...chosen, roleSpeech: 'lark', roleSpeechDesc: 'Lark' }
  await expect.poll(() => restored.form).toMatchObject(before)
  await screen.unmount()

  const talkExample = [{ roleType: 'ai' as const, content: 'Second' }]
  pageEventBus.emit('importTemplate', talkExample)
  pageEventBus.emit('roleAudio', voice)
  const settings = await open({})
  await restore()
  const newest = { talkExample, roleSpeech: voice.value, roleSpeechDesc: voice.text }
  await expect.poll(() => settings.form).toMatchObject({ ...chosen, ...newest })
  // Saving ends the draft, so the next case doesn't begin with it.
  await settings.save()
})
