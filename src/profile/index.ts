export { noticePage } from './notices/noticePage'
