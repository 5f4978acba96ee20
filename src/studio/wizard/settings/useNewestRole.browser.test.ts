import { createPinia, setActivePinia } from 'pinia'
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { computed, defineComponent } from 'vue'
import { http } from '@/api/http'
import { pageKey } from '@/platform/pages/hooks'
import { editRole, roleDraft, type RoleDraft } from '../../draft'
import { useNewestRole } from './useNewestRole'

const iris = {
  characterRoleId: 'iris',
  roleDesc: 'Grows glass.',
  roleDetailDesc: 'Never sleeps.',
  roleVisibility: 'public',
} as const
const newer = { ...iris, roleDesc: 'Grows glass flowers.' }
const hidden = { roleVisibility: 'private' } as const
const refused = { ...newer, ...hidden, reviewStatus: 'rejected' }

const get = vi.spyOn(http, 'get')

test.each<[string, object, RoleDraft, object, string]>([
  ['was published elsewhere', newer, {}, {}, newer.roleDesc],
  ['is mended here', newer, { roleDetailDesc: 'Never sleeps' }, {}, iris.roleDesc],
  ['waits for its review', { ...newer, roleVisibility: 'waitReview' }, {}, {}, iris.roleDesc],
  ['was refused, and is private here', refused, {}, hidden, iris.roleDesc],
  ['is told to a reader', { ...newer, roleDetailDesc: undefined }, {}, {}, iris.roleDesc],
])('a character that %s', async (_, data, typed, known, shown) => {
  setActivePinia(createPinia())
  editRole({ ...iris, ...known })
  get.mockReset().mockResolvedValue({ statusCode: 200, data, header: {} } as never)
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
  await new Promise((resolve) => setTimeout(resolve))
  expect(roleDraft()).toMatchObject({ ...iris, ...known, roleDesc: shown })
})
