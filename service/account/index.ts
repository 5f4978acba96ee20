import { deleteAccount } from './deleteAccount'
import { emailLogin, sendEmailCode } from './emailSignIn'
import { messagingToken } from './messaging'
import { appleLogin, googleLogin, googleWebLogin } from './providerSignIn'
import { changeUserInfo, userInfo } from './userInfo'
import { validateWebJumpToken } from './webJump'

export { seedAccounts } from '../seeds/accounts'

export const accountEndpoints = [
  sendEmailCode,
  emailLogin,
  appleLogin,
  googleLogin,
  googleWebLogin,
  validateWebJumpToken,
  userInfo,
  changeUserInfo,
  deleteAccount,
  messagingToken,
]
