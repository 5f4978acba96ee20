import { roleEndpoints as details } from './detail'
import { previewPageEndpoints } from './previewPage'
import { reportProblem } from './report'

export const roleEndpoints = [...details, ...previewPageEndpoints, reportProblem]
