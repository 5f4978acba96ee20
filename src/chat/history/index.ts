export * from './recapHandOver'
export { forgetReplyEdit } from './replyEdit'
