import { wordsIn } from '../../frame/words'
import { firstRead } from '../../model/firstRead'
import type { Question } from '../../model/languageModel'
import type { NovelTask } from './novelWriter'

const languageNames = {
  en: 'English',
  'zh-Hans': 'Simplified Chinese',
  'zh-Hant': 'Traditional Chinese as used in Taiwan',
  ja: 'Japanese',
  ko: 'Korean',
}
/** Older turns are left out. */
const rememberedTurns = 18
/** Until then, the story doesn't end. */
const shortestStory = 6

/** The novel as its author planned it, what was told so far, and the form of the answer. */
export function novelPrompt(task: NovelTask): Question {
  const { told, choice, message } = task
  const first = firstRead(
    told.map(() => 1),
    { tokens: rememberedTurns },
  )
  const scenes = told
    .toReversed()
    .slice(first)
    .flatMap(({ answer, lines }) => [
      { role: 'user' as const, content: answer || '(Go on.)' },
      {
        role: 'assistant' as const,
        content: lines
          .map(({ characterId: who, emotion, text }) => JSON.stringify({ who, emotion, text }))
          .join('\n'),
      },
    ])
  const answer = message || choice || '(Go on.)'
  return { system: systemOf(task), messages: [...scenes, { role: 'user', content: answer }] }
}

function systemOf({ novel, language, profile, told }: NovelTask): string {
  const named = (table: Record<string, { name: Parameters<typeof wordsIn>[1] }>) =>
    Object.entries(table).map(([id, { name }]) => `${id} (${wordsIn(language, name)})`)
  const opening = novel.opening.lines.map(({ words }) => wordsIn('en', words)).join(' ')
  const script = Object.values(novel.scenes)
    .flatMap(({ lines }) => lines.map(({ words }) => wordsIn('en', words)))
    .join(' ')
  const name = profile?.name || wordsIn(language, novel.protagonist.name)
  const traits = [profile?.gender, profile?.appearance, profile?.personality].filter(Boolean)
  const mayEnd = told.length >= shortestStory
  return `You write a visual novel in ${languageNames[language]}, turn by turn. Dry humour, concrete things, short lines.
It begins: ${opening}
How its author tells it, for tone and plot: ${script}
The player is ${name}${traits.length ? `: ${traits.join('; ')}` : ''}. Never speak for the player.
Characters: ${named(novel.characters).join(', ')}
Places: ${Object.keys(novel.locations).join(', ')}
Pictures, each at most once: ${named(novel.cgs).join(', ')}
Endings: ${named(novel.endings).join(', ')}

Answer with one JSON record a line and nothing else:
first {"place": "…", "time": "morning|dusk|night", "affection": {"character": 1}}${mayEnd ? ', with "ending": "…" if the story ends with this turn' : ''}
then four to eight lines {"who": "character, absent for narration", "emotion": "normal|smile|calm|grin|stern|shy", "text": "…", "cg": "a picture, rarely"}
last {"choices": ["…", "…"]} with two or three choices, or an empty list when there is nothing to decide.`
}
