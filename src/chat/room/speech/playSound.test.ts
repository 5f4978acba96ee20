import { createPinia, setActivePinia } from 'pinia'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { effectScope, nextTick, reactive } from 'vue'
import { useSession } from '@/account'
import { pageEventBus } from '@/platform/events'
import { http } from '@/api/http'
import type { SoundEvents } from '@/platform/audio'
import { shownToast } from '@/ui/dialogs/toast'
import type { ChatMessage } from '../../session'
import { startConversation } from '../conversation'
import type { ChatRoom } from '../room'
import { playSound, speechOf } from './playSound'
import { useAutoSpeech } from './useAutoSpeech'

const sounds: (SoundEvents & { url: string })[] = []
vi.mock('@/platform/audio', () => ({
  playSound(url: string, events: SoundEvents) {
    sounds.push({ ...events, url })
    return events.ended
  },
}))
const post = vi.spyOn(http, 'post')

const reply = (id: string) => ({ id, type: 0, content: `Hello ${id}` })
const state = (row: ChatMessage) => speechOf(row) ?? 'silent'

function roomOf(...ids: string[]) {
  const role = { roleSpeech: 'preset-a' }
  const room = reactive({ roleId: 'r', settings: {}, role }) as ChatRoom
  room.timeline = ids.map(reply) as ChatMessage[]
  return { room, play: (index: number) => playSound(room, room.timeline[index]!) }
}

beforeEach(() => {
  setActivePinia(createPinia())
  sounds.length = 0
  post.mockReset().mockImplementation((_, options) => {
    const { text } = options!.data as { text: string }
    return Promise.resolve({ statusCode: 200, data: { url: `/${text}` }, headers: {} } as never)
  })
})

// Speech outlives its room.
afterEach(() => useSession().logout())

test('a reply is synthesised once, and a tap on it stops it', async () => {
  const { room, play } = roomOf('a')
  await play(0)
  expect(post.mock.lastCall![1]!.data).toEqual({
    text: 'Hello a',
    speechSpeed: 1,
    voiceId: 'preset-a',
  })
  expect(state(room.timeline[0]!)).toBe('loading')
  sounds[0]!.playing()
  expect(state(room.timeline[0]!)).toBe('playing')
  await play(0)
  expect(state(room.timeline[0]!)).toBe('silent')
  await play(0)
  expect(sounds.map(({ url }) => url)).toEqual(['/Hello a', '/Hello a'])
  expect(post).toHaveBeenCalledOnce()
})

test('speech stays with its message when older ones come before it, and ends when another begins', async () => {
  const { room, play } = roomOf('a', 'b')
  const first = play(0)
  room.timeline = [reply('older') as ChatMessage, ...room.timeline]
  await first
  sounds[0]!.playing()
  expect(room.timeline.map(state)).toEqual(['silent', 'playing', 'silent'])
  await play(2)
  expect(room.timeline.map(state)).toEqual(['silent', 'silent', 'loading'])
})

test('stopped while it is prepared, it is not heard', async () => {
  const { room, play } = roomOf('a')
  const first = play(0)
  await play(0)
  await first
  expect(sounds).toEqual([])
  expect(state(room.timeline[0]!)).toBe('silent')
})

test('whoever chooses another voice hears in it what was read before', async () => {
  const { room, play } = roomOf('a')
  useAutoSpeech(room)
  await play(0)
  sounds[0]!.ended()
  room.settings.roleSpeech = 'preset-b'
  await nextTick()
  await play(0)
  expect(post.mock.lastCall![1]!.data).toMatchObject({ voiceId: 'preset-b' })
})

test('a sound that the service has dropped is made anew, or else said by what is known of it', async () => {
  const { room, play } = roomOf('a')
  await play(0)
  sounds[0]!.ended()
  await play(0)
  sounds[1]!.gone!(false)
  await vi.waitFor(() => expect(sounds).toHaveLength(3))
  expect(post).toHaveBeenCalledTimes(2)
  sounds[2]!.ended()
  post.mockRejectedValue(new Error('offline'))
  await play(0)
  sounds[3]!.gone!(false)
  await vi.waitFor(() => expect(sounds).toHaveLength(5))
  // The device’s turn comes next.
  sounds[4]!.gone!(false)
  sounds[4]!.playing()
  expect(state(room.timeline[0]!)).toBe('playing')
  expect(sounds).toHaveLength(5)
})

test('leaving the room stops nothing, and whoever comes back can stop it', async () => {
  const { room, play } = roomOf('a')
  const visit = effectScope()
  visit.run(() => useAutoSpeech(room))
  room.timeline = [{ ...reply('a'), id: 17 } as ChatMessage]
  await play(0)
  // The service has told its id meanwhile.
  room.timeline = [{ ...room.timeline[0]!, chatId: 'a' }]
  await nextTick()
  visit.stop()
  const back = roomOf()
  useAutoSpeech(back.room)
  await nextTick()
  back.room.timeline = [reply('a') as ChatMessage]
  await nextTick()
  expect(back.room.timeline.map(state)).toEqual(['loading'])
  await back.play(0)
  expect(back.room.timeline.map(state)).toEqual(['silent'])
})

test('while one role’s greeting is read, the next one’s is silent', async () => {
  const data = { conversationId: 'c', defaultRelay: 'Hello.', url: '/Hello.' }
  vi.spyOn(http, 'get').mockResolvedValue({ statusCode: 200, data: {}, headers: {} } as never)
  post.mockResolvedValue({ statusCode: 200, data, headers: {} } as never)
  const greeted = async () => {
    const { room } = roomOf()
    await startConversation(Object.assign(room, { following: { toEnd() {} } }))
    return room.timeline[0]!
  }
  const [one, next] = [await greeted(), await greeted()]
  await playSound(roomOf().room, one)
  expect([one, next].map(state)).toEqual(['loading', 'silent'])
})

test.each([
  ['is deleted', ({ room }) => void (room.timeline = [])],
  ['is written anew', ({ room }) => void (room.timeline = [{ ...reply('b') } as ChatMessage])],
  [
    'goes with its conversation',
    () => pageEventBus.emit('conversationDeleted', { conversationId: 'c' }),
  ],
  ['is somebody’s who signs out', () => useSession().logout()],
] satisfies [string, (open: ReturnType<typeof roomOf>) => void][])(
  'a reply that %s falls silent',
  async (_, change) => {
    const open = roomOf('a')
    open.room.conversationId = 'c'
    useAutoSpeech(open.room)
    const row = open.room.timeline[0]!
    await open.play(0)
    await nextTick()
    change(open)
    await nextTick()
    expect(state(row)).toBe('silent')
  },
)

test('a failure leaves the reply silent, and is told to whoever tapped', async () => {
  const { room, play } = roomOf('a')
  post.mockRejectedValue(new Error('offline'))
  await playSound(room, room.timeline[0]!, { quietly: true })
  expect(shownToast()).toBeUndefined()
  await play(0)
  expect(state(room.timeline[0]!)).toBe('silent')
  expect(shownToast()).toMatchObject({ text: 'main.error' })
})
