import { computed, ref } from 'vue'
import { pickImages } from '@/platform/photoPicker'
import { isCancelled } from '@/platform/pick'
import { usePageEvent } from '@/ui/page/usePageEvent'
import { changeDraft, roleDraft } from '../../draft'
import { tell } from '../client'
import { useOpenRole } from '../useOpenRole'
import { localCopyOf } from './localCopy'
import { sendPicture } from './sendPicture'
import { useLostPictures } from './useLostPictures'

declare module '@/platform/events' {
  interface PageEvents {
    /** A cropped picture, by its address. */
    handClickPicture: { headpicture: string }
    /** A picture that was drawn for the role. */
    selectRoleImage: { roleImage: string }
  }
}

/** The picture of the role in the making, and the avatar that is cut out of it. */
export function useRolePicture() {
  useOpenRole()
  const lost = useLostPictures()
  const there = (address = '') => (lost.has(address) ? '' : address)
  const picture = computed(() => there(roleDraft().roleBackground))
  const avatar = computed(() => there(roleDraft().roleAvatar))

  /** The picture as a file of this device: just picked, or downloaded for the cropper. */
  const local = ref<{ path: string; of?: string }>()
  const localPath = computed(() => {
    const { path = '', of } = local.value ?? {}
    return of === undefined || of === picture.value ? path : ''
  })
  const isUploading = ref(false)
  let newest = 0
  /** The avatar was cut out of the picture that is still being sent. */
  let isCutAhead = false

  async function pick() {
    const path = await pickImages({ count: 1 }).then(
      ({ tempFilePaths }) => tempFilePaths[0],
      (error) => void (isCancelled(error) || console.warn('No picture was picked:', error)),
    )
    if (path) await send(path)
  }

  async function send(path: string) {
    const own = ++newest
    const { draftId } = roleDraft()
    isCutAhead = false
    local.value = { path }
    isUploading.value = true
    const sent = await sendPicture(path)
    // Another picture has taken its place meanwhile, or none.
    if (own !== newest) return
    isUploading.value = false
    if ('url' in sent) {
      changeDraft({ roleBackground: sent.url, ...(!isCutAhead && { roleAvatar: '' }) }, draftId)
      local.value = { path, of: sent.url }
    } else {
      local.value = undefined
      if (isCutAhead) changeDraft({ roleAvatar: '' }, draftId)
      await tell(sent.error)
    }
  }

  /** The avatar belonged to the picture before. */
  function take(roleBackground: string) {
    newest++
    isUploading.value = false
    local.value = undefined
    changeDraft({ roleBackground, roleAvatar: '' })
  }

  let loading: Promise<string> | undefined
  /** Rejects when the picture can't be had. */
  async function fileForCropper(): Promise<string> {
    if (localPath.value) return localPath.value
    const of = picture.value
    loading ??= localCopyOf(of).finally(() => (loading = undefined))
    const path = await loading
    if (of === picture.value) local.value = { path, of }
    return path
  }

  usePageEvent('handClickPicture', ({ headpicture }) => {
    // An address of this device is dead after a reload.
    if (!headpicture.startsWith('http')) return
    isCutAhead = isUploading.value
    changeDraft({ roleAvatar: headpicture })
  })
  usePageEvent('selectRoleImage', ({ roleImage }) => take(roleImage))

  return {
    picture,
    avatar,
    isUploading,
    shown: computed(() => there(localPath.value) || picture.value),
    lost,
    pick,
    remove: () => take(''),
    fileForCropper,
  }
}
