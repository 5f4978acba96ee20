/*
 * Checks which endpoint account '7' reaches when deleting a role of its own, of '8' and of an
 * unknown author, told by the URL's last part. An unknown author counts as somebody else.
 */
import { createPinia, setActivePinia } from 'pinia'
import { expect, test, vi } from 'vitest'
import { useSession } from '@/account'
import { http } from '@/api/http'
import { deleteRole } from './client'

test('an administrator takes characters of others from their readers, and none of their own', async () => {
  setActivePinia(createPinia())
  useSession().login('7')
  const post = vi.spyOn(http, 'post').mockResolvedValue({ statusCode: 200, data: {} } as never)
  for (const author of ['7', '8', undefined]) await deleteRole('iris', author)
  expect(post.mock.calls.map(([url]) => url.split('/').pop())).toEqual([
    'delete',
    'rootDelete',
    'rootDelete',
  ])
})
