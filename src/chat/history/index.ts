export { askToRewind } from './askToRewind'
export * from './recapHandOver'
export { forgetReplyEdit } from './replyEdit'
