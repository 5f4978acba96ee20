/*
 * Gathers the endpoints for email sign-in and the profile into one list.
 */
import { emailLogin, sendEmailCode } from './emailSignIn'
import { changeUserInfo, userInfo } from './userInfo'

export { seedAccounts } from './seed'

export const accountEndpoints = [sendEmailCode, emailLogin, userInfo, changeUserInfo]
