import { requestUrl } from '@/api/endpoints'
import { signedHeaders } from '@/api/headers'
import { joinAddress } from '@/api/http'
import { request } from '@/platform/request'
import { API_BASE } from '@/platform/settings'

/** Asks past `http`, which ends the session of an account that is gone and tells the user so. */
export async function isAccountKnown(): Promise<boolean> {
  const url = joinAddress(API_BASE, requestUrl.getUserInfo)
  const { statusCode } = await request({ url, method: 'GET', header: signedHeaders(url) })
  if (statusCode !== 200 && statusCode !== 401) throw new Error('Nobody knows of the account')
  return statusCode === 200
}
