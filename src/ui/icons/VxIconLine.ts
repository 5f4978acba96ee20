import { icon } from './icon'

export default icon(
  '<path d="M12 3.5c-5.2 0-9.2 3.3-9.2 7.4 0 3.7 3.2 6.6 7.6 7.2l.4 2.9c4.4-2 10.4-5.6 10.4-10.1 0-4.1-4-7.4-9.2-7.4zM7.5 9v4h2M12 9v4M15 13V9l2.2 4V9"/>',
)
