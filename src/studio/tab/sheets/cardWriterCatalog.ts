import { ROLE_IDS } from '../../cardWriters'

/** The assistants by the sort of card that they write. */
export const CARD_WRITER_CATALOG = [
  {
    key: 'v3',
    label: 'cardWriter.categoryV3',
    hint: 'cardWriter.v3Hint',
    assistants: [
      {
        roleId: ROLE_IDS.GAME_CARD_CREATOR,
        icon: '🎮',
        name: 'createMain.gameCreatorName',
        about: 'createMain.gameCreatorFullDesc',
      },
      {
        roleId: ROLE_IDS.STORY_CARD_CREATOR,
        icon: '📖',
        name: 'createMain.storyCreatorName',
        about: 'createMain.storyCreatorFullDesc',
      },
      {
        roleId: ROLE_IDS.GAME_CARD_CREATOR_SHADOW,
        icon: '✨',
        name: 'cardWriter.shadowName',
        about: 'cardWriter.shadowDesc',
      },
      {
        roleId: ROLE_IDS.STORY_CARD_CREATOR_SHADOW,
        icon: '📖',
        name: 'cardWriter.storyShadowName',
        about: 'cardWriter.storyShadowDesc',
      },
    ],
  },
  {
    key: 'html',
    label: 'cardWriter.categoryHtml',
    hint: 'cardWriter.htmlHint',
    assistants: [
      {
        roleId: ROLE_IDS.NON_V3_STORY_CARD_CREATOR,
        icon: '📖',
        name: 'cardWriter.htmlStoryName',
        about: 'cardWriter.htmlStoryDesc',
      },
      {
        roleId: ROLE_IDS.NON_V3_GAME_CARD_CREATOR,
        icon: '🎮',
        name: 'cardWriter.htmlGameName',
        about: 'cardWriter.htmlGameDesc',
      },
    ],
  },
] as const
