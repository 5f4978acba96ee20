/*
 * Renders a proposal whose merged text is 700 opening brackets in a row.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import MergeResolver from './MergeResolver.vue'

test('a run of brackets in what a proposal merges is divided, or it would stop the page', async () => {
  const text = '（'.repeat(700)
  const segments = [{ type: 'auto', text } as const]
  const plan = {
    clean: true,
    fields: [{ field: 'mainPrompt', base: text, theirs: text, segments }],
  }
  const { container } = await render(MergeResolver, { props: { plan, contributionId: '1' } })
  expect(container.textContent).toContain('（（（')
  // textContent joins neighbouring elements, so wrapping the pieces wouldn't be enough: some
  // character has to stand between them.
  expect(container.textContent).not.toContain(text)
})
