/*
 * Holds the state behind the field in which a comment or an answer is written. Text and pictures
 * live in the thread's `writing`, so this only adds picking, uploading and sending. A send takes a
 * snapshot, uploads its pictures one after another, creates the comment, and only then clears what
 * was sent and adds the comment to the thread. A failure on the way ends in a toast and leaves the
 * draft for another try.
 */
import { computed, reactive, ref, toRefs } from 'vue'
import { loginCheck } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { uploadFile } from '@/api/upload'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { pickImages } from '@/platform/photoPicker'
import { isCancelled } from '@/platform/pick'
import { toast } from '@/ui/dialogs/toast'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { createComment } from './client'
import type { Thread } from './useThread'
import type { Picture } from './useWriting'

const mostPictures = 3

/** What somebody is writing below a role. It stays until the service has taken it. */
export function useComposer(thread: Thread) {
  const { roleId, writing } = thread
  const { text, pictures } = toRefs(writing)
  const hasEmoji = ref(false)

  const placeholder = computed(() => {
    // Compared with undefined, so that an answer to somebody with an empty name still gets the
    // reply placeholder.
    const name = thread.answering?.replyToNickName
    return name === undefined ? t('comment.placeholder') : t('comment.replyPlaceholder', { name })
  })

  async function addPictures() {
    if (!loginCheck('page')) return
    const left = mostPictures - pictures.value.length
    if (left <= 0) return toast(t('comment.maxImages'))
    try {
      const { tempFilePaths } = await pickImages({ count: left })
      // With 2 pictures there, `left` is 1; the slice keeps to that even if the picker returns
      // more.
      pictures.value.push(...tempFilePaths.slice(0, left).map((path) => ({ path })))
    } catch (error) {
      if (!isCancelled(error)) console.warn('No picture could be chosen:', error)
    }
  }

  /** Answers what went wrong, if anything did. */
  async function uploadAll(chosen: Picture[]): Promise<string | undefined> {
    for (const picture of chosen) {
      // Already uploaded by an earlier try that failed later on.
      if (picture.url) continue
      const answer = await uploadFile(requestUrl.putFile, {
        file: picture.path,
        name: 'image',
      }).catch((error: unknown) => console.warn('A picture was not sent:', error))
      if (answer?.statusCode === 200) picture.url = answer.data?.url
      // An answer with status 200 but no address counts as a failure too.
      if (!picture.url) return reasonOr(t('comment.uploadFailed'), answer?.data)
    }
    return undefined
  }

  const [send, isSending] = useOneAtATime(async () => {
    if (!loginCheck('page') || !isWritten.value) return
    // Taken before the first await, so words typed during the upload belong to the next comment.
    const { content, pictures: sent, answered, arrived } = writing.send()
    const fault = await uploadAll(sent)
    if (fault) return toast(fault)
    const imageUrls = sent.map(({ url }) => url).join(',')
    // Without pictures the empty string spreads to nothing, and the field is left out.
    const comment = { roleId, content, ...(imageUrls && { imageUrls }), ...answered }
    const outcome = await createComment(comment)
    if (!outcome.ok) return toast(reasonOr(t('comment.sendFailed'), outcome.data))
    arrived()
    hasEmoji.value = false
    thread.add(comment, outcome.data.commentId)
  })

  const isWritten = computed(() => text.value.trim() !== '' || pictures.value.length > 0)
  const isReady = computed(() => !isSending.value && isWritten.value)

  return reactive({
    text,
    pictures,
    hasEmoji,
    placeholder,
    addPictures,
    send,
    isSending,
    isReady,
  })
}
