/*
 * Reads, adds and removes the pictures of a reply, which stand either in its `aiImageUrls` list or
 * as markers in its text. The list wins when it has entries. Each change goes to the service
 * first, and the row in the timeline is replaced only after a 200, so a failed save leaves the
 * room as it was.
 */
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { sharedPicture } from '@/api/sharedPicture'
import { t } from '@/i18n'
import { askDialog } from '@/ui/dialogs/dialog'
import { toast } from '@/ui/dialogs/toast'
import { chatIdOf, type ChatMessage } from '../../session'
import { changeRow, type ChatRoom } from '../room'
import { orderOf } from './orders'
import { pictureList } from './pictureList'

/**
 * `matchAll` throws without the `g` flag. The group takes the address up to the first `]`.
 */
const marker = /\[AI_IMAGE:([^\]]*)\]/g

const listOf = ({ aiImageUrls }: ChatMessage) => pictureList(aiImageUrls)

/**
 * The pictures of a reply. Older replies carry them as markers in their text, where a model may have
 * written any address: whoever saved that picture would tell its host what it says.
 */
export function getAiImageUrls(row: ChatMessage): string[] {
  const list = listOf(row)
  if (list.length) return list
  const marked = Array.from(row.content.matchAll(marker), ([, address]) => address!)
  return marked.filter((address) => sharedPicture(address))
}

/** Asked of every reply at each redraw. */
export const hasPictures = (row: ChatMessage) =>
  !!orderOf(row) || !!row.aiImageUrls || row.content.includes('[AI_IMAGE:')

/**
 * Attaching the same address twice doesn't double it; the unchanged list is saved again, and true
 * still means that it was stored.
 */
export const attachPicture = (room: ChatRoom, row: ChatMessage, url: string) => {
  const list = listOf(row)
  return saveList(room, row, list.includes(url) ? list : [...list, url])
}

async function saveList(room: ChatRoom, row: ChatMessage, list: string[]): Promise<boolean> {
  const aiImageUrls = JSON.stringify(list)
  // `before` is the list's text exactly as the row holds it, not written anew, or empty when there
  // is none.
  const data = { chatId: chatIdOf(row), aiImageUrls, before: row.aiImageUrls ?? '' }
  const isSaved = await save(requestUrl.updateChatAiImages, data)
  if (isSaved) changeRow(room, row.id, { aiImageUrls })
  return isSaved
}

/**
 * Turns a lost answer into false, so callers have one kind of failure to handle.
 */
async function save(url: string, data: object): Promise<boolean> {
  try {
    return (await http.post(url, { data, background: true })).statusCode === 200
  } catch (error) {
    console.warn('The pictures of a reply were not saved:', error)
    return false
  }
}

export async function deleteAiImage(room: ChatRoom, row: ChatMessage, url: string) {
  const answer = await askDialog({
    title: t('chat.confirm'),
    content: t('chat.deleteImageConfirm'),
    dangerous: true,
    maskClosable: true,
  })
  if (answer !== 'confirmed') return
  const list = listOf(row)
  const isDeleted = await (list.length
    ? saveList(
        room,
        row,
        list.filter((address) => address !== url),
      )
    : removeMarker(room, row, `[AI_IMAGE:${url}]`))
  toast(t(isDeleted ? 'chat.deleted' : 'chat.deleteFailed'))
}

/** The reply is saved as it was received, with what isn't shown of it. */
async function removeMarker(room: ChatRoom, row: ChatMessage, mark: string): Promise<boolean> {
  // Without a `received` text, `content` stands in for it, so the mark is taken out of both.
  const { content, received = content } = row
  const change = { content: content.replace(mark, ''), received: received.replace(mark, '') }
  const isSaved = await save(requestUrl.rewriteChat, {
    chatId: chatIdOf(row),
    content: change.received,
  })
  if (isSaved) changeRow(room, row.id, change)
  return isSaved
}
