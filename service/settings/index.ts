/*
 * Joins the user-defined, model and voice endpoints into one list.
 */
import { modelEndpoints } from './models'
import { userDefineEndpoints } from './userDefine'
import { voiceEndpoints } from './voices'

export const settingsEndpoints = [...userDefineEndpoints, ...modelEndpoints, ...voiceEndpoints]
