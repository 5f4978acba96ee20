/*
 * Gives the player one typed method per call of the novel service. Each goes through `ask`, which
 * turns a refusal into a `NovelError`, and most then unwrap `data`; only the turn stream bypasses
 * this and hands its answer over as it is. The transport comes in as a `Line`, so the same client
 * can run over another one, and `novelClient` at the end is the instance wired to the app's HTTP
 * and streaming.
 */
import type { Answers } from '@/api/answers'
import { http } from '@/api/http'
import { RefusedError } from '@/api/load'
import { streamRequest } from '@/api/stream'
import type { StreamAnswer } from '@/platform/stream'
import './answers'
import type { GameToSave, PlayerProfile, Save } from './records'

/** Every answer but success. The body holds a sentence for the user, and missing credits. */
export class NovelError extends RefusedError {
  constructor(
    statusCode: number,
    readonly body: { error?: string; currentScore?: number; requiredScore?: number } = {},
  ) {
    // An empty sentence falls back to the status as well.
    super(statusCode, body.error || `The service answered ${statusCode}`)
  }
}

interface Answer {
  statusCode: number
  data: unknown
}

/** How the client reaches the service. Only a call without an answer rejects. */
export interface Line {
  /**
   * A refusal has to resolve with its status code, because `ask` makes the `NovelError` from it.
   */
  call(method: 'GET' | 'POST', path: string, data: object, signal?: AbortSignal): Promise<Answer>
  stream(path: string, data: object, signal: AbortSignal): Promise<StreamAnswer>
}

type Method<Name> = Name extends `${infer M extends 'GET' | 'POST'} ${string}` ? M : never
type Call = Extract<keyof Answers, `${string} /galgame/ai/${string}`>
/**
 * `infer C` makes a type parameter of the union, so that the condition is applied to each call
 * separately. 'GET /galgame/ai/cg/list' yields 'cg/list' for GET.
 */
type PathOf<M extends string> = Call extends infer C
  ? C extends `${M} /galgame/ai/${infer Path}`
    ? Path
    : never
  : never
/**
 * A path that isn't among the declared answers gives `unknown` instead of a type error, which lets
 * `post` send calls such as 'save/delete'.
 */
type Body<
  M extends string,
  Path extends string,
> = `${M} /galgame/ai/${Path}` extends infer Name extends keyof Answers ? Answers[Name] : unknown

