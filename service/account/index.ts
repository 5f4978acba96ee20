import { documentEndpoints } from './documents'
import { emailLogin, sendEmailCode } from './emailSignIn'
import { messagingToken } from './messaging'
import { appleLogin, googleLogin, googleWebLogin } from './providerSignIn'
import { changeUserInfo, userInfo } from './userInfo'
import { validateWebJumpToken } from './webJump'

export const accountEndpoints = [
  sendEmailCode,
  emailLogin,
  appleLogin,
  googleLogin,
  googleWebLogin,
  validateWebJumpToken,
  userInfo,
  changeUserInfo,
  messagingToken,
  ...documentEndpoints,
]
