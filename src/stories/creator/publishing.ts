import { afterLostAnswer, isRefused } from '@/api/afterLostAnswer'
import { createOnce } from '@/api/createOnce'
import { http } from '@/api/http'
import { load } from '@/api/load'
import { outcomeOf, post } from '@/api/post'
import { t, type TextKey } from '@/i18n'
import { changesIn } from '@/ui/drafts/changesIn'
import { addCast } from './addCast'
import type { StoryForm } from './form'
import { loadWritten } from './loadWritten'
import { mergedCast } from './mergedCast'
import { changedStory, isSameStory, newStory, roleTexts } from './storyRecord'

/** How a publication went. Without a story there is only the reason why. */
export type Publication =
  | { premiseId: string; isPublic: boolean; lostRoles: number }
  | { premiseId?: undefined; reason: string }

const create = createOnce(
  (story: ReturnType<typeof newStory>) => send('/story/premise/create', story),
  async ({ title }) => {
    const { data = [] } = await load('/story/premise/my', { pageNum: 1, pageSize: 10 })
    const stories = Array.isArray(data) ? data : (data.list ?? [])
    const alike = stories.filter((story) => story.title === title)
    return alike.map(({ premiseId, id }) => ({ premiseId: premiseId ?? id }))
  },
  'unanswered_story',
)

/** Creates the story, adds its cast and publishes it. */
export async function publishNew(form: StoryForm): Promise<Publication> {
  const answer = await create(newStory(form))
  if (!answer.ok) {
    if (!answer.statusCode) return { reason: t('sc.publishFailedNetwork') }
    const prefix = prefixOf(answer.statusCode)
    return { reason: (prefix ? t(prefix) : '') + sentenceOf(answer, t('sc.publishFailed')) }
  }
  const premiseId = idOf(answer.data)
  if (!premiseId) {
    console.error('A new story came back without an id', answer.data)
    return { reason: t('sc.publishFailedNoId') }
  }
  const lostRoles = await addCast(premiseId, form.roles)
  return { premiseId, lostRoles, isPublic: await publish(premiseId) }
}

/**
 * Changes a story and its cast, and publishes both. The service takes them whole: as they are there
 * now, with what their author has changed since they were `saved`.
 */
export async function publishChanges(
  premiseId: string,
  written: StoryForm,
  saved: StoryForm,
): Promise<Publication> {
  const newest = await loadWritten(premiseId).catch(() => undefined)
  if (!newest) return { reason: t('sc.updateFailedNetwork') }
  const form = { ...written, ...newest.written, ...changesIn(written, saved) }
  form.roles = mergedCast(newest.written.roles ?? [], saved.roles, written.roles)
  const roles = form.roles.map((role, displayOrder) => ({
    roleId: role.roleId ?? '',
    ...roleTexts(role),
    displayOrder,
  }))
  const sent = await Promise.all([
    send('/story/premise/update', changedStory(premiseId, form)),
    post('/story/premise/role/sync', { premiseId, roles }),
  ])
  const holds = async () =>
    isSameStory({ ...form, ...(await loadWritten(premiseId)).written }, form)
  const answer = await afterLostAnswer(sent[0], holds)
  const cast = await afterLostAnswer(sent[1], holds)
  if (!answer.ok) {
    if (!answer.statusCode) return { reason: t('sc.updateFailedNetwork') }
    return { reason: sentenceOf(answer, t('sc.updateFailed')) }
  }
  if (!cast.ok) return { reason: t('sc.rolesSyncFailed') }
  return { premiseId, lostRoles: 0, isPublic: await publish(premiseId) }
}

/** Publishing twice does no harm, and a lost answer says nothing. */
async function publish(premiseId: string): Promise<boolean> {
  const ask = () => post('/story/premise/publish', { premiseId })
  const first = await ask()
  const outcome = first.ok || isRefused(first) ? first : await ask()
  return outcome.ok && !codeOf(outcome.data)
}

const codeOf = (body: unknown) => (body as { code?: number } | undefined)?.code

/** Whoever publishes waits for it behind the overlay. */
const send = (path: string, data: object) =>
  outcomeOf<object>(http.post(path, { data, background: true, showLoading: true }))

function idOf(body: unknown): string {
  const { data = body } = (body ?? {}) as { data?: unknown }
  const ids = (data ?? {}) as { premiseId?: string; id?: string; premise_id?: string }
  return String(ids.premiseId || ids.id || ids.premise_id || '')
}

function prefixOf(statusCode: number): TextKey | undefined {
  if (statusCode === 422) return 'sc.errField'
  if (statusCode === 429) return 'sc.errTooFrequent'
  return statusCode >= 500 ? 'sc.errServer' : undefined
}

interface Sentences {
  error?: string
  msg?: string
  message?: string
}

/** What the service says of a refusal, else the page's own words. */
function sentenceOf({ data }: { data?: unknown }, fallback: string): string {
  const body = (data ?? {}) as Sentences & { data?: Sentences }
  const { error, msg, message } = typeof body.data === 'object' && body.data ? body.data : body
  // Where nobody gave a reason, calls put a sentence of their own.
  const own = error === t('main.error') ? '' : error
  return own || msg || message || fallback
}
