import { computed, ref, shallowRef } from 'vue'
import { useSession } from '@/account'
import { t, tify } from '@/i18n'
import { resolveRoleShareUrl } from '@/roles'
import { useLatest } from '@/ui/lazy/useLatest'
import { writeShareText, type SharedRole } from './client'
import type { ShareSubject } from './subject'

type LinkedRole = SharedRole & Pick<ShareSubject, 'roleEntry' | 'roleVisibility' | 'accountId'>

/**
 * A role's link and what is said with it. Both are there at once; the service adds its words, and
 * the code that the link carries from then on.
 */
export function useShareText(ownCode = '') {
  const role = shallowRef<LinkedRole>({ roleId: '' })
  const { accountId } = useSession()
  const inviteCode = ref(ownCode || accountId)
  /** Empty until the service has written them. */
  const words = ref('')
  const isWriting = ref(false)
  const isPrivate = ref(false)
  /** Why nothing can be shared. */
  const noLink = computed(() => {
    if (!isPrivate.value) return
    if (String(role.value.accountId) !== accountId) return t('share.notPublic')
    return t(role.value.roleVisibility === 'waitReview' ? 'share.inReview' : 'common.private')
  })
  const link = computed(() => resolveRoleShareUrl(role.value, { inviteCode: inviteCode.value }))

  const ask = useLatest()
  async function begin(shared: LinkedRole) {
    role.value = shared
    words.value = ''
    isPrivate.value = ['private', 'waitReview'].includes(shared.roleVisibility ?? '')
    isWriting.value = true
    const isLatest = ask()
    const written = await writeShareText(shared)
    if (!isLatest()) return
    isWriting.value = false
    words.value = tify(written.shareText ?? '')
    if (written.isPrivate) isPrivate.value = true
    if (written.inviteCode) inviteCode.value = written.inviteCode
  }

  return { begin, words, isWriting, link, noLink, inviteCode }
}
