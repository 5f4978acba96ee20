import { offerSignIn, useSession } from '@/account'

/** Does what only members can. Guests are told how to become one. */
export function useMember() {
  const session = useSession()
  return (act: () => unknown) => void (session.hasLogin ? act() : offerSignIn())
}
