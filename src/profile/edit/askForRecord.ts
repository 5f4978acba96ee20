import type { UserInfo } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { signedHeaders } from '@/api/headers'
import { joinAddress } from '@/api/http'
import { request } from '@/platform/request'
import { API_BASE } from '@/platform/settings'

/** Asks past `http`, which ends a session that is over, and tells the user so. */
export function askForRecord() {
  const url = joinAddress(API_BASE, requestUrl.getUserInfo)
  return request<Partial<UserInfo>>({ url, header: signedHeaders(url) })
}
