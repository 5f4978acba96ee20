import { beforeEach, expect, test } from 'vitest'
import { stoppingTrainProposals } from '../../seeds/mods/stoppingTrain'
import { testClient } from '../../testing/testClient'
import { applyTo, planFor } from './plan'

test('what is proposed of the card and the parameters is merged, too', () => {
  const [proposal] = stoppingTrainProposals()
  const { base } = proposal!
  const card = { ...base.card!, title: 'Night train' }
  const params = [{ id: 'p1', label: 'Stops', type: 'number', default: 3, min: 1, max: 9 } as const]
  const proposed = { ...base, card, params }
  // The author's text equals the base here, so nothing contradicts and the empty list of
  // resolutions is never consulted.
  expect(applyTo({ ...proposal!, proposed }, base, [])).toEqual(proposed)
})

test('a contradiction within the card is settled in its place, and the rest merges', () => {
  const [proposal] = stoppingTrainProposals()
  const { base } = proposal!
  // Rebuilds the card with a single field, so two variants differ just in that field's change and
  // in the title.
  const withField = (change: object, title = base.card!.title) => ({
    ...base,
    card: { ...base.card!, title, fields: [{ ...base.card!.fields[0]!, ...change }] },
  })
  // The quotes matter: inside JSON they would be escaped, while a contradiction must show the bare
  // string, as the check on theirs below expects.
  const proposed = withField({ rule: 'An "odd" hour' })
  // The new title is the author's alone, so it has to survive although the rule beside it is taken
  // from the proposal.
  const mine = withField({ rule: 'An even hour' }, 'Night train')
  const { clean, fields } = planFor({ ...proposal!, proposed }, mine)
  const segmentIndex = fields[0]!.segments.findIndex(({ type }) => type === 'conflict')
  expect(clean).toBe(false)
  expect(fields[0]!.segments[segmentIndex]).toMatchObject({ theirs: 'An "odd" hour' })
  const choice = { fieldIndex: 0, segmentIndex, choice: 'theirs', customText: '' } as const
  expect(applyTo({ ...proposal!, proposed }, mine, [choice])).toEqual(
    withField({ rule: 'An "odd" hour' }, 'Night train'),
  )
})

test('hundreds of texts that both sides have rewritten keep nobody waiting, and merge as they were shown', () => {
  const [proposal] = stoppingTrainProposals()
  const withTexts = (first: number) => {
    // One character per line, 500 lines. The starting points used below lie 4096 apart, so base,
    // proposal and author's text share no line at all.
    const text = Array.from({ length: 500 }, (_, line) => String.fromCharCode(first + line))
    const texts = Array.from({ length: 190 }, (_, at) => [`text ${at}`, text.join('\n')])
    return { ...proposal!.base, card: { ...proposal!.base.card!, ...Object.fromEntries(texts) } }
  }
  const [base, proposed, mine] = [withTexts(0x4e00), withTexts(0x5e00), withTexts(0x6e00)]
  // This counts CPU time in microseconds, so the limit below is four seconds of computing,
  // whatever else the machine is waiting for.
  const before = process.cpuUsage()
  const { segments } = planFor({ ...proposal!, base, proposed }, mine).fields[0]!
  expect(process.cpuUsage(before).user).toBeLessThan(4_000_000)
  // Answers each segment, merged ones included. applyTo looks up the odd positions alone, so the
  // surplus answers do no harm.
  const resolutions = segments.map((_, segmentIndex) => {
    return { fieldIndex: 0, segmentIndex, choice: 'theirs', customText: '' } as const
  })
  expect(applyTo({ ...proposal!, base, proposed }, mine, resolutions)).toEqual(proposed)
})

let client: ReturnType<typeof testClient>
// Three tests below use stopping-train-platform as a pending proposal and two of them settle it,
// so no test may see what another has stored.
beforeEach(() => {
  client = testClient()
})

const call = async (path: string, body: object) =>
  (await client.post(`/ai/mod/contribution/${path}`, body)).status
/**
 * The outer data is the response body, the inner one the payload within it.
 */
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
  // An unanswered contradiction is refused before anything is stored, so the proposal stays
  // pending and the next attempt can succeed.
  expect(await call('apply', { contributionId, resolutions: [] })).toBe(400)

  const customText = 'Name the station and its smell.'
  const resolutions = [{ fieldIndex: 0, segmentIndex, choice: 'custom', customText }]
  expect(await call('apply', { contributionId, resolutions })).toBe(200)
  // The first call has settled the proposal, so repeating it is a status conflict, not a second
  // merge.
  expect(await call('apply', { contributionId, resolutions })).toBe(409)
  const mod = await read('/ai/mod/detail?modId=stopping-train')
  expect(mod).toMatchObject({ version: '1.0.2', lastPublishedVersion: '1.0.2' })
  // The contradiction stood on the second line of the prompt, and the custom text takes exactly
  // that line.
  expect(JSON.parse(mod.sourceJson).industryFields.mainPrompt.split('\n')[1]).toBe(customText)
})

test('proposals to a mod that its author has unpublished are settled, and it stays unpublished', async () => {
  await client.signIn('member@example.com')
  await client.post('/ai/mod/unpublish', { modId: 'stopping-train' })
  expect(await call('reject', { contributionId: 'stopping-train-platform' })).toBe(200)
  // This proposal merges without a contradiction, so it needs no resolutions.
  const fitting = { contributionId: 'stopping-train-dawn', resolutions: [] }
  expect(await call('apply', fitting)).toBe(200)
  const mod = await read('/ai/mod/detail?modId=stopping-train')
  // The merged version is saved as 1.0.2, but an unpublished mod isn't released by it, so the last
  // published one remains 1.0.1.
  expect(mod).toMatchObject({ status: 4, version: '1.0.2', lastPublishedVersion: '1.0.1' })
})

test('rules that are too long once they are merged are refused with their limit', async () => {
  await client.signIn('member@example.com')
  const contributionId = 'stopping-train-platform'
  const plan = await read(`/ai/mod/contribution/merge-plan?contributionId=${contributionId}`)
  const segmentIndex = plan.fields[0].segments.findIndex(
    ({ type }: { type: string }) => type === 'conflict',
  )
  // The custom text alone has as many characters as the limit named in the error, so the lines
  // kept around it push the prompt over.
  const resolutions = [
    { fieldIndex: 0, segmentIndex, choice: 'custom', customText: 'x'.repeat(12_000) },
  ]
  const { status, data } = await client.post('/ai/mod/contribution/apply', {
    contributionId,
    resolutions,
  })
  expect(status).toBe(400)
  expect(data).toMatchObject({ errorCode: 'mod_rules_too_long' })
  expect(data.error).toContain('12,000')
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
  // The note comes back trimmed, and 0 is the code for pending.
  expect((await read('/ai/mod/contribution/mine')).items).toMatchObject([{ note: 'ok', status: 0 }])

  await client.signIn('other@example.com')
  expect((await client.get('/ai/mod/contribution/inbox?modId=stopping-train')).status).toBe(404)
  // All three paths get the same body; apply is the one that reads resolutions, and needs them to
  // get as far as the ownership check.
  for (const path of ['withdraw', 'reject', 'apply'])
    expect(await call(path, { contributionId, resolutions: [] })).toBe(404)
  expect(await call('comment', { contributionId, text: 'Hi' })).toBe(404)
})
