/*
 * Maps the app's addresses to their pages and to what the frame around each page shows. An entry
 * goes through `page`, which fills in the defaults, or through `copies`, which calls `page` once
 * for each language. A component written as a function around `import()` fetches its code when it
 * is called, not with this table. The addresses keep their literal types all the way into
 * `routes`, and the declaration at the end hands them to the platform's types. The list must
 * therefore not be given a wider type.
 */
import { isGuestChat } from '@/chat/guest/isGuestChat'
import { askForChats } from '@/chat/list/firstPage'
import { askForRoom } from '@/chat/room/firstAnswers'
import { askForDiscover } from '@/discover/firstVisit'
import { LOCALES, type TextKey } from '@/i18n'
import { openLaunch as launch } from '@/launch'
import type { PageEntry, PageRoute } from '@/platform/pages'

/**
 * Taken from the platform's route type, so that the loaders here stay in step with it. A loader
 * may read the query, as `chatRoom` does, or ignore it.
 */
type Component = PageRoute['component']

/**
 * The fields picked from the route are optional here and pass through `page` under the same names.
 * `title` and `titleKey` are two ways to say one thing, and the key wins when both are given. The
 * type of `heading` admits any text key, so it is routes.test.ts that checks whether the key is
 * among the titles. For a heading that is a function, the test tries an empty query and one with
 * ids and a tab, so a function that reads another field needs that field added there.
 */
interface PageStyle extends Partial<
  Pick<PageRoute, 'bar' | 'root' | 'tab' | 'background' | 'wholeWindow' | 'ahead'>
> {
  /** A text that is the same in every language. */
  title?: string
  /** The message key of the title. Without either, the title is the product's name. */
  titleKey?: TextKey
  /**
   * What the page's own bar says instead, or '' for none. It is one of the texts of titles, since the
   * page's frame says it before the page's own texts are there.
   */
  heading?: TextKey | '' | ((query: PageEntry['query']) => TextKey)
}

/**
 * The tab and its language copies share this loader. `import()` of a module that is already loaded
 * gives the same module again, so a second address does not fetch it twice.
 */
const chatTab: Component = () => import('@/chat/list/ChatTab.vue')
const discoverTab: Component = () => import('@/discover/DiscoverTab.vue')
/**
 * Reached in two ways: through `chatRoom`, when the query is that of a guest chat, and directly
 * from the share address, where the query is not tested first.
 */
const guestChat: Component = () => import('@/chat/guest/GuestChatPage.vue')
/**
 * One address opens two different pages, and the query decides between them when the component is
 * asked for. Only the code of the chosen page is then fetched. The test must stay the same as the
 * one in `ahead` below, or the answers for a room would be requested while the guest page opens,
 * or not be requested for a room.
 */
const chatRoom: Component = (query) =>
  isGuestChat(query) ? guestChat(query) : import('@/chat/room/ChatPage.vue')
/**
 * Shared by the plain address and the one for each language, so that they cannot drift apart.
 */
const publicRole: Component = () => import('@/roleHome/public/PublicRolePage.vue')

/**
 * The background of the chat room, the shared chat and those novel and story pages that name it.
 * The other pages leave `background` out. It is not the `night` of the roles' fallback
 * backgrounds, which is a different and slightly transparent colour.
 */
const night = '#0A0D12'
/**
 * Given to the plain address and to the language copies alike, so a chat room is prepared in the
 * same way under each of them. The two tabs that have copies differ in this: their `ahead` belongs
 * to the plain address alone.
 */
const chatRoomStyle: PageStyle = {
  // For a guest chat the first test ends the expression, so nothing is asked for a room that will
  // not open. Otherwise the result is whatever `askForRoom` returns.
  ahead: (query) => isGuestChat(query) || askForRoom(query),
  background: night,
}

/**
 * `const Path` makes the compiler infer the address as written, such as 'pages/chat/chat', instead
 * of a plain string. Without it the union of addresses at the end would shrink to `string` and
 * check nothing.
 */
