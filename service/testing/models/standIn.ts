import type { ServerResponse } from 'node:http'
import { onTestFinished, vi } from 'vitest'
import { testServer } from '@/platform/testServer'
import { patience } from '../../model/patience'
import { tokensIn } from '../../model/tokens'
import { TestClock } from '../TestService'
import { answerTo, card, reply, type AskedModel } from './answers'

/** How the server answers a question. */
export interface Mood {
  /** Refuses with this status, and these words. */
  status?: number
  refusal?: string
  retryAfter?: number
  /** Thoughts, and where they stand: a field of their own, or the text. */
  thoughts?: 'reasoning' | 'reasoning_content' | keyof typeof marks
  /** What it says in place of its usual answer. */
  text?: string
  /** Never comes to its answer. */
  onlyThinks?: true
  /** Answers in one piece that is no stream. */
  isWhole?: true
  /** What comes in the middle of the text. */
  trouble?: 'error' | 'end' | 'silence' | 'lost line'
  /** Time stands still there until this is settled. */
  heldBy?: Promise<unknown>
  /** The reason at its end; null for none, as with the mark that follows. */
  finish?: string | null
  isMarked?: false
  /** What else it writes, in all areas or with the reply of a character. */
  around?: [before: string, after: string]
  aroundReply?: [before: string, after: string]
}

/** It tells how much it holds once it is loaded, and cuts what is longer without a word. */
export interface Ollama {
  holds: number
  isLoaded: boolean
  cuts: number
}

/** An answer that waits until the test goes on. */
export function held() {
  let goOn = () => {}
  const heldBy = new Promise<void>((settle) => (goOn = settle))
  return { heldBy, goOn: () => goOn() }
}

/**
 * A model's server whose roles must alternate, as those of many templates, each with some text. Time
 * flies.
 */
export async function openStandIn({
  context = Infinity,
  tellsContext = true,
  /** Those of the settings, separated by commas. */
  names = 'm',
  isOnTheHouse = false,
  /** The next answer begins when the last one has ended. */
  oneAtATime = false,
  ollama = undefined as Ollama | undefined,
} = {}) {
  const asked: AskedModel[] = []
  const moods: Mood[] = []
  let always: Mood = {}
  let refused = 0
  let left = 0
  let held = 0
  let lastAnswer = Promise.resolve()
  const listed = (names || 'm')
    .split(',')
    .map((id) => ({ id, ...(tellsContext && { max_model_len: context }) }))
  const url = await testServer(async (request, response) => {
    if (ollama && request.url!.startsWith('/api/')) {
      ollama.isLoaded ||= request.method === 'POST'
      const loaded = ollama.isLoaded
        ? [{ name: `${names}:latest`, context_length: ollama.holds }]
        : []
      return void response.end(JSON.stringify({ models: loaded }))
    }
    if (request.method === 'GET') return void response.end(JSON.stringify({ data: listed }))
    let body = ''
    for await (const piece of request) body += piece
    const { model, messages } = JSON.parse(body) as Omit<AskedModel, 'tokens'>
    const question = {
      model,
      messages,
      tokens: tokensIn(messages.map((one) => one.content).join('')),
    }
    const refuse = (message: string) => {
      refused += 1
      response.writeHead(400).end(JSON.stringify({ message }))
    }
    const order = messages.map(({ role }) => role[0]).join('')
    if (!/^s(ua)*u$/.test(order)) return refuse('Conversation roles must alternate')
    if (messages.some(({ content }) => !content.trim())) return refuse('A message is empty')
    if (question.tokens > context)
      return refuse(`The context length is ${context} tokens, not ${question.tokens}.`)
    if (ollama && question.tokens > ollama.holds) ollama.cuts += 1
    asked.push(question)
    response.on('close', () => (left += response.writableFinished ? 0 : 1))
    const mood = { ...always, ...moods.shift() }
    const hold = async () => {
      held += 1
      await mood.heldBy
      held -= 1
    }
    const write = () => answer(response, mood.text ?? answerTo(question), mood, hold)
    if (oneAtATime) lastAnswer = lastAnswer.then(write)
    else void write()
  })
  const usual = { ...patience }
  const clock = new TestClock()
  Object.assign(patience, { clock })
  // A second for each turn of the event loop: a busy machine has fewer of them, too.
  const hands = setInterval(() => held || clock.advance(1000), 1)
  vi.stubEnv('MODEL_URL', url)
  vi.stubEnv('MODEL_NAME', names)
  vi.stubEnv('CREDITS', isOnTheHouse ? '' : '1')
  onTestFinished(() => {
    clearInterval(hands)
    Object.assign(patience, usual)
    vi.unstubAllEnvs()
  })
  return {
    url,
    asked,
    /** How many questions were too long, or in no order. */
    get refused() {
      return refused
    },
    /** How many answers nobody heard to their end. */
    get left() {
      return left
    },
    /** The next answers come so, one each. */
    next: (...some: Mood[]) => void moods.push(...some),
    /** All answers come so from now on. */
    turn: (mood: Mood) => void (always = mood),
  }
}

/** As models cut their words: “.*” and “</” in pieces of their own. */
const tokens = / ?\w+|[^\w\s]{1,2}|\s/g

const thought = 'Hmm, the secret plan.'
const marks = {
  '<think>': ['<think>', '</think>'],
  '[THINK]': ['[THINK]', '[/THINK]'],
  'only end marked': ['', '\n</think>'],
}

async function answer(
  response: ServerResponse,
  text: string,
  mood: Mood,
  hold: () => Promise<void>,
) {
  const { status, refusal = 'no', retryAfter, thoughts, finish = 'stop' } = mood
  if (status) {
    if (retryAfter !== undefined) response.setHeader('retry-after', retryAfter)
    return void response.writeHead(status).end(refusal)
  }
  const [begin, end] = thoughts && thoughts in marks ? marks[thoughts as keyof typeof marks] : []
  const marked = end ? `${begin}${thought}${end}\n\n` : ''
  const isReply = text === reply || text === card
  const [before, after] = (isReply && mood.aroundReply) || mood.around || ['', '']
  const content = mood.onlyThinks ? '' : marked + before + text + after
  const own = thoughts?.startsWith('reasoning') ? { [thoughts]: thought } : {}
  if (mood.isWhole) {
    response.setHeader('content-type', 'application/json')
    const choices = [{ message: { content, ...own }, finish_reason: finish }]
    return void response.end(JSON.stringify({ choices }))
  }
  const send = (delta: object, finish_reason: string | null = null) =>
    response.write(`data: ${JSON.stringify({ choices: [{ delta, finish_reason }] })}\n\n`)
  send({ role: 'assistant', content: '' })
  if (thoughts?.startsWith('reasoning')) send(own)
  const pieces = content.match(tokens) ?? []
  const half = Math.floor(pieces.length / 2)
  for (const piece of pieces.slice(0, half)) send({ content: piece })
  if (mood.heldBy) await hold()
  if (!mood.trouble) for (const piece of pieces.slice(half)) send({ content: piece })
  switch (mood.trouble) {
    case 'silence':
      return
    case 'lost line':
      return void patience.clock.after(5000, () => response.destroy())
    case 'error':
      return void response.end('data: {"error": {"message": "out of memory", "code": 500}}\n\n')
    case 'end':
      return void response.end()
  }
  if (finish) send({}, finish)
  response.end(mood.isMarked === false ? '' : 'data: [DONE]\n\n')
}
