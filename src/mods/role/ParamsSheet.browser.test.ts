/*
 * Renders the sheet with a parameter whose id is `toString`, a name that plain objects inherit, so
 * that looking it up carelessly would find a function.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { reactive } from 'vue'
import { pageKey } from '@/platform/pages/hooks'
import type { RoleMod } from '../client/roleMods'
import ParamsSheet from './ParamsSheet.vue'

test('a setting that is called like what every object has shows no error', async () => {
  const param = { id: 'toString', label: 'Pace', type: 'text-short', maxLen: 9, default: 'slow' }
  const mod = {
    modId: 'a',
    enabledVersion: '1',
    params: [param],
    paramsValue: {},
  } as never as RoleMod
  const provide = { [pageKey as symbol]: reactive({ visible: true }) }
  const screen = await render(ParamsSheet, { props: { roleId: '', mod }, global: { provide } })
  // `paramsValue` is empty, so the field has to show the default.
  await expect.element(screen.getByLabelText('Pace')).toHaveValue('slow')
  expect(screen.getByRole('alert').elements()).toEqual([])
})
