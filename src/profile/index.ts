export { noticePage } from './notices/noticePage'
export { previewOf } from './notices/preview'
