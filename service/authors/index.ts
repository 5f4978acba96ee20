import { banEndpoint } from './ban'
import { hiddenAuthorEndpoints } from './hidden'
import { authorPageEndpoints } from './page'

export const authorEndpoints = [...authorPageEndpoints, ...hiddenAuthorEndpoints, banEndpoint]
