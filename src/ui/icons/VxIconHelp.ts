import { icon } from './icon'

export default icon(
  '<circle cx="12" cy="12" r="9"/><path d="M9.3 9.5a2.7 2.7 0 0 1 5.3.7c0 1.8-2.6 2.3-2.6 3.8M12 17.2h.01"/>',
)
