import { computed, reactive, ref, watch } from 'vue'
import { useLogin, useSession, type UserInfo } from '@/account'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { changesIn } from '@/ui/drafts/changesIn'
import { takeNewer } from '@/ui/drafts/takeNewer'
import { useNewest } from '@/ui/drafts/useNewest'
import { useUnsavedForm } from '@/ui/drafts/useUnsavedForm'
import { usePageEvent } from '@/ui/page/usePageEvent'
import { askForRecord } from './askForRecord'
import { saveProfile, uploadAvatar, type Profile } from './client'

const profileIn = ({ nickName, avatar, gender, authorDesc }: Partial<UserInfo>): Profile => ({
  nickName: nickName ?? '',
  avatar: avatar ?? '',
  gender: gender ?? '',
  authorDesc: authorDesc ?? '',
})

/** The user's record while it is edited. The session's own changes when the service has taken it. */
export function useProfileForm() {
  const session = useSession()
  const { getUserInfo } = useLogin()
  const original = ref(profileIn(session.userInfo))
  const form = reactive({ ...original.value })

  /** A newer record fills in what the user hasn't touched. */
  watch(
    () => session.userInfo,
    (user, before) => {
      takeNewer(form, original.value, profileIn(user))
      // Until then nobody knew what the service has.
      if (!before.accountId) original.value = profileIn(user)
    },
  )

  useNewest(
    async () => {
      const known = session.userInfo
      const { data } = await askForRecord()
      // What was saved meanwhile is newer.
      if (session.userInfo === known && data.accountId === known.accountId) return data
    },
    (user) => session.setUserInfo({ ...session.userInfo, ...profileIn(user) }),
  )

  const hasLoaded = () => !!session.userInfo.accountId
  const unsaved = useUnsavedForm('profile_draft', form, () => original.value, { hasLoaded })

  /** A picture of this device, which the service hasn't got yet. */
  const picked = ref('')
  usePageEvent('handClickPicture', ({ headpicture }) => (picked.value = headpicture))

  /** Answers what went wrong, in words for the user. */
  async function save(): Promise<string | undefined> {
    const sent = picked.value
    if (sent) {
      const url = await uploadAvatar(sent)
      if (!url) return t('userinfo.upload_failed')
      form.avatar = url
      if (picked.value === sent) picked.value = ''
    }
    const { epoch } = session
    const change = changesIn(form, original.value)
    const arrived = unsaved.send()
    if (Object.keys(change).length) {
      const { ok, data } = await saveProfile(change)
      if (!ok) return reasonOr(t('userinfo.save_failed'), data)
    }
    Object.assign(original.value, change)
    arrived()
    if (session.epoch !== epoch) return undefined
    // Who has taken their name away gets one from the service.
    const isNameless = change.nickName?.trim() === ''
    const { nickName } = session.userInfo
    session.setUserInfo({ ...session.userInfo, ...change, ...(isNameless && { nickName }) })
    if (isNameless) await getUserInfo()
    return undefined
  }

  return { form, avatar: computed(() => picked.value || form.avatar), save }
}
