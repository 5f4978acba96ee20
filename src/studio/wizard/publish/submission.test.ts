import { beforeEach, expect, test, vi } from 'vitest'
import { NoAnswerError } from '@/platform/transfer'
import { ModerationTaskError, submitWithPolling } from '@/review'
import { changeDraft, roleDraft, startDraft } from '../../draft'
import { submitRole } from './submission'

vi.mock('@/platform/storage', async (original) => {
  const real = await original<typeof import('@/platform/storage')>()
  return { ...real, storage: real.memoryStorage(), tabStorage: real.memoryStorage() }
})
vi.mock('@/review', async () => ({
  ...(await import('@/review/moderationTask')),
  submitWithPolling: vi.fn(),
}))
const submit = vi.mocked(submitWithPolling)
const sent = () => submit.mock.calls.map(([, options]) => options!.data as Record<string, unknown>)

beforeEach(() => {
  submit.mockReset()
  startDraft({ roleName: 'Iris', roleDesc: 'Grows glass.' })
})

test('a new role takes the id of its verdict at once', async () => {
  submit.mockResolvedValue({ roleId: 7, moderation: 'rejected' })
  await submitRole()
  await submitRole()
  expect(sent().map(({ characterRoleId }) => characterRoleId)).toEqual([undefined, '7'])
})

test('a changed role whose first answer was lost never becomes a second one', async () => {
  submit.mockRejectedValueOnce(new Error('offline'))
  await expect(submitRole()).rejects.toThrow()
  changeDraft({ roleDesc: 'Grows glass flowers.' })
  submit.mockResolvedValue({ roleId: 'iris', moderation: 'published' })
  await submitRole()
  expect(sent()).toMatchObject([
    { roleDesc: 'Grows glass.' },
    { roleDesc: 'Grows glass.' },
    { roleDesc: 'Grows glass flowers.', characterRoleId: 'iris' },
  ])
})

test('a lost answer is asked for again before anything is called a failure', async () => {
  submit.mockRejectedValueOnce(new NoAnswerError('timeout'))
  submit.mockResolvedValueOnce({ roleId: 'iris', moderation: 'published' })
  expect(await submitRole()).toMatchObject({ moderation: 'published' })
  expect(sent()[1]).toEqual(sent()[0])
  submit.mockRejectedValueOnce(new NoAnswerError('abort'))
  await expect(submitRole()).rejects.toMatchObject({ reason: 'abort' })
  expect(submit).toHaveBeenCalledTimes(3)
})

test('what is published already isn’t sent again', async () => {
  submit.mockResolvedValue({ roleId: 'iris', moderation: 'published' })
  await submitRole()
  changeDraft({ roleDesc: 'Grows glass flowers.' })
  await submitRole()
  expect(sent()[1]).toEqual({ characterRoleId: 'iris', roleDesc: 'Grows glass flowers.' })
})

test('a refusal brings its id too', async () => {
  const refusal = new ModerationTaskError('SUBMIT_ERROR', { roleId: 'iris' }, 400)
  submit.mockRejectedValue(refusal)
  await expect(submitRole()).rejects.toBe(refusal)
  expect(roleDraft()).toMatchObject({ characterRoleId: 'iris' })
})

test('an answer that is no verdict is a failure', async () => {
  submit.mockResolvedValue('<h1>Welcome</h1>' as never)
  await expect(submitRole()).rejects.toMatchObject({ code: 'SERVER_RESPONSE_INVALID' })
})

test('a verdict that comes after the next role was begun leaves that one alone', async () => {
  submit.mockImplementation(async () => {
    startDraft({ roleName: 'Basil' })
    return { roleId: 'iris', moderation: 'published' }
  })
  await submitRole()
  expect(roleDraft().characterRoleId).toBeUndefined()
})

test('nothing is sent that the draft lacks, and a role from a template stays private', async () => {
  submit.mockResolvedValue({ moderation: 'skipped' })
  changeDraft({ isDefineByTemplate: true, roleVisibility: 'public' })
  await submitRole()
  expect(sent()[0]).toEqual({
    roleName: 'Iris',
    roleDesc: 'Grows glass.',
    isDefineByTemplate: true,
    roleVisibility: 'private',
    roleVisibilityDesc: expect.any(String),
  })
})
