/*
 * Holds the fixed wording of the page's head for each interface language: search description,
 * keywords, preview texts and breadcrumb names. It is plain data without logic, picked by locale
 * code, so a reader of the table needs no fallback once it has a valid `LocaleCode`.
 */
import type { LocaleCode } from '@/i18n/languages'

interface HeadTexts {
  description: string
  /**
   * One string, parted by commas, not a list.
   */
  keywords: string
  /** Of previews. */
  title: string
  /**
   * Shorter than `description`: in each language it drops the mention of Velmora but keeps the
   * call to start free.
   */
  ogDescription: string
  /**
   * Shorter still, without that call. A change to the shared opening has to be made in all three
   * texts.
   */
  twitterDescription: string
  /** Square, chat and sign-in. */
  breadcrumb: readonly [string, string, string]
}

/**
 * The `Record` type makes a locale without texts a compile error. For example, a browser set to
 * zh-TW gets 'zh-Hant' from `browserLanguage`, and that key gives '廣場' as the first breadcrumb.
 */
export const headTexts: Record<LocaleCode, HeadTexts> = {
  en: {
    description:
      'Chat with your favorite anime characters in real-time. Feel the butterflies of romance! Velmora is here for you 24/7. Start free now!',
    keywords:
      'AI romance, anime chat, virtual girlfriend, real-time chat, romance experience, Velmora',
    title: 'Romance, Conversation, All with AI | Velmora',
    ogDescription:
      'Chat with your favorite anime characters in real-time. Feel the butterflies of romance! Start free now!',
    twitterDescription:
      'Chat with your favorite anime characters in real-time. Feel the butterflies of romance!',
    breadcrumb: ['Square', 'Chat', 'Login Verification'],
  },
  ja: {
    description:
      '好みの二次元キャラとリアルタイム会話。恋人気分のドキドキを体験！Velmora でいつでもチャット、今すぐ無料で！',
    keywords: 'AI 恋人, AI 彼女, 二次元恋愛, 恋愛体験, リアルタイム会話, Velmora',
    title: '恋愛も会話も、すべてAIと。| Velmora',
    ogDescription: '好みの二次元キャラとリアルタイム会話。恋人気分のドキドキを体験！今すぐ無料で！',
    twitterDescription: '好みの二次元キャラとリアルタイム会話。恋人気分のドキドキを体験！',
    breadcrumb: ['広場', '対話', 'ログイン認証'],
  },
  ko: {
    description:
      '좋아하는 애니메이션 캐릭터와 실시간 대화. 설레는 연애 감정을 경험하세요! Velmora가 언제나 함께합니다. 지금 무료로 시작!',
    keywords: 'AI 연애, 애니메이션 채팅, 가상 여자친구, 실시간 대화, 연애 체험, Velmora',
    title: '연애도 대화도, 모두 AI와 함께 | Velmora',
    ogDescription:
      '좋아하는 애니메이션 캐릭터와 실시간 대화. 설레는 연애 감정을 경험하세요! 지금 무료로!',
    twitterDescription: '좋아하는 애니메이션 캐릭터와 실시간 대화. 설레는 연애 감정을 경험!',
    breadcrumb: ['검색', '대화', '로그인 인증'],
  },
  'zh-Hans': {
    description:
      '与喜欢的二次元角色实时对话，体验心动的恋爱感觉！Velmora 随时陪你聊天，立即免费开始！',
    keywords: 'AI恋爱, 二次元聊天, 虚拟女友, 实时对话, 恋爱体验, Velmora',
    title: '恋爱、对话，一切交给 AI | Velmora',
    ogDescription: '与喜欢的二次元角色实时对话，体验心动的恋爱感觉！立即免费开始！',
    twitterDescription: '与喜欢的二次元角色实时对话，体验心动的恋爱感觉！',
    breadcrumb: ['广场', '对话', '登录验证'],
  },
  'zh-Hant': {
    description:
      '與喜歡的二次元角色即時對話，體驗心動的戀愛感覺！Velmora 隨時陪你聊天，立即免費開始！',
    keywords: 'AI戀愛, 二次元聊天, 虛擬女友, 即時對話, 戀愛體驗, Velmora',
    title: '戀愛、對話，一切交給 AI | Velmora',
    ogDescription: '與喜歡的二次元角色即時對話，體驗心動的戀愛感覺！立即免費開始！',
    twitterDescription: '與喜歡的二次元角色即時對話，體驗心動的戀愛感覺！',
    breadcrumb: ['廣場', '對話', '登錄驗證'],
  },
}
