import { t } from '@/i18n'

const minute = 60_000

/** How long ago something was written, in a word; after a month its day. */
export function timeLabel(createTime: string, now = Date.now()): string {
  if (!createTime) return ''
  const time = new Date(createTime)
  const minutes = Math.floor((now - time.getTime()) / minute)
  const [hours, days] = [Math.floor(minutes / 60), Math.floor(minutes / 1440)]
  if (minutes < 1) return t('comment.timeJustNow')
  if (minutes < 60) return t('comment.timeMinutes', { count: minutes })
  if (hours < 24) return t('comment.timeHours', { count: hours })
  if (days < 30) return t('comment.timeDays', { count: days })
  return `${time.getMonth() + 1}/${time.getDate()}`
}
