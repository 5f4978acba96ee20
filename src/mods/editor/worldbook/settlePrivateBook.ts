import { t } from '@/i18n'
import { askDialog } from '@/ui/dialogs/dialog'
import { loadWorldbook, unbindWorldbook, updateWorldbook } from '@/worldbooks'

interface Bound {
  worldbookId: string
  name: string
}

/**
 * An open mod can't keep a private book. Answers whether its author has made the book public, or
 * left it out.
 */
export async function settlePrivateBook(modId: string, { worldbookId, name }: Bound) {
  const answer = await askDialog({
    content: t('mod.author.privateWorldbook', { name }),
    confirmText: t('mod.author.publishWorldbook'),
    cancelText: t('mod.author.leaveOutWorldbook'),
    maskClosable: true,
  })
  if (answer === 'dismissed') return false
  const { ok } =
    answer === 'confirmed'
      ? await publish(worldbookId)
      : await unbindWorldbook(worldbookId, { targetType: 'mod', targetId: modId })
  return ok
}

async function publish(worldbookId: string) {
  const { name, description, tags, iconUrl } = await loadWorldbook(worldbookId)
  const fields = { name, description, tags, iconUrl }
  return updateWorldbook(worldbookId, { ...fields, visibility: 'public' })
}
