/** The assistants with whom a user talks a new role into being. */
export const ROLE_IDS = {
  GAME_CARD_CREATOR: '653dc9c3-de45-4879-beae-08b02eb4bf73',
  STORY_CARD_CREATOR: 'a07f972b-605d-4722-9908-2452d0124948',
  NON_V3_STORY_CARD_CREATOR: '12009c12-fffd-47d5-8a43-4f153d90a98b',
  NON_V3_GAME_CARD_CREATOR: 'fb99cbce-ce91-408f-ada9-942497340e81',
  GAME_CARD_CREATOR_SHADOW: 'a1b2c3d4-9e2d-4f7e-8a45-d3c7f9e2b0a1',
  STORY_CARD_CREATOR_SHADOW: '2faf9aaf-bb8a-4e4c-9ca0-189201c0aca1',
} as const

/** Choices of theirs that mean the room’s own button. They offer the first of their language. */
export const GENERATE_CARD_NOW_LABELS = {
  'zh-Hans': ['✨ 直接生成卡片', '直接生成卡片', '✨ 直接生成游戏卡', '直接生成游戏卡'],
  'zh-Hant': ['✨ 直接生成遊戲卡', '直接生成遊戲卡'],
  en: [
    '✨ Generate card now',
    'Generate card now',
    'Generate the card now',
    'Generate game card now',
  ],
  ja: ['✨ カードを直接生成', 'カードを直接生成', 'ゲームカードを直接生成'],
  ko: ['✨ 카드 직접 생성', '카드 직접 생성', '게임 카드 직접 생성'],
} as const

interface Conversation {
  /** What the service thinks of it, once it has answered. */
  readiness?: { ready?: boolean } | null
  userMessageCount?: number
}

/** Whether a conversation holds enough to make a card of it. */
export function canGenerateCard({ readiness, userMessageCount }: Conversation = {}): boolean {
  return Number.isFinite(userMessageCount) && userMessageCount! >= 1 && readiness?.ready !== false
}
