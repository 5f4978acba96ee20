/*
 * Lets a journey look at the app while a model's answer is only half written. A local server plays
 * the model, and the settings fixture carries its address. A test calls hold before it asks,
 * checks what the page shows while the stream stands still, and then calls goOn for the rest.
 * Server and list of answers are shared by the tests that one worker runs, so counts go on from
 * test to test.
 */
import { createServer, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { answerTo } from '../service/testing/models/answers'
import { signIn } from './signIn'
import { expect, test as base } from './velmora'
import { acceptRules, orderCard, shown, works } from './wizard'

/** A model's server that stops in the middle of an answer until the journey lets it go on. */
async function openSlowModel() {
  // The next question to arrive takes what is held. Until one has stopped, goOn does nothing, and
  // a call made too early isn't remembered.
  let held: [first: string, rest: string] | undefined
  let goOn = () => {}
  const answers: ServerResponse[] = []
  const server = createServer(async (request, response) => {
    if (request.method === 'GET') return void response.end('{"data": [{"id": "m"}]}')
    let body = ''
    for await (const piece of request) body += piece
    answers.push(response)
    const send = (delta: object, finish_reason: string | null = null) =>
      response.write(`data: ${JSON.stringify({ choices: [{ delta, finish_reason }] })}\n\n`)
    // Behind a thought, text is known to be none.
    send({ reasoning_content: 'Hm.' })
    if (held) {
      const [first, rest] = held
      // Cleared before the wait, so that another question arriving meanwhile gets an ordinary
      // answer.
      held = undefined
      send({ content: first })
      // Hands the promise's own resolver to goOn. The response stays open here until a test calls
      // it.
      await new Promise<void>((settle) => (goOn = settle))
      send({ content: rest })
    } else send({ content: answerTo({ ...JSON.parse(body), tokens: 0 }) })
    send({}, 'stop')
    response.end()
  })
  // Port 0 lets the system pick a free one, so workers don't collide. The number is known only
  // once the server listens.
  await new Promise<void>((done) => server.listen(0, done))
  const { port } = server.address() as AddressInfo
  return {
    settings: { MODEL_URL: `http://127.0.0.1:${port}`, MODEL_NAME: 'm' },
    /** One for each question. */
    answers,
    /** The next answer stops between these. */
    hold: (first: string, rest: string) => void (held = [first, rest]),
    // Looks the variable up at each call. Handing out goOn itself would give the empty function
    // from the start.
    goOn: () => goOn(),
    close() {
      // An answer that was never let go on would otherwise keep its connection, and with it the
      // server, open.
      server.closeAllConnections()
      server.close()
    },
  }
}

type SlowModel = Awaited<ReturnType<typeof openSlowModel>>

const test = base.extend<object, { model: SlowModel; settings: Record<string, string> }>({
  model: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, use) => {
      const model = await openSlowModel()
      await use(model)
      model.close()
    },
    { scope: 'worker' },
  ],
  settings: [({ model }, use) => use(model.settings), { scope: 'worker' }],
})

const send = { name: 'Send' }

test('a story is read while a slow model writes on, and shows that it does', async ({
  page,
  model,
}) => {
  await signIn(page, 'reader@example.com')
  await page.goto('/pages/story/player?premiseId=tide-museum')
  await expect(page.getByText('There’s a name on the lid.')).toBeVisible()
  // The held part begins with the dividing line, so the prose is complete at the stop while the
  // suggestions are still to come.
  const outcome = '\n===\n{"suggestions": [{"text": "Open the box", "kind": "do"}]}'
  model.hold('The corridor smells of rain.', outcome)
  await page.getByPlaceholder('Type what you want').fill('I read it aloud.')
  await page.getByRole('button', send).click()
  const told = page.locator('.narration', { hasText: 'The corridor smells of rain.' })
  const goesOn = page.locator('.thinking')
  await expect(told).toBeVisible()
  await expect(goesOn).toBeVisible()

  await page.reload()
  await expect(page.getByText('There’s a name on the lid.')).toBeVisible()
  await expect(told).toBeVisible()
  await expect(goesOn).toBeVisible()
  model.goOn()
  await expect(page.getByRole('button', { name: 'Open the box' })).toBeVisible()
  await expect(goesOn).toBeHidden()
  // The reload must not have asked again. As answers is never emptied, this exact count needs the
  // test to be the first in its worker that asks the model.
  expect(model.answers).toHaveLength(1)
})

test('a reply in cards shows that its state is being written', async ({ page, model }) => {
  await signIn(page, 'player@example.com')
  await page.goto('/pages/chat/chat?roleId=dungeon-master')
  // The cut lies inside the state: the scene is closed, but {"scene": { becomes valid JSON only
  // with the second part.
  model.hold(
    '<scene><n>The door hums.</n></scene><state>{"scene": {',
    '"location": "Third door"}}</state>',
  )
  await page.getByPlaceholder('Type a message...').fill('I knock.')
  await page.getByRole('button', send).click()
  await expect(page.getByText('The door hums.')).toBeVisible()
  const goesOn = page.locator('.still-writing span')
  await expect(goesOn).toBeVisible()
  model.goOn()
  await expect(page.getByText('Third door')).toBeVisible()
  await expect(goesOn).toBeHidden()
})

test('an author who leaves while a character is invented ends the question', async ({
  page,
  model,
}) => {
  await signIn(page, 'author@example.com')
  await page.goto('/pages/create/main')
  await shown(page).getByRole('button', { name: 'New Character' }).click()
  await shown(page).getByRole('button', { name: 'Start Creation' }).click()
  await acceptRules(page)
  model.hold('{"roleName": "Odi', 'le"}')
  // Earlier tests may have left answers behind, so the question is recognised by the count growing
  // by one.
  const asked = model.answers.length
  await shown(page).getByRole('button', { name: 'AI Generate' }).click()
  await expect.poll(() => model.answers.length).toBe(asked + 1)
  await page.goBack()
  // Nobody calls goOn here, so the server doesn't end this response itself. It closes because the
  // asking side has let go.
  await expect.poll(() => model.answers.at(-1)!.closed).toBe(true)
})

test('a card that is done before its author is back stands in the Create tab', async ({ page }) => {
  await orderCard(page, 'quick@example.com')
  await expect(works(page)).toHaveCount(1)
})
