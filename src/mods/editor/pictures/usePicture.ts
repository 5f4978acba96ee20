import { computed, reactive, ref, shallowRef } from 'vue'
import { loginCheck } from '@/account'
import { t, type TextKey } from '@/i18n'
import { pickImages } from '@/platform/photoPicker'
import { isCancelled } from '@/platform/pick'
import { toast } from '@/ui/dialogs/toast'
import { useLatest } from '@/ui/lazy/useLatest'
import { uploadCreatorImage, type CreatorImage } from '../../client/creatorImages'
import { noPicture, type SlotPicture, type SlotState } from './slots'

/**
 * One of the two pictures of a mod. What happens to it is told beside it, so that whatever is
 * cancelled leaves the picture as it was.
 */
export function usePicture() {
  const picture = ref<SlotPicture>(noPicture())
  /** From the tap until a part is cut out. */
  const isSelecting = ref(false)
  const isUploading = ref(false)
  /** The address of the file that is being cut. */
  const picked = ref('')
  /** What was cut and didn't arrive. */
  const unsent = shallowRef<File>()
  const ask = useLatest()

  /** Whatever was under way no longer counts. */
  function set(next: SlotPicture) {
    ask()
    unsent.value = undefined
    isSelecting.value = isUploading.value = false
    picture.value = next
  }

  async function pick() {
    if (!loginCheck('page')) return
    isSelecting.value = true
    try {
      const { tempFilePaths } = await pickImages({ count: 1 })
      picked.value = tempFilePaths[0] ?? ''
    } catch (error) {
      if (!isCancelled(error)) fail(error, 'mod.author.media.selectError')
    }
    isSelecting.value = !!picked.value
  }

  function cancelCut() {
    picked.value = ''
    isSelecting.value = false
  }

  async function upload(file: File) {
    const isLatest = ask()
    cancelCut()
    unsent.value = undefined
    isUploading.value = true
    try {
      const { imageId, imageUrl } = await uploadCreatorImage(file)
      if (isLatest()) picture.value = { imageId, imageUrl, state: 'uploaded-unsaved' }
    } catch (error) {
      if (!isLatest()) return
      unsent.value = file
      fail(error, 'mod.author.media.uploadError')
    } finally {
      if (isLatest()) isUploading.value = false
    }
  }

  function fail(error: unknown, message: TextKey) {
    console.warn('A picture of a mod was not taken:', error)
    picture.value = { ...picture.value, state: 'unavailable' }
    toast(t(message))
  }

  /** The picture with this id was saved with the mod, and waits to be looked at. */
  function markSaved(imageId: string) {
    const { state } = picture.value
    if (picture.value.imageId === imageId && state === 'uploaded-unsaved')
      picture.value = { ...picture.value, state: 'pending' }
  }

  return reactive({
    picture,
    picked,
    state: computed((): SlotState =>
      isSelecting.value ? 'selecting' : isUploading.value ? 'uploading' : picture.value.state,
    ),
    /** Also what has failed can be taken away, or it would stand in the way of a submission. */
    mayClear: computed(() => {
      const { imageId, imageUrl, state } = picture.value
      return Number(imageId) > 0 || !!imageUrl || state === 'unavailable'
    }),
    mayRetry: computed(() => !!unsent.value),
    retry: () => unsent.value && loginCheck('page') && upload(unsent.value),
    set,
    pick,
    cancelCut,
    upload,
    take: ({ imageId, imageUrl }: CreatorImage) => set({ imageId, imageUrl, state: 'accepted' }),
    clear: () => set(noPicture('0')),
    markSaved,
  })
}

export type Picture = ReturnType<typeof usePicture>
