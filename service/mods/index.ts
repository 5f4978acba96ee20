import { endpoint } from '../frame/endpoint'
import { text } from '../frame/fields'

/** The mods of a role. None are offered yet. */
const list = endpoint('GET', '/ai/role/mod/list', { fields: { roleId: text } }, () => ({
  items: [],
  templateRenderEnabled: true,
}))

export const modEndpoints = [list]
