import { t } from '@/i18n'

export interface TagOption {
  value: string
  name: string
}

/** Feeds that are no kind of card. */
const feeds = ['featured', 'recommend', 'trending', 'total']

/** What cards can be narrowed down to: the themes of the service, else those that always exist. */
export const cardTypeOptions = (tags: readonly TagOption[]): TagOption[] =>
  tags.length
    ? tags.filter(({ value }) => value && !feeds.includes(value))
    : [
        { value: '男神', name: t('square.cardTypeMaleGod') },
        { value: '女神', name: t('square.cardTypeGoddess') },
        { value: '系统', name: t('square.cardTypeSystem') },
        { value: '原创角色', name: t('square.cardTypeOriginal') },
        { value: '二次元,游戏动漫', name: t('square.cardTypeAnime') },
        { value: '影视小说', name: t('square.cardTypeMovie') },
        { value: '互动剧情', name: t('square.cardTypeInteractive') },
        { value: '其他', name: t('square.cardTypeOther') },
      ]
