/**
 * What the service answers with success, by method and address. Each feature adds its own beside
 * its calls, by declaration merging, so that the app and the local service share one spelling:
 *
 *     declare module '@/api/answers' {
 *       interface Answers {
 *         'GET /ai/character/notice/list': { noticeList: Notice[] }
 *       }
 *     }
 *
 * A call that only says "done" needs no entry.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface Answers {}

export type AnswerTo<
  Method extends string,
  Path extends string,
> = `${Method} ${Path}` extends infer Call extends keyof Answers ? Answers[Call] : unknown
