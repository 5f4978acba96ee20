import { useSession } from '@/account'
import type { PageQuery } from '@/platform/pages'

/** Whether the address of a room is a link from a friend, opened without an account: they talk at once. */
export const isGuestChat = ({ inviteCode }: PageQuery) => !!inviteCode && !useSession().hasLogin