/** The calls of the visual novels. Each answers what was asked for, or throws a `NovelError`. */
export function createNovelClient(line: Line) {
  async function ask<M extends Method<Call>, Path extends string>(
    method: M,
    path: Path,
    data: object = {},
    signal?: AbortSignal,
  ): Promise<Body<M, Path>> {
    const answer = await line.call(method, `/galgame/ai/${path}`, data, signal)
    const body = isRecord(answer.data) ? answer.data : undefined
    // A 200 without an object as its body counts as a failure too. The error then carries an empty
    // body, so its readers can take it apart without a check.
    if (answer.statusCode !== 200 || !body) throw new NovelError(answer.statusCode, body)
    // The type is a promise of the declarations; nothing checks the members here.
    return body as Body<M, Path>
  }

  // Only declared GET paths are accepted, so a misspelt one fails to compile. `post` takes any
  // string.
  const get = async <Path extends PathOf<'GET'>>(path: Path, data: object) =>
    dataOf(await ask('GET', path, data))
  const post = async <Path extends string>(path: Path, data: object) =>
    dataOf(await ask('POST', path, data))

  return {
    getProjectDetail: (projectId: string) => get('project/detail', { projectId }),
    getCharacterList: (projectId: string) => get('character/list', { projectId }),
    getLocationList: (projectId: string) => get('location/list', { projectId }),
    getSprite: (characterId: string, emotion: string) =>
      get('sprite/get', { characterId, emotion }),
    getCGList: (projectId: string) => get('cg/list', { projectId }),
    getEndingList: (projectId: string) => get('endings/list', { projectId }),
    getProgress: (projectId: string) => get('progress', { projectId }),
    getStartChapter: (projectId: string) => get('chapter/start', { projectId }),
    getChapterDetail: (projectId: string, chapterId: string) =>
      get('chapter/detail', { projectId, chapterId }),

    startSession: (projectId: string, playerProfile?: PlayerProfile) =>
      post('session/start', { projectId, ...(playerProfile && { playerProfile }) }),
    getActiveSession: (projectId: string) => get('session/active', { projectId }),
    updatePlayerProfile: (sessionId: string, playerProfile: PlayerProfile) =>
      post('session/profile', { sessionId, playerProfile }),

    /** Opens the stream that writes a turn; `readTurn` reads it. */
    openTurn: (request: object, signal: AbortSignal) =>
      line.stream('/galgame/ai/generate', request, signal),
    // `Game.commit` repeats this after a failure and takes a 404 as done, so the status has to
    // reach it.
    commitPrefetch: (sessionId: string) => post('prefetch/commit', { sessionId }),
    /** Lets the service sum up the story so far, while the player thinks. */
    preCompress: (sessionId: string, signal: AbortSignal) =>
      ask('POST', 'compress', { sessionId }, signal),
    getChatHistory: (sessionId: string, limit = 20, offset = 0) =>
      get('chat/history', { sessionId, limit, offset }),

    saveGame: (game: GameToSave) => post('save', game),
    loadGame: (saveId: string) => post('load', { saveId }),
    // Takes the whole body, since the list may lie outside `data`.
    getSaveList: async (projectId: string) => savesOf(await ask('GET', 'saves', { projectId })),
    deleteSave: (saveId: string) => post('save/delete', { saveId }),
    updateSaveName: (saveId: string, saveName: string) => post('save/rename', { saveId, saveName }),

    // The models stand directly in the body, so it isn't unwrapped. An empty project id is left
    // out of the request.
    getModelList: (projectId: string) =>
      ask('GET', 'model/list', projectId ? { projectId } : undefined),
    setProjectModel: (projectId: string, model: string) => post('model/set', { projectId, model }),
    getProjectTags: (projectId: string) => get('tags/project', { projectId }),
    voteTag: (projectId: string, tagId: string) => post('tags/vote', { projectId, tagId }),
    unvoteTag: (projectId: string, tagId: string) => post('tags/unvote', { projectId, tagId }),
  }
}

export type NovelClient = ReturnType<typeof createNovelClient>

type DataOf<Whole> = Whole extends { data: infer Data } ? Data : unknown
/**
 * Gives undefined when a body has no `data`, whatever its type says; callers such as `Game`
 * therefore read the result with `?.`.
 */
const dataOf = <Whole>(body: Whole) => (body as { data?: unknown }).data as DataOf<Whole>

/**
 * Arrays pass too, which lets a bare list of saves get through `ask`.
 */
const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null

/** Services differ in where they put the list. */
export function savesOf(body: unknown): Save[] {
  const { data, saves } = body as { data?: unknown; saves?: unknown }
  const inner = isRecord(data) ? (data as { saves?: unknown }).saves : undefined
  // The first array wins, from the outside in: { data: { saves: [a] } } gives [a] by way of
  // `inner`. With no array at all the list is empty.
  return ([body, data, saves, inner].find(Array.isArray) as Save[] | undefined) ?? []
}

/** The history waits for the turn that is being written. */
const longestWait = 360_000

export const novelClient = createNovelClient({
  call(method, url, data, signal) {
    // Compared with the full address, as `ask` has already put the folder in front. Other calls
    // leave the timeout undefined.
    const timeout = url === '/galgame/ai/chat/history' ? longestWait : undefined
    return http.request({ method, url, data, signal, timeout, background: true })
  },
  stream: streamRequest,
})
