import type { UserInfo } from '@/account'
import { afterLostAnswer } from '@/api/afterLostAnswer'
import { createOnce } from '@/api/createOnce'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { post } from '@/api/post'
import { uploadFile } from '@/api/upload'
import { changesIn } from '@/ui/drafts/changesIn'
import { isSame } from '@/ui/drafts/draftContent'
import { isAccountKnown } from './isAccountKnown'

/** What the user can change of the own record. */
export type Profile = Pick<UserInfo, 'nickName' | 'avatar' | 'gender' | 'authorDesc'>

declare module '@/api/answers' {
  interface Answers {
    'POST /ai/character/changeUserInfo': object
    'POST /ai/character/deleteAccount': object
  }
}

/** Answers the address of the picture; nothing when it could not be sent. */
export async function uploadAvatar(file: string): Promise<string | undefined> {
  try {
    const { statusCode, data } = await uploadFile(requestUrl.putFile, { file, name: 'image' })
    if (statusCode === 200 && data?.url) return data.url
    console.warn('The avatar was refused', statusCode)
  } catch (error) {
    console.warn('The avatar could not be sent', error)
  }
  return undefined
}

/** Saves what has changed. Without an answer the record tells whether it came through. */
export const saveProfile = async (change: Partial<Profile>) =>
  afterLostAnswer(await post(requestUrl.changeUserInfo, change), async () => {
    const stored: Partial<Profile> = await load(requestUrl.getUserInfo)
    return isSame(changesIn(stored, change), {})
  })

/** An account that the service no longer knows after a lost answer is deleted. */
export const deleteAccount = createOnce(
  (sent: object) => post(requestUrl.deleteAccount, sent),
  async () => ((await isAccountKnown()) ? [] : [{}]),
)
