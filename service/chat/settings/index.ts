/*
 * Joins the endpoints of the settings modules into one list, in this order.
 */
import { modelEndpoints } from './models'
import { templateEndpoints } from './templates'
import { uptimeEndpoints } from './uptime'
import { userDefineEndpoints } from './userDefine'

export const settingsEndpoints = [
  ...userDefineEndpoints,
  ...modelEndpoints,
  ...uptimeEndpoints,
  ...templateEndpoints,
]
