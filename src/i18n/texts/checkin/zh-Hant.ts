/*
 * Traditional Chinese name of the check-in task for leaving a comment.
 */
import type en from './en'

export default {
  'checkin.task_leave_comment': '在角色頁留言',
} satisfies Partial<Record<keyof typeof en, string>>
