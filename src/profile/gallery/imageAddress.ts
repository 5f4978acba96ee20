import { cfImageMobile } from '@/api/images'
import { settings } from '@/platform/settings'

/** The address of a picture at about this size. Some hosts only give it out as it is. */
export function imageAddress(address = '', size: number): string {
  if (settings.objectHosts.some((host) => address.includes(host))) return address
  return cfImageMobile(address, size <= 100 ? 'avatarMedium' : 'roleBackgroundMedium')
}
