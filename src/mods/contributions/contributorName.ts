import { encrypt } from '@/api/cipher'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { settings } from '@/platform/settings'

/** What a contributor is called; a number where their profile can't be had. */
export async function contributorName(accountId: number): Promise<string> {
  const number = `#${accountId}`
  try {
    const hidden = encrypt(String(accountId), settings.cipherKey)
    const { nickName } = await load(requestUrl.getPublicInfo, { accountId: hidden })
    return nickName || number
  } catch {
    return number
  }
}
