import { useSession } from '@/account'
import { navigateTo } from '@/platform/pages'

/** Guests sign in first: nothing that they fill in could be taken. */
export const openUpload = () =>
  navigateTo(useSession().hasLogin ? '/pages/create/voiceUpload' : '/pages/login/verify-login')