function page<const Path extends string>(path: Path, component: Component, style: PageStyle = {}) {
  // The raw title is taken out here because `others` is spread last below. Left in, its string
  // would overwrite the object made from it.
  const { title, titleKey, ...others } = style
  // An empty title is not a missing one, hence the comparison with `undefined` instead of a test
  // for truth. 'pages/create/main' has the title '' and gets `{ text: '' }`, while
  // 'pages/chat/roleDetail' names neither and gets `undefined`, which leaves the product's name.
  const shownTitle = titleKey
    ? { key: titleKey }
    : title === undefined
      ? undefined
      : { text: title }
  // `others` must come after `bar`, so that a style with `bar: 'system'` replaces the default. A
  // field set to `undefined` in a style would replace it as well, so leave out what isn't meant.
  // `satisfies` checks the object against the route type yet keeps the literal address, which a
  // declared return type of `PageRoute` would lose.
  return {
    path,
    component,
    bar: 'custom',
    title: shownTitle,
    ...others,
  } satisfies PageRoute
}

/** The same page under an address for each language: an ordinary page, even if it copies a tab. */
function copies<const Path extends string>(path: Path, component: Component, style?: PageStyle) {
  // The code goes in front of the whole path: for a code xx, 'pages/chat/main' becomes
  // 'xx/pages/chat/main'. The result is a list, which callers spread into `routes`. The style is
  // applied to each copy just as it is given, so passing `root` or `tab` here would make every
  // copy a root or a tab. That is why the copies of tabs are made without the style of their
  // original. The addresses that consist of a language code alone are not made here but directly
  // in the list.
  return LOCALES.map((code) => page(`${code}/${path}`, component, style))
}

