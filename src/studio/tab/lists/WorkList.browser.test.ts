/*
 * Checks that `WorkList` reports emptiness from its latest request only. Each call of `load` waits
 * in `asked` until the test answers or fails it, so answers can arrive in the wrong order. A small
 * parent component holds the `isEmpty` model.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, ref } from 'vue'
import { pageKey } from '@/platform/pages/hooks'
import type { ListPage } from '@/ui/list/usePagedRows'
import WorkList from './WorkList.vue'

test('whether there are works is told by the newest answer, however late an older one comes', async () => {
  const asked: { answer: (page: ListPage<string>) => void; fail: () => void }[] = []
  const load = () =>
    new Promise<ListPage<string>>((answer, fail) =>
      asked.push({ answer, fail: () => fail('lost') }),
    )
  const list = ref<{ refresh(): void }>()
  const isEmpty = ref<boolean>()
  const model = () => ({
    isEmpty: isEmpty.value,
    'onUpdate:isEmpty': (now?: boolean) => (isEmpty.value = now),
  })
  const Tab = defineComponent(
    () => () =>
      h(
        WorkList<string>,
        { ref: list, load, rowKey: (row: string) => row, ...model() },
        { default: ({ row }: { row: string }) => row },
      ),
  )
  const page = { visible: true, scroller: document.body }
  await render(Tab, { global: { provide: { [pageKey as symbol]: page } } })
  const none = { rows: [], more: false }
  // A timer runs after the promise handlers that are due, so a late answer has had its chance to
  // do harm.
  const allHasCome = () => new Promise((done) => setTimeout(done))
  list.value!.refresh()
  // Request 0 came from mounting, request 1 from the refresh. The newer is answered first.
  asked[1]!.answer({ rows: ['Ink, the parrot'], more: false })
  await expect.poll(() => isEmpty.value).toBe(false)
  asked[0]!.answer(none)
  await allHasCome()
  expect(isEmpty.value).toBe(false)

  for (let time = 0; time < 2; time++) list.value!.refresh()
  asked[3]!.answer(none)
  await expect.poll(() => isEmpty.value).toBe(true)
  // An older request that fails must not disturb the newer answer either.
  asked[2]!.fail()
  await allHasCome()
  expect(isEmpty.value).toBe(true)
})
