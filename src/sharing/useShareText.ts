import { computed, ref, shallowRef } from 'vue'
import { useSession } from '@/account'
import { tify } from '@/i18n'
import { resolveRoleShareUrl } from '@/roles'
import { useLatest } from '@/ui/late/useLatest'
import { writeShareText, type SharedRole } from './client'

interface LinkedRole extends SharedRole {
  roleEntry?: string
}

/**
 * A role's link and what is said with it. Both are there at once; the service adds its words, and
 * the code that the link carries from then on.
 */
export function useShareText(ownCode = '') {
  const role = shallowRef<LinkedRole>({ roleId: '' })
  const inviteCode = ref(ownCode || useSession().accountId)
  /** Empty until the service has written them. */
  const words = ref('')
  const isWriting = ref(false)
  const link = computed(() => resolveRoleShareUrl(role.value, { inviteCode: inviteCode.value }))

  const ask = useLatest()
  async function begin(shared: LinkedRole) {
    role.value = shared
    words.value = ''
    isWriting.value = true
    const isLatest = ask()
    const written = await writeShareText(shared)
    if (!isLatest()) return
    isWriting.value = false
    words.value = tify(written.shareText ?? '')
    if (written.inviteCode) inviteCode.value = written.inviteCode
  }

  return { begin, words, isWriting, link, inviteCode }
}