/** Every page of the app. The first one opens when an address names none. */
export const routes = [
  page('pages/launch/launch', launch, { title: 'Velmora', root: true }),
  page('pages/chat/main', chatTab, { root: true, tab: true, ahead: askForChats }),
  ...LOCALES.map((code) => page(code, launch, { title: 'Velmora' })),
  ...copies('pages/launch/launch', launch, { title: 'Velmora' }),
  ...copies('pages/chat/main', chatTab),
  page('pages/chat/chat', chatRoom, chatRoomStyle),
  ...copies('pages/chat/chat', chatRoom, chatRoomStyle),
  page('pages/square/main', discoverTab, {
    titleKey: 'square.title',
    root: true,
    tab: true,
    ahead: askForDiscover,
  }),
  ...copies('pages/square/main', discoverTab),
  page('pages/square/search', () => import('@/discover/search/SearchPage.vue'), {
    titleKey: 'pages.search',
    heading: '',
  }),
  page('pages/create/main', () => import('@/studio/tab/CreateTab.vue'), {
    title: '',
    root: true,
    tab: true,
  }),
  page('pages/create/roleSetting', () => import('@/studio/wizard/settings/RoleSettingPage.vue'), {
    titleKey: 'pages.roleSetting',
  }),
  page('pages/create/world', () => import('@/studio/worlds/WorldEditPage.vue'), {
    titleKey: 'pages.createWorld',
  }),
  page('pages/create/chatroom', () => import('@/studio/worlds/ChatroomPage.vue'), {
    titleKey: 'pages.createChatroom',
    bar: 'system',
  }),
  page('pages/mine/main', () => import('@/profile/ProfileTab.vue'), {
    title: '',
    root: true,
    tab: true,
  }),
  page('pages/login/verify-login', () => import('@/account/SignInPage.vue'), {
    titleKey: 'pages.loginRegister',
  }),
  page('pages/create/selectRole', () => import('@/studio/worlds/SelectRolePage.vue'), {
    titleKey: 'pages.addRole',
    bar: 'system',
  }),
  page('pages/mine/headToModify', () => import('@/profile/edit/AvatarPage.vue'), {
    titleKey: 'pages.modifyAvatar',
  }),
  page('pages/mine/userinfo', () => import('@/profile/edit/EditProfilePage.vue'), {
    titleKey: 'pages.userSetting',
  }),
  page('pages/mine/preferences', () => import('@/account/PreferencesPage.vue'), {
    titleKey: 'mine.main.preferences',
    heading: 'mine.preferences',
  }),
  page(
    'pages/mine/contentPreferences',
    () => import('@/authors/hidden/ContentPreferencesPage.vue'),
    { titleKey: 'mine.contentPreferences' },
  ),
  page('pages/mine/analytics', () => import('@/compass/CompassPage.vue'), {
    titleKey: 'mine.analytics.title',
  }),
  page('pages/chat/history', () => import('@/chat/history/HistoryPage.vue'), {
    titleKey: 'pages.memoryTraceback',
  }),
  page('pages/chat/roleDetail', () => import('@/roleHome/RoleHomePage.vue')),
  page('pages/chat/roleComment', () => import('@/roleHome/comments/RoleCommentPage.vue')),
  page('pages/chat/memoryPage', () => import('@/chat/history/MemoryPage.vue'), {
    heading: 'chat.permanentMemory',
  }),
  page('pages/chat/interactionMessage', () => import('@/activity/InteractionMessagePage.vue'), {
    heading: 'interaction.title',
  }),
  page('pages/character/detail', publicRole),
  ...copies('pages/character/detail', publicRole),
  page('pages/create/roleSex', () => import('@/studio/wizard/RoleStartPage.vue'), {
    titleKey: 'pages.selectRoleGender',
  }),
  page('pages/create/roleImage', () => import('@/studio/wizard/picture/RoleImagePage.vue'), {
    titleKey: 'pages.selectRoleImage',
    heading: 'roleImageNew.selectAppearance',
  }),
  page('pages/create/imageCropper', () => import('@/studio/wizard/picture/AvatarCropPage.vue'), {
    titleKey: 'pages.avatarCrop',
  }),
  page('pages/create/rolePreview', () => import('@/studio/wizard/publish/RolePreviewPage.vue')),
  page('pages/mcp/rolePreview', () => import('@/cards/preview/CardPreviewPage.vue'), {
    title: 'MCP Preview',
  }),
  page('pages/create/worldPreview', () => import('@/studio/worlds/WorldPage.vue'), {
    heading: 'worldPreview.title',
  }),
  page('pages/square/tagRoles', () => import('@/discover/TagRolesPage.vue')),
  page('pages/mine/vippay', () => import('@/shop/vip/VipPayPage.vue'), {
    titleKey: 'pages.memberBenefits',
    heading: '',
  }),
  page('pages/mine/checkin', () => import('@/shop/checkin/CheckinPage.vue'), {
    titleKey: 'checkin.title',
  }),
  page('pages/mine/appVipPay', () => import('@/account/WebJumpPage.vue'), {
    titleKey: 'pages.memberBenefits',
    bar: 'system',
  }),
  page('pages/mine/stripe', () => import('@/shop/web/CardPaymentPage.vue'), {
    titleKey: 'pages.memberPayment',
    bar: 'system',
  }),
  page('pages/mine/payment-success', () => import('@/shop/vip/PaymentSuccessPage.vue'), {
    titleKey: 'pages.memberPayment',
    bar: 'system',
  }),
  page('pages/chat/chatSetting', () => import('@/chat/settings/page/ChatSettingPage.vue'), {
    titleKey: 'pages.chatSetting',
  }),
  page('pages/chat/modelSelect', () => import('@/chat/settings/picker/ModelSelectPage.vue'), {
    titleKey: 'pages.modelSelect',
  }),
  page(
    'pages/chat/compactSetting',
    () => import('@/chat/settings/compaction/CompactSettingPage.vue'),
    { titleKey: 'compactSetting.title' },
  ),
  page('pages/chat/modSetting', () => import('@/mods/role/ModSettingPage.vue'), {
    titleKey: 'mod.setting.title',
  }),
  page('pages/mod/modMarket', () => import('@/mods/market/MarketPage.vue'), {
    titleKey: 'mod.market.title',
    // Only the exact value 'assets' chooses the other heading. A missing or unknown tab gets the
    // general one, so the bar has a text for whatever the query holds.
    heading: ({ tab }) =>
      tab === 'assets' ? 'mod.marketplaceV2.assetsTitle' : 'mod.marketplaceV2.title',
  }),
  page('pages/mod/modRules', () => import('@/mods/rules/ModRulesPage.vue'), {
    titleKey: 'mod.rules.title',
  }),
  page('pages/mod/myContributions', () => import('@/mods/contributions/MyContributionsPage.vue'), {
    titleKey: 'mod.contribution.myTitle',
  }),
  page(
    'pages/mod/contributionReview',
    () => import('@/mods/contributions/ContributionReviewPage.vue'),
    { titleKey: 'mod.contributionReview.title' },
  ),
  page('pages/mine/homePage', () => import('@/authors/AuthorPage.vue'), {
    heading: 'pages.authorHomepage',
  }),
  page('pages/mine/checkRole', () => import('@/review/console/CheckRolePage.vue'), {
    titleKey: 'pages.roleAudit',
  }),
  page('pages/mine/checkPreviewPage', () => import('@/review/console/CheckPreviewPage.vue'), {
    heading: 'previewReview.pageTitle',
  }),
  page('pages/mine/checkWorld', () => import('@/review/console/CheckWorldPage.vue'), {
    titleKey: 'pages.worldAudit',
  }),
  page(
    'pages/mine/checkChatTemplate',
    () => import('@/chat/settings/templates/CheckChatTemplatePage.vue'),
    { titleKey: 'pages.chatTemplateAudit' },
  ),
  page('pages/chat/chatTemplate', () => import('@/chat/settings/templates/ChatTemplatePage.vue'), {
    titleKey: 'pages.chatTemplate',
  }),
  page(
    'pages/chat/createTemplate',
    () => import('@/chat/settings/templates/CreateTemplatePage.vue'),
    { titleKey: 'pages.createChatTemplate' },
  ),
  page(
    'pages/chat/chatTemplateDetail',
    () => import('@/chat/settings/templates/ChatTemplateDetailPage.vue'),
    { titleKey: 'pages.chatTemplateDetail' },
  ),
  page('pages/create/roleAudio', () => import('@/studio/voices/VoicePickerPage.vue'), {
    titleKey: 'pages.roleVoiceSelect',
  }),
  page('pages/create/voiceUpload', () => import('@/studio/voices/VoiceUploadPage.vue'), {
    titleKey: 'voiceUpload.title',
  }),
  page('pages/voice/square', () => import('@/studio/voices/VoiceLibraryPage.vue'), {
    titleKey: 'voiceSquare.title',
  }),
  page('pages/chat/historySelect', () => import('@/chat/history/RestorePage.vue')),
  page('pages/create/aiDraw', () => import('@/studio/drawing/DrawingPage.vue'), {
    titleKey: 'pages.createRoleImage',
    heading: 'aiDraw.pageTitle',
  }),
  page('pages/create/aiDrawWaiting', () => import('@/studio/drawing/DrawingWaitPage.vue')),
  page('pages/login/service', () => import('@/account/DocumentPage.vue'), {
    title: '',
    bar: 'system',
  }),
  page('pages/mine/yqyl', () => import('@/shop/invites/InvitePage.vue'), {
    titleKey: 'pages.inviteRewards',
  }),
  page('pages/mine/numRecord', () => import('@/shop/ledger/LedgerPage.vue'), {
    titleKey: 'pages.pointsRecord',
  }),
  page('pages/mine/getNum', () => import('@/shop/ledger/EarnPointsPage.vue'), {
    titleKey: 'pages.getPoints',
    bar: 'system',
  }),
  page('pages/chat/chatDream', () => import('@/studio/dreams/DreamPage.vue')),
  page('pages/chat/bubbleSkins', () => import('@/chat/settings/skins/BubbleSkinsPage.vue'), {
    heading: 'bubbleSkin.title',
  }),
  page('pages/chat/chatDreamTask', () => import('@/studio/dreams/DreamTaskPage.vue')),
  page('pages/chat/chatDreamDetail', () => import('@/studio/dreams/DreamImagePage.vue')),
  page('pages/chat/roleReport', () => import('@/roleHome/report/RoleReportPage.vue'), {
    titleKey: 'pages.roleReport',
  }),
  page('pages/mine/userSetting', () => import('@/profile/MemberRefundPage.vue'), {
    titleKey: 'pages.memberRefund',
    bar: 'system',
  }),
  page('pages/chat/rewrite', () => import('@/chat/history/RewritePage.vue'), {
    titleKey: 'pages.rewrite',
  }),
  page('pages/chat/summaryEdit', () => import('@/chat/history/SummaryEditPage.vue'), {
    titleKey: 'chat.summaryEdit',
  }),
  page('pages/share/share-chat', guestChat, { background: night }),
  page('pages/chat/roleStory', () => import('@/roleHome/stories/RoleStoryPage.vue'), {
    titleKey: 'pages.roleStory',
    bar: 'system',
  }),
  page('pages/chat/roleStoryDetail', () => import('@/roleHome/stories/RoleStoryDetailPage.vue')),
  page('pages/mine/checkStory', () => import('@/review/console/CheckStoryPage.vue'), {
    titleKey: 'pages.storyAudit',
  }),
  page('pages/mine/photoLibrary', () => import('@/profile/gallery/PhotoLibraryPage.vue'), {
    titleKey: 'pages.backgroundGallery',
    heading: 'photoLibrary.pageTitle',
  }),
  page('pages/mine/browseHistory', () => import('@/profile/history/BrowseHistoryPage.vue'), {
    heading: 'mine.browseHistory.title',
  }),
  page('pages/mine/notice', () => import('@/profile/notices/NoticePage.vue'), {
    titleKey: 'pages.notice',
  }),
  page('pages/mine/help', () => import('@/profile/HelpPage.vue'), { titleKey: 'pages.help' }),
  page('pages/mine/alipay', () => import('@/shop/web/AlipayPage.vue'), {
    title: '支付宝扫码支付',
    bar: 'system',
  }),
  page('pages/mine/noticeDetail', () => import('@/profile/notices/NoticeDetailPage.vue'), {
    title: '',
  }),
  page('pages/community/main', () => import('@/activity/ActivityTab.vue'), {
    titleKey: 'pages.community',
    root: true,
    tab: true,
  }),
  page(
    'pages/campaign/referral-campaign',
    () => import('@/sharing/campaigns/ReferralLeaguePage.vue'),
    { titleKey: 'pages.referralCampaign' },
  ),
  page('pages/campaign/promo-rewards', () => import('@/sharing/campaigns/PromoRewardsPage.vue'), {
    title: '宣傳有獎',
    heading: 'promoRewards.navTitle',
  }),
  page('pages/campaign/share-role-select', () => import('@/sharing/campaigns/RolePickerPage.vue'), {
    titleKey: 'pages.shareRoleSelect',
    heading: 'campaign.selectRoleToShare',
  }),
  page('pages/community/chat', () => import('@/messaging/GroupChatPage.vue')),
  page('pages/community/privateChat', () => import('@/messaging/PrivateChatPage.vue')),
  page('pages/galgame/title', () => import('@/novels/title/TitlePage.vue'), {
    wholeWindow: true,
    background: night,
  }),
  page('pages/galgame/player', () => import('@/novels/player/PlayerPage.vue'), {
    wholeWindow: true,
    background: night,
  }),
  page('pages/galgame/modelSelect', () => import('@/novels/models/NovelModelPage.vue'), {
    wholeWindow: true,
    heading: 'galgame.modelSelect.title',
  }),
  page('pages/galgame/gallery', () => import('@/novels/gallery/GalleryPage.vue'), {
    wholeWindow: true,
    background: night,
  }),
  page('pages/create/worldbook', () => import('@/studio/worldbooks/editor/WorldbookEditPage.vue'), {
    titleKey: 'worldbook.createTitle',
    // An id in the query means that an existing worldbook is edited. A missing or empty id means a
    // new one. The heading follows the query, while `titleKey` is fixed for the address and
    // cannot.
    heading: ({ worldbookId }) => (worldbookId ? 'worldbook.editTitle' : 'worldbook.createTitle'),
  }),
  page('pages/create/modEdit', () => import('@/mods/editor/ModEditPage.vue'), {
    titleKey: 'mod.author.createTitle',
    // The same rule as for worldbooks, with `modId` as the sign: modId=7 gives the heading for
    // editing, and no `modId` the one for creating.
    heading: ({ modId }) => (modId ? 'mod.author.editTitle' : 'mod.author.createTitle'),
  }),
  page('pages/create/modMine', () => import('@/mods/mine/MyModsPage.vue'), {
    titleKey: 'mod.author.mineTitle',
  }),
  page(
    'pages/create/worldbookDetail',
    () => import('@/studio/worldbooks/detail/WorldbookPage.vue'),
    { titleKey: 'worldbook.detailTitle' },
  ),
  page('pages/create/worldbookEntry', () => import('@/studio/worldbooks/entry/EntryPage.vue'), {
    titleKey: 'worldbook.entryTitle',
    // Only `entryId` decides. A query that names a worldbook but no entry is headed as a new
    // entry.
    heading: ({ entryId }) => (entryId ? 'worldbook.entry.edit' : 'worldbook.entry.new'),
  }),
  page('pages/create/worldbookBind', () => import('@/studio/worldbooks/binding/BindPage.vue'), {
    titleKey: 'worldbook.bindTitle',
  }),
  page('pages/worldbook/square', () => import('@/studio/worldbooks/square/SquarePage.vue'), {
    titleKey: 'worldbook.squareTitle',
  }),
  page('pages/story/detail', () => import('@/stories/detail/StoryDetailPage.vue'), {
    background: night,
  }),
  page('pages/story/player', () => import('@/stories/player/StoryPlayerPage.vue'), {
    background: night,
  }),
  page('pages/story/creator', () => import('@/stories/creator/StoryCreatorPage.vue'), {
    background: night,
  }),
  ...(import.meta.env.DEV
    ? [
        page('dev/ui', () => import('@/ui/dev/DevPage.vue')),
        page('dev/cards', () => import('@/cards/dev/CardsDevPage.vue')),
        page('dev/mods', () => import('@/mods/dev/ModCardsDevPage.vue')),
        page('dev/messages', () => import('@/messaging/dev/MessagesDevPage.vue')),
      ]
    : []),
]

/**
 * TypeScript merges this interface with the one of the same name in the platform's types, so the
 * platform learns the addresses without importing this table. The module named here has to be the
 * one that declares `Pages`; under another name the two would not merge.
 */
declare module '@/platform/pages/types' {
  // `path` becomes the union of the addresses in `routes`, so a page added to or removed from the
  // list changes the type by itself. The dev addresses belong to the union in every build, because
  // the compiler considers both branches of the condition, although the list holds them only when
  // `DEV` is true. A link to one of them therefore passes the type check even where no such page
  // exists at run time.
  interface Pages {
    path: (typeof routes)[number]['path']
  }
}
