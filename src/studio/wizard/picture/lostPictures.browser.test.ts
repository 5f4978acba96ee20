/*
 * Mounts each of two wizard steps with a draft whose picture and avatar share one address, fails
 * the images by hand, and expects the step's button to ask for an upload. The draft still holds
 * the address, so only the failed load can tell the step that the picture is gone.
 */
import { createPinia } from 'pinia'
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { reactive, type Component } from 'vue'
import { pageKey } from '@/platform/pages/hooks'
import { answerDialog, shownDialog } from '@/ui/dialogs/dialog'
import { startDraft } from '../../draft'
import RolePreviewPage from '../publish/RolePreviewPage.vue'
import RoleImagePage from './RoleImagePage.vue'

test.each<[string, Component]>([
  ['roleImageNew.nextStep', RoleImagePage],
  ['rolePreviewNew.confirm', RolePreviewPage],
])('a draft whose picture is gone needs another one before “%s”', async (name, step) => {
  const gone = '/uploads/gone.png'
  startDraft({ roleName: 'Odette', roleAvatar: gone, roleBackground: gone })
  const { body } = document
  const page = reactive({ visible: true, query: {}, element: body, scroller: body })
  const global = { plugins: [createPinia()], provide: { [pageKey as symbol]: page } }
  const { container, getByRole } = await render(step, { global })
  // The event is dispatched by hand, so the test needn't wait for a request to fail.
  for (const picture of container.querySelectorAll('img')) picture.dispatchEvent(new Event('error'))
  const button = getByRole('button', { name }).element() as HTMLElement
  button.click()
  await expect.poll(() => shownDialog()?.content).toBe('roleImageNew.uploadTip')
  answerDialog('dismissed')
})
