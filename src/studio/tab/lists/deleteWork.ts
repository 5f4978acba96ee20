import { deleteAt } from '@/api/afterLostAnswer'
import { t } from '@/i18n'
import { modal } from '@/ui/dialogs/dialog'

/** Deletes one of the author's works. The service says why it refuses. */
export async function deleteWork(url: string, data: object): Promise<boolean> {
  const answer = await deleteAt(url, data)
  if (!answer.ok) await modal.alert(answer.data?.error || t('common.networkError'))
  return answer.ok
}
