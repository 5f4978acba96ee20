export { getProvider } from './loginProviders'
export { useSession } from './session'
export { useLogin } from './useLogin'
export type { UserInfo } from './userInfo'
