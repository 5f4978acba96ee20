import { beforeEach, expect, test } from 'vitest'
import { stoppingTrainProposals } from '../../seeds/mods/stoppingTrain'
import { testClient } from '../../testing/testClient'
import { mergeTexts } from './merge'
import { applyTo } from './plan'

const text = (...lines: string[]) => lines.join('\n')

test.each([
  ['a change of one side', ['a', 'b', 'c'], ['a', 'b', 'c'], ['a', 'B', 'c'], ['a B c']],
  [
    'changes at two places',
    ['a', 'b', 'c', 'd'],
    ['A', 'b', 'c', 'd'],
    ['a', 'b', 'c', 'D'],
    ['A b c D'],
  ],
  ['the same change', ['a', 'b'], ['a', 'x'], ['a', 'x'], ['a x']],
  ['a contradiction', ['a', 'b', 'c'], ['a', 'M', 'c'], ['a', 'T', 'c'], ['a', 'M | T', 'c']],
  ['lines that only one side still has', ['a', 'b'], ['a'], ['a', 'b', 'c'], ['a', ' | b c']],
  ['new lines at the same place', ['a'], ['a', 'm'], ['a', 't'], ['a', 'm | t']],
  ['a text that began empty', [], ['m'], [], ['m']],
])('merges %s', (_, base, mine, theirs, expected) => {
  const merged = mergeTexts(text(...base), text(...mine), text(...theirs))
  const shown = merged.map((part) =>
    'lines' in part ? part.lines.join(' ') : `${part.mine.join(' ')} | ${part.theirs.join(' ')}`,
  )
  expect(shown).toEqual(expected)
})

test('what is proposed of the card and the parameters is merged, too', () => {
  const [proposal] = stoppingTrainProposals()
  const { base } = proposal!
  const card = { ...base.card!, title: 'Night train' }
  const params = [{ id: 'p1', label: 'Stops', type: 'number', default: 3, min: 1, max: 9 } as const]
  const proposed = { ...base, card, params }
  expect(applyTo({ ...proposal!, proposed }, base, [])).toEqual(proposed)
})

let client: ReturnType<typeof testClient>
beforeEach(() => {
  client = testClient()
})

const call = async (path: string, body: object) =>
  (await client.post(`/ai/mod/contribution/${path}`, body)).status
const read = async (path: string) => (await client.get(path)).data.data

test('a proposal is merged by hand, and the contributor is offered the new version', async () => {
  await client.signIn('member@example.com')
  const { items } = await read('/ai/mod/contribution/inbox?modId=stopping-train')
  expect(items).toHaveLength(2)
  const contributionId = 'stopping-train-platform'
  const plan = await read(`/ai/mod/contribution/merge-plan?contributionId=${contributionId}`)
  const [{ segments }] = plan.fields
  const segmentIndex = segments.findIndex(({ type }: { type: string }) => type === 'conflict')
  expect(plan.clean).toBe(false)
  expect(await call('apply', { contributionId, resolutions: [] })).toBe(400)

  const customText = 'Name the station and its smell.'
  const resolutions = [{ fieldIndex: 0, segmentIndex, choice: 'custom', customText }]
  expect(await call('apply', { contributionId, resolutions })).toBe(200)
  expect(await call('apply', { contributionId, resolutions })).toBe(409)
  const mod = await read('/ai/mod/detail?modId=stopping-train')
  expect(mod).toMatchObject({ version: '1.0.2', lastPublishedVersion: '1.0.2' })
  expect(JSON.parse(mod.sourceJson).industryFields.mainPrompt.split('\n')[1]).toBe(customText)
})

test('only the sides of a proposal see and change it', async () => {
  const proposed = { industryFields: { mainPrompt: 'Better.' } }
  const sent = {
    modId: 'stopping-train',
    proposedSourceJson: JSON.stringify(proposed),
    note: ' ok ',
  }
  await client.signIn('one@example.com')
  const { data } = await client.post('/ai/mod/contribution/submit', sent)
  const { contributionId } = data.data
  expect((await read('/ai/mod/contribution/mine')).items).toMatchObject([{ note: 'ok', status: 0 }])

  await client.signIn('other@example.com')
  expect((await client.get('/ai/mod/contribution/inbox?modId=stopping-train')).status).toBe(404)
  for (const path of ['withdraw', 'reject', 'apply'])
    expect(await call(path, { contributionId, resolutions: [] })).toBe(404)
  expect(await call('comment', { contributionId, text: 'Hi' })).toBe(404)
})
