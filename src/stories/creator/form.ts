import type { TextKey } from '@/i18n'
import { toggled } from '@/ui/controls/toggled'
import type { GenreId, StatColor } from '../premise'

export const largestCast = 10
export const mostStats = 5

export interface FormRole {
  name: string
  description: string
  avatar: string
  goal: string
  secret: string
  relationships: string
  /** Of a role that the story has already. */
  roleId?: string
  /** Of one that it doesn't have yet, once its sheet was open. */
  draftId?: string
  /** The author's own character that it was made from. */
  characterId?: string
}

export interface FormStat {
  name: string
  color: StatColor
  stages: string[]
}

/** A story while it is written. Drafts keep all of it. */
export interface StoryForm {
  title: string
  subtitle: string
  coverImage: string
  description: string
  storyGoal: string
  genres: GenreId[]
  /** The main one. */
  genre: GenreId
  protagonistSetting: string
  /** A line of narration or of somebody on each line. */
  openingText: string
  statSystems: FormStat[]
  roles: FormRole[]
  isPublished: boolean
  visibility: 'public' | 'unlisted'
  worldbookId: string
  worldbookName: string
}

export const emptyForm = (): StoryForm => ({
  title: '',
  subtitle: '',
  coverImage: '',
  description: '',
  storyGoal: '',
  genres: [],
  genre: 'romance',
  protagonistSetting: '',
  openingText: '',
  statSystems: [],
  roles: [],
  isPublished: true,
  visibility: 'public',
  worldbookId: '',
  worldbookName: '',
})

export const emptyRole = (): FormRole => ({
  name: '',
  description: '',
  avatar: '',
  goal: '',
  secret: '',
  relationships: '',
})

/** What is still missing before the story can be published; the first thing first. */
export function publishHint(form: StoryForm): TextKey | undefined {
  if (form.title.trim().length < 2) return 'sc.hintTitle'
  if (!form.coverImage) return 'sc.hintCover'
  if (form.description.trim().length < 20) return 'sc.hintDesc'
  if (form.openingText.trim().length < 10) return 'sc.hintOpening'
  if (!form.roles.length) return 'sc.hintRoles'
  return form.roles.every(({ name }) => name.trim()) ? undefined : 'sc.hintRoleName'
}

export function toggleGenre(form: StoryForm, id: GenreId) {
  form.genres = toggled(form.genres, id)
  form.genre = form.genres[0] ?? 'romance'
}
