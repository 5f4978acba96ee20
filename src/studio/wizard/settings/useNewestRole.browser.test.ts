/*
 * Checks when a role published elsewhere may replace the one that is open here. Both tests store a
 * role with `editRole`, let the service answer with a newer one and fire `visibilitychange` to
 * have it asked for. The first runs `useNewestRole` alone over several answers, the second runs
 * the last step of the wizard through `useShownRole`.
 */
import { createPinia, setActivePinia } from 'pinia'
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { computed, defineComponent, h } from 'vue'
import { http } from '@/api/http'
import { pageKey } from '@/platform/pages/hooks'
import { editRole, roleDraft, type RoleDraft } from '../../draft'
import { useShownRole } from '../publish/useShownRole'
import { useNewestRole } from './useNewestRole'

const iris = {
  characterRoleId: 'iris',
  roleDesc: 'Grows glass.',
  roleDetailDesc: 'Never sleeps.',
  roleVisibility: 'public',
} as const
const newer = { ...iris, roleDesc: 'Grows glass flowers.' }
const hidden = { roleVisibility: 'private' } as const
/**
 * `isHeldBack` needs both halves: a status of rejected and a visibility of private.
 */
const refused = { ...newer, ...hidden, reviewStatus: 'rejected' }

const get = vi.spyOn(http, 'get')

// The columns are the title, the service's answer, what gets typed while it is under way, what the
// stored role has besides `iris`, and the description expected in the end.
test.each<[string, object, RoleDraft, object, string]>([
  ['was published elsewhere', newer, {}, {}, newer.roleDesc],
  ['is mended here', newer, { roleDetailDesc: 'Never sleeps' }, {}, iris.roleDesc],
  ['waits for its review', { ...newer, roleVisibility: 'waitReview' }, {}, {}, newer.roleDesc],
  ['was made private elsewhere', { ...newer, ...hidden }, {}, {}, newer.roleDesc],
  ['was refused, and is private here', refused, {}, hidden, iris.roleDesc],
  ['is told to a reader', { ...newer, roleDetailDesc: undefined }, {}, {}, iris.roleDesc],
])('a character that %s', async (_, data, typed, known, shown) => {
  setActivePinia(createPinia())
  editRole({ ...iris, ...known })
  get.mockReset().mockResolvedValue({ statusCode: 200, data, header: {} } as never)
  // The form is empty when the request goes out and holds `typed` when the answer arrives, so the
  // row with typed text tests the second `isSent` check, not the first.
  let isTyped = false
  const Form = defineComponent(() => {
    useNewestRole(computed(roleDraft), () => (isTyped ? typed : {}))
    return () => null
  })
  await render(Form, { global: { provide: { [pageKey as symbol]: { visible: true } } } })
  document.dispatchEvent(new Event('visibilitychange'))
  // The answer comes late.
  isTyped = true
  expect(get).toHaveBeenCalledOnce()
  // A timer runs after the pending promise callbacks, so the answer has been handled by the time
  // of the check.
  await new Promise((resolve) => setTimeout(resolve))
  const { roleDetailDesc } = iris
  // `roleDetailDesc` is expected unchanged in each row: the reader's answer lacks it and must not
  // wipe it.
  expect(roleDraft()).toMatchObject({ roleDetailDesc, roleDesc: shown })
})

test.each([
  ['shows what was published elsewhere', () => {}, newer.roleDesc],
  ['stays as its author has confirmed it', (settle: () => void) => settle(), iris.roleDesc],
])('the last step %s', async (_, act, shown) => {
  setActivePinia(createPinia())
  editRole(iris)
  get.mockReset().mockResolvedValue({ statusCode: 200, data: newer, header: {} } as never)
  const LastStep = defineComponent(() => {
    const { draft, settle } = useShownRole()
    return () => h('button', { onClick: () => act(settle) }, draft.value.roleDesc)
  })
  const page = { visible: true, query: {} }
  const { getByRole } = await render(LastStep, {
    global: { provide: { [pageKey as symbol]: page } },
  })
  // Both rows click, but only the second one's `act` calls `settle`, and it does so before the
  // newer role is asked for.
  await getByRole('button').click()
  document.dispatchEvent(new Event('visibilitychange'))
  await new Promise((resolve) => setTimeout(resolve))
  await expect.element(getByRole('button')).toHaveTextContent(shown)
})
