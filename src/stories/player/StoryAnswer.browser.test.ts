/*
 * Checks that a story's text keeps growing on the page after a browser's translation has replaced
 * the text node that was rendered first.
 */
import { createPinia } from 'pinia'
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { h, reactive } from 'vue'
import { createStoryState } from '../session/state'
import { providePlayer, type StoryPlayer } from './player'
import StoryAnswer from './StoryAnswer.vue'

test.each(['narration', 'dialogue'])(
  'a %s is told to its end on a page that the browser translates',
  async (type) => {
    const item = reactive({ type, text: 'The tide', isContinuation: true })
    const { container } = await render(
      {
        setup() {
          providePlayer({ state: createStoryState('tide') } as StoryPlayer)
          return () =>
            h(StoryAnswer, { entry: { id: 1, author: 'story', items: [item], suggestions: [] } })
        },
      },
      { global: { plugins: [createPinia()] } },
    )
    // The browser takes each text out, and puts its own in its place.
    const line = container.querySelector('p')!
    // This is the node rendered for the text. Once replaced it is detached, and writing to it
    // alone would leave the translation standing.
    const text = document.createTreeWalker(line, NodeFilter.SHOW_TEXT).nextNode() as Text
    const translation = document.createElement('font')
    translation.textContent = 'La marée'
    text.replaceWith(translation)
    item.text = 'The tide comes in.'
    // Vue renders after the change, not during it, hence the polling; the exact match also shows
    // that no translation is left beside the new text.
    await expect.poll(() => line.textContent).toBe('The tide comes in.')
  },
)
