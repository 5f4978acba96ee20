import { endpoint } from '../../../frame/endpoint'
import { claimFree } from './claim'
import { purchaseEndpoints } from './purchase'
import { quote } from './quote'

/** Whether anything can be acquired at present. */
const rollout = endpoint('GET', '/ai/mod/market/rollout', { code: 0 }, () => ({
  acquisitionEnabled: true,
}))

/** How mods change hands: for nothing, or for points. */
export const commerceEndpoints = [rollout, quote, claimFree, ...purchaseEndpoints]
