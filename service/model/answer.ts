import { capacityOf, fitted, learnFromRefusal, namedModel } from './context'
import { finalText } from './reply/finalText'
import { LoopFinder } from './reply/LoopFinder'
import { ModelFailure, type LanguageModel, type Piece, type Question } from './languageModel'
import { askModel, failureOf } from './modelServer'
import { learnFromOllama } from './ollama'
import { patience, pauseBefore, wait } from './patience'
import { receiveAnswer } from './reply/receivedAnswer'
import { startWaiting } from './spareTime'
import { tellThoughts } from './reply/tellThoughts'

const longestAnswer = 64 * 1024
/** Each time a question was too long, less of it is asked. */
const mostCuts = 5

/**
 * The answer while it is written. It ends with a finish reason, or throws: what came until then is
 * no answer, and replaces none.
 */
export function streamAnswer(model: LanguageModel, question: Question): AsyncGenerator<Piece> {
  const pieces = listen(model, question)
  return question.isFinal ? finalText(model, pieces) : pieces
}

/** The whole answer, without its thoughts. `begins` is called when its first words come. */
export async function wholeAnswer(
  model: LanguageModel,
  question: Question,
  begins = () => {},
): Promise<string> {
  let whole = ''
  for await (const { text = '', finishReason } of streamAnswer(model, {
    ...question,
    isFinal: true,
  })) {
    if (text && !whole) begins()
    whole += text
    if (question.mustEnd && finishReason === 'length')
      throw new ModelFailure('server_error', 'an answer without end')
  }
  return whole
}

/** Ends an answer that falls silent. */
async function* listen(model: LanguageModel, question: Question): AsyncGenerator<Piece> {
  const { signal } = question
  const silence = new AbortController()
  const end = signal ? AbortSignal.any([signal, silence.signal]) : silence.signal
  const waitFor = (milliseconds: number) =>
    patience.clock.after(milliseconds, () => silence.abort())
  let stopWaiting = waitFor(patience.firstPiece)
  const heard = question.canWait ? () => {} : startWaiting()
  try {
    for await (const piece of tell(model, question, end)) {
      if (piece.text || piece.thought) {
        heard()
        stopWaiting()
        stopWaiting = waitFor(patience.nextPiece)
      }
      yield piece
    }
  } catch (error) {
    if (error instanceof ModelFailure || signal?.aborted) throw error
    if (silence.signal.aborted) throw new ModelFailure('timeout')
    console.error('The line to the model was lost', error)
    throw new ModelFailure('connection_error')
  } finally {
    heard()
    stopWaiting()
  }
}

async function* tell(
  model: LanguageModel,
  question: Question,
  signal: AbortSignal,
): AsyncGenerator<Piece> {
  let length = 0
  let letters = 0
  const loops = new LoopFinder()
  const received = receiveAnswer(yield* reach(model, question, signal))
  for await (const piece of tellThoughts(model, received)) {
    const said = piece.text ?? piece.thought ?? ''
    length += said.length
    letters += piece.text?.length ?? 0
    loops.read(said)
    yield piece
    const isTooLong = length >= longestAnswer || letters > (question.longest ?? Infinity)
    const isEndless = isTooLong || (said && loops.isInLoop)
    if (isEndless && !piece.finishReason) return yield { finishReason: 'length' }
  }
}

/** Asks until the server begins to answer. */
async function* reach(
  model: LanguageModel,
  question: Question,
  signal: AbortSignal,
): AsyncGenerator<Piece, Response> {
  const named = await namedModel(model)
  let cuts = 0
  for (let attempt = 1; ;) {
    // Errors don’t matter here: if something is wrong with the server, the question below will
    // fail, too.
    await learnFromOllama(model, named, signal).catch(() => signal.throwIfAborted())
    // Where nobody tells how much the model holds, a refusal will.
    const fitting = fitted(question, capacityOf(model))
    if (question.mustFit && fitting !== question)
      throw new ModelFailure('server_error', 'longer than the model holds')
    const answer = await askModel(named, fitting, signal).catch((error) => {
      if (signal.aborted) throw error
      console.error('The model’s server could not be reached', error)
      throw new ModelFailure('service_unavailable')
    })
    if (answer.ok) return answer
    const refusal = await answer.text()
    const mayAskLess = cuts < mostCuts && answer.status !== 429
    if (mayAskLess && learnFromRefusal(model, question, refusal)) {
      cuts += 1
      continue
    }
    console.error(`The model’s server answered ${answer.status}`, refusal)
    const failure = failureOf(answer.status, refusal)
    const pause = pauseBefore(attempt, answer)
    if (pause === undefined) throw failure
    yield { retrying: { attempt, max: patience.pauses.length, error: failure.kind } }
    await wait(pause, signal)
    attempt += 1
  }
}
