/*
 * Tells how a card is written for the role that a room talks to. The table is keyed by the ids in
 * `ROLE_IDS`, and `satisfies` checks it against them. A role outside the table is no base card
 * creator, yet still gets the `story` way.
 */
import { ROLE_IDS } from '@/studio'
import type { ChatRoom } from '../room'

/** How a card is made of the conversation. */
interface CardWriting {
  summaryMode: 'smart' | 'none'
  /** The card gets HTML replies in place of card markup. */
  skipV3: boolean
  creatorType: 'game' | 'story' | 'plain_story' | 'plain_game'
}

/**
 * Handed out as the same object to several roles and as the fallback, so callers must not change
 * it.
 */
const story: CardWriting = { summaryMode: 'smart', skipV3: false, creatorType: 'story' }

const cardWriters = new Map<string, CardWriting>(
  Object.entries({
    [ROLE_IDS.GAME_CARD_CREATOR]: { ...story, creatorType: 'game' },
    [ROLE_IDS.STORY_CARD_CREATOR]: { ...story, summaryMode: 'none' },
    [ROLE_IDS.NON_V3_STORY_CARD_CREATOR]: {
      summaryMode: 'none',
      skipV3: true,
      creatorType: 'plain_story',
    },
    [ROLE_IDS.NON_V3_GAME_CARD_CREATOR]: {
      summaryMode: 'smart',
      skipV3: true,
      creatorType: 'plain_game',
    },
    [ROLE_IDS.GAME_CARD_CREATOR_SHADOW]: story,
    [ROLE_IDS.STORY_CARD_CREATOR_SHADOW]: story,
  } satisfies Record<(typeof ROLE_IDS)[keyof typeof ROLE_IDS], CardWriting>),
)

export const isBaseCardCreator = ({ roleId }: ChatRoom) => cardWriters.has(roleId)

export const cardWritingOf = ({ roleId }: ChatRoom) => cardWriters.get(roleId) ?? story
