import { documentEndpoints } from './documents'
import { emailLogin, sendEmailCode } from './emailSignIn'
import { messagingToken } from './messaging'
import { appleLogin, googleLogin, googleWebLogin } from './providerSignIn'
import { logout } from './signOut'
import { changeUserInfo, userInfo } from './userInfo'
import { validateWebJumpToken } from './webJump'

export const accountEndpoints = [
  sendEmailCode,
  emailLogin,
  appleLogin,
  googleLogin,
  googleWebLogin,
  validateWebJumpToken,
  logout,
  userInfo,
  changeUserInfo,
  messagingToken,
  ...documentEndpoints,
]
