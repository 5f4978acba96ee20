// People who browse and chat, in a process of their own: `node bench/crowd.mjs`, told by its parent.
import { setTimeout as pause } from 'node:timers/promises'
import { WebSocket } from 'ws'

const folder = '/ai/character'
const times = []

process.once('message', async ({ url, people, roles, duration }) => {
  const end = Date.now() + duration
  await Promise.all(people.map((headers, index) => live(url, headers, roles, index, end)))
  process.send(times.sort((one, other) => one - other)[times.length >> 1])
  process.disconnect()
})

async function live(url, headers, roles, index, end) {
  const call = async (path, body) => {
    const method = body ? 'POST' : 'GET'
    const sent = { method, headers: { ...headers, 'content-type': 'application/json' } }
    const answer = await fetch(url + path, { ...sent, body: body && JSON.stringify(body) })
    if (!answer.ok) throw new Error(`${path} answered ${answer.status}`)
    return answer.json()
  }
  // They don't all come in the same moment.
  await pause((index % 100) * 20)
  for (let turn = 0; Date.now() < end; turn++) {
    await call(`${folder}/recommend/v2?type=recommend&pageNum=1&pageSize=10`)
    await call(`${folder}/ranking/v2/hot/all`)
    await call(`${folder}/conversation/unified?pageNum=1&pageSize=20`)
    const roleId = roles[(index + turn) % roles.length]
    const { conversationId } = await call(`${folder}/conversation/start`, { roleId })
    times.push(await firstWord(url, headers, conversationId))
    await pause(1000)
  }
}

/** Milliseconds from the new connection to the first piece of the reply, which is then read to its end. */
function firstWord(url, headers, conversationId) {
  const socket = new WebSocket(
    `${url.replace('http', 'ws')}${folder}/conversation/wsChat?protocolVersion=2`,
    [],
    { headers },
  )
  const start = performance.now()
  let time
  return new Promise((done, fail) => {
    socket.on('open', () =>
      socket.send(JSON.stringify({ conversationId, clientTurnId: 'turn', message: 'Hello.' })),
    )
    socket.on('message', (frame) => {
      if (String(frame).includes('event: answer')) time ??= performance.now() - start
    })
    socket.on('close', () => (time === undefined ? fail(new Error('No reply')) : done(time)))
    socket.on('error', fail)
  })
}
