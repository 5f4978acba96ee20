import { load } from '@/api/load'
import type { StoryForm } from './form'
import { readForm } from './storyRecord'

/** A story of the service as its author wrote it, and who that is. */
export async function loadWritten(premiseId: string) {
  const [premise, cast] = await Promise.all([
    load('/story/premise/detail', { premiseId }),
    load('/story/premise/role/list', { premiseId }),
  ])
  const written: Partial<StoryForm> = readForm(premise.data, cast.data)
  return { creatorId: premise.data.creatorId, written }
}
