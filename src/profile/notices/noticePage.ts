import type { PageUrl } from '@/platform/pages'

/** The page that shows an announcement whole. Its texts may have been cut in mid-character. */
export const noticePage = ({ title = '', content = '' }: { title?: string; content?: string }) =>
  `/pages/mine/noticeDetail?${new URLSearchParams({ title, content })}` as PageUrl
