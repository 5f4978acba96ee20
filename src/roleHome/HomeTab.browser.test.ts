/*
 * Mounts the home tab with a role whose name and description are already known while its state is
 * still loading, and expects a skeleton in place of the description.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import HomeTab from './HomeTab.vue'
import type { RoleHome } from './useRoleHome'

test('no description shows that the page of its author would take away again', async () => {
  const role = { roleName: 'Bai', roleDesc: 'Owes you a life.' }
  const home = { state: 'loading', preview: { state: 'none' }, role } as RoleHome
  const { container } = await render(HomeTab, { props: { home } })
  expect(container.querySelector('.skeleton')).not.toBeNull()
  expect(container.textContent).not.toContain('Owes you')
})
