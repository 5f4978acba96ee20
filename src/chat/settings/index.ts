export { defaultUserDefine, type UserDefine } from './userDefine'
