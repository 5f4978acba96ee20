import { t } from '@/i18n'
import type { StoryChapter } from '../premise'

const romans = 'I II III IV V VI VII VIII IX X XI XII XIII XIV XV XVI XVII XVIII XIX XX'.split(' ')

/** How a chapter is called: by its number, or whatever else its author wrote. */
export function chapterNumber({ n }: StoryChapter, index: number): string {
  const number = n ?? index + 1
  return typeof number === 'number' ? (romans[number - 1] ?? String(number)) : number
}

export const percentOf = ({ progress = 0 }: StoryChapter) => Math.round(100 * progress)

/** How far the reader has come in a chapter. */
export function chapterProgress(chapter: StoryChapter): string {
  const { currentScene: cur, totalScenes: total } = chapter
  const pct = percentOf(chapter)
  return cur && total
    ? t('story.detail.chapterSceneProgress', { pct, cur, total })
    : t('story.detail.chapterProgressPct', { pct })
}
