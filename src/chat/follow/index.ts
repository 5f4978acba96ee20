export { roleIdOf, useChatFollow, type FollowUpdateItem } from './chatFollow'
export { markRoleViewed } from './markViewed'
export {
  DEFAULT_SORT,
  getFollowSortOrder,
  setFollowSortOrder,
  VALID_SORTS,
  type FollowSort,
} from './sortOrder'
