/*
 * Stores in the session which sign-in provider the system lists last, with a translated name for
 * it. If the system lists none, the session stays untouched.
 */
import { hasText, loadTexts, t, type TextKey } from '@/i18n'
import { signInProviders } from '@/platform/signInProviders'
import { useSession } from './session'

const names: Record<string, TextKey> = {
  weixin: 'login.providerWeixin',
  qq: 'login.providerQQ',
  sinaweibo: 'login.providerSinaweibo',
  xiaomi: 'login.providerXiaomi',
  alipay: 'login.providerAlipay',
  baidu: 'login.providerBaidu',
  jd: 'login.providerJD',
  toutiao: 'login.providerToutiao',
  apple: 'login.providerApple',
  univerify: 'login.providerUniverify',
}

/** Notes the last way to sign in that the system offers. */
export async function getProvider() {
  const id = signInProviders().at(-1)
  if (!id) return
  // The login texts have to be there before `hasText` and `t` look into them. An id without a
  // known name is still stored, with an empty name.
  await loadTexts(['login'])
  const name = names[id]
  useSession().setProvider({ id, name: name && hasText(name) ? t(name) : '' })
}
