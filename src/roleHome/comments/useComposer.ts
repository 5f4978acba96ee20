import { computed, reactive, ref, watch } from 'vue'
import { loginCheck } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { uploadFile } from '@/api/upload'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { pickImages } from '@/platform/photoPicker'
import { isCancelled } from '@/platform/pick'
import { toast } from '@/ui/toast'
import { useOneAtATime } from '@/ui/useOneAtATime'
import { createComment, type NewComment } from './client'
import type { Thread } from './useThread'

const mostPictures = 3

interface Picture {
  path: string
  /** Once the service has it, so that another try needs not send it again. */
  url?: string
}

/** What somebody is writing below a role. It stays until the service has taken it. */
export function useComposer(thread: Thread) {
  const text = ref('')
  const pictures = ref<Picture[]>([])

  const placeholder = computed(() => {
    const name = thread.answering?.comment.accountNickName
    return name === undefined ? t('comment.placeholder') : t('comment.replyPlaceholder', { name })
  })

  async function addPictures() {
    if (!loginCheck('page')) return
    const left = mostPictures - pictures.value.length
    if (left <= 0) return toast(t('comment.maxImages'))
    try {
      const { tempFilePaths } = await pickImages({ count: left })
      pictures.value.push(...tempFilePaths.slice(0, left).map((path) => ({ path })))
    } catch (error) {
      if (!isCancelled(error)) console.warn('No picture could be chosen:', error)
    }
  }

  /** Answers whether all pictures are on the service. */
  async function uploadAll(): Promise<boolean> {
    for (const picture of pictures.value) {
      if (picture.url) continue
      const answer = await uploadFile(requestUrl.putFile, {
        file: picture.path,
        name: 'image',
      }).catch((error: unknown) => console.warn('A picture was not sent:', error))
      if (answer?.statusCode === 200) picture.url = answer.data?.url
      if (!picture.url) return false
    }
    return true
  }

  const [send, isSending] = useOneAtATime(async () => {
    if (!loginCheck('page')) return
    const content = text.value.trim()
    if (!content && !pictures.value.length) return
    if (!(await uploadAll())) return toast(t('comment.uploadFailed'))
    const comment = { roleId: thread.roleId, content, ...picturesSent(), ...answered() }
    const outcome = await createComment(comment)
    if (!outcome.ok) return toast(reasonOr(t('comment.sendFailed'), outcome.data))
    text.value = ''
    pictures.value = []
    thread.answering = undefined
    thread.add(comment, outcome.data.commentId)
  })

  const picturesSent = () =>
    pictures.value.length ? { imageUrls: pictures.value.map(({ url }) => url).join(',') } : {}

  function answered(): Pick<NewComment, 'parentId' | 'rootId' | 'replyToNickName'> {
    if (!thread.answering) return {}
    const { comment, root } = thread.answering
    return {
      parentId: comment.commentId,
      rootId: root.commentId,
      replyToNickName: comment.accountNickName,
    }
  }

  const isReady = computed(
    () => !isSending.value && (text.value.trim() !== '' || pictures.value.length > 0),
  )

  /** Calls back when somebody is to be answered, for the field to take the focus. */
  const onAnswer = (focus: () => void) =>
    watch(
      () => thread.answering,
      (target) => target && focus(),
    )

  return reactive({ text, pictures, placeholder, addPictures, send, isSending, isReady, onAnswer })
}
