import { askForChats } from '@/chat/list/firstPage'
import { askForRoom } from '@/chat/room/firstAnswers'
import { askForDiscover } from '@/discover/firstVisit'
import type { LocaleCode, TextArea, TextKey } from '@/i18n'
import { openLaunch as launch } from '@/launch'
import type { PageRoute } from '@/platform/pages'

type Component = PageRoute['component']

interface PageStyle extends Partial<
  Pick<PageRoute, 'bar' | 'root' | 'tab' | 'background' | 'wholeWindow' | 'ahead'>
> {
  texts?: TextArea[]
  /** A text that is the same in every language. */
  title?: string
  /** The message key of the title. Without either, the title is the product's name. */
  titleKey?: TextKey
}

const chatTab: Component = () => import('@/chat/list/ChatTab.vue')
const discoverTab: Component = () => import('@/discover/DiscoverTab.vue')
const search: Component = () => import('@/discover/search/SearchPage.vue')
const tagRoles: Component = () => import('@/discover/TagRolesPage.vue')
const createTab: Component = () => import('@/studio/tab/CreateTab.vue')
const roleStart: Component = () => import('@/studio/wizard/RoleStartPage.vue')
const roleSetting: Component = () => import('@/studio/wizard/settings/RoleSettingPage.vue')
const roleImage: Component = () => import('@/studio/wizard/picture/RoleImagePage.vue')
const avatarCrop: Component = () => import('@/studio/wizard/picture/AvatarCropPage.vue')
const rolePreview: Component = () => import('@/studio/wizard/publish/RolePreviewPage.vue')
const drawing: Component = () => import('@/studio/drawing/DrawingPage.vue')
const drawingWait: Component = () => import('@/studio/drawing/DrawingWaitPage.vue')
const voicePicker: Component = () => import('@/studio/voices/VoicePickerPage.vue')
const voiceUpload: Component = () => import('@/studio/voices/VoiceUploadPage.vue')
const voiceLibrary: Component = () => import('@/studio/voices/VoiceLibraryPage.vue')
const dreams: Component = () => import('@/studio/dreams/DreamPage.vue')
const dreamTask: Component = () => import('@/studio/dreams/DreamTaskPage.vue')
const dreamImage: Component = () => import('@/studio/dreams/DreamImagePage.vue')
const worldbook: Component = () => import('@/studio/worldbooks/detail/WorldbookPage.vue')
const worldbookEdit: Component = () => import('@/studio/worldbooks/editor/WorldbookEditPage.vue')
const worldbookEntry: Component = () => import('@/studio/worldbooks/entry/EntryPage.vue')
const worldbookBind: Component = () => import('@/studio/worldbooks/binding/BindPage.vue')
const worldbookSquare: Component = () => import('@/studio/worldbooks/square/SquarePage.vue')
const world: Component = () => import('@/studio/worlds/WorldPage.vue')
const worldEdit: Component = () => import('@/studio/worlds/WorldEditPage.vue')
const selectRole: Component = () => import('@/studio/worlds/SelectRolePage.vue')
const chatroom: Component = () => import('@/studio/worlds/ChatroomPage.vue')
const cardPreview: Component = () => import('@/cards/preview/CardPreviewPage.vue')
const signIn: Component = () => import('@/account/SignInPage.vue')
const terms: Component = () => import('@/account/DocumentPage.vue')
const preferences: Component = () => import('@/account/PreferencesPage.vue')
const chatRoom: Component = () => import('@/chat/room/ChatPage.vue')
const chatSetting: Component = () => import('@/chat/settings/page/ChatSettingPage.vue')
const compactSetting: Component = () => import('@/chat/settings/compaction/CompactSettingPage.vue')
const history: Component = () => import('@/chat/history/HistoryPage.vue')
const memory: Component = () => import('@/chat/history/MemoryPage.vue')
const rewrite: Component = () => import('@/chat/history/RewritePage.vue')
const summaryEdit: Component = () => import('@/chat/history/SummaryEditPage.vue')
const bubbleSkins: Component = () => import('@/chat/settings/skins/BubbleSkinsPage.vue')
const chatTemplate: Component = () => import('@/chat/settings/templates/ChatTemplatePage.vue')
const chatTemplateDetail: Component = () =>
  import('@/chat/settings/templates/ChatTemplateDetailPage.vue')
const checkChatTemplate: Component = () =>
  import('@/chat/settings/templates/CheckChatTemplatePage.vue')
const createTemplate: Component = () => import('@/chat/settings/templates/CreateTemplatePage.vue')
const restore: Component = () => import('@/chat/history/RestorePage.vue')
const modelSelect: Component = () => import('@/chat/settings/picker/ModelSelectPage.vue')
const modRules: Component = () => import('@/mods/rules/ModRulesPage.vue')
const modMarket: Component = () => import('@/mods/market/MarketPage.vue')
const modEdit: Component = () => import('@/mods/editor/ModEditPage.vue')
const myMods: Component = () => import('@/mods/mine/MyModsPage.vue')
const myContributions: Component = () => import('@/mods/contributions/MyContributionsPage.vue')
const contributionReview: Component = () =>
  import('@/mods/contributions/ContributionReviewPage.vue')
const modSetting: Component = () => import('@/mods/role/ModSettingPage.vue')
const roleHome: Component = () => import('@/roleHome/RoleHomePage.vue')
const roleComments: Component = () => import('@/roleHome/comments/RoleCommentPage.vue')
const roleReport: Component = () => import('@/roleHome/report/RoleReportPage.vue')
const checkRole: Component = () => import('@/review/console/CheckRolePage.vue')
const checkPreview: Component = () => import('@/review/console/CheckPreviewPage.vue')
const checkWorld: Component = () => import('@/review/console/CheckWorldPage.vue')
const checkStory: Component = () => import('@/review/console/CheckStoryPage.vue')
const roleStory: Component = () => import('@/roleHome/stories/RoleStoryPage.vue')
const roleStoryDetail: Component = () => import('@/roleHome/stories/RoleStoryDetailPage.vue')
const league: Component = () => import('@/sharing/campaigns/ReferralLeaguePage.vue')
const promoRewards: Component = () => import('@/sharing/campaigns/PromoRewardsPage.vue')
const rolePicker: Component = () => import('@/sharing/campaigns/RolePickerPage.vue')
const guestChat: Component = () => import('@/chat/guest/GuestChatPage.vue')
const publicRole: Component = () => import('@/roleHome/public/PublicRolePage.vue')
const storyCreator: Component = () => import('@/stories/creator/StoryCreatorPage.vue')
const storyDetail: Component = () => import('@/stories/detail/StoryDetailPage.vue')
const storyPlayer: Component = () => import('@/stories/player/StoryPlayerPage.vue')

const vipShop: Component = () => import('@/shop/vip/VipPayPage.vue')
const checkin: Component = () => import('@/shop/checkin/CheckinPage.vue')
const ledger: Component = () => import('@/shop/ledger/LedgerPage.vue')
const invites: Component = () => import('@/shop/invites/InvitePage.vue')
const alipay: Component = () => import('@/shop/web/AlipayPage.vue')
const cardPayment: Component = () => import('@/shop/web/CardPaymentPage.vue')
const jump: Component = () => import('@/account/WebJumpPage.vue')
const earnPoints: Component = () => import('@/shop/ledger/EarnPointsPage.vue')
const paymentSuccess: Component = () => import('@/shop/vip/PaymentSuccessPage.vue')

const novelTitle: Component = () => import('@/novels/title/TitlePage.vue')
const novelGallery: Component = () => import('@/novels/gallery/GalleryPage.vue')
const novelModels: Component = () => import('@/novels/models/NovelModelPage.vue')
const novelPlayer: Component = () => import('@/novels/player/PlayerPage.vue')

const activityTab: Component = () => import('@/activity/ActivityTab.vue')
const profileTab: Component = () => import('@/profile/ProfileTab.vue')
const avatar: Component = () => import('@/profile/edit/AvatarPage.vue')
const notices: Component = () => import('@/profile/notices/NoticePage.vue')
const noticeDetail: Component = () => import('@/profile/notices/NoticeDetailPage.vue')
const help: Component = () => import('@/profile/HelpPage.vue')
const browseHistory: Component = () => import('@/profile/history/BrowseHistoryPage.vue')
const authorHome: Component = () => import('@/authors/AuthorPage.vue')
const photoLibrary: Component = () => import('@/profile/gallery/PhotoLibraryPage.vue')
const compass: Component = () => import('@/compass/CompassPage.vue')
const groupChat: Component = () => import('@/messaging/GroupChatPage.vue')
const privateChat: Component = () => import('@/messaging/PrivateChatPage.vue')
const memberRefund: Component = () => import('@/profile/MemberRefundPage.vue')
const interactionMessage: Component = () => import('@/activity/InteractionMessagePage.vue')
const contentPreferences: Component = () => import('@/authors/hidden/ContentPreferencesPage.vue')
const editProfile: Component = () => import('@/profile/edit/EditProfilePage.vue')

const night = '#0A0D12'
const chatTexts: TextArea[] = ['hero', 'chatTab']
const roomTexts: TextArea[] = ['chatRoom', 'roomTools', 'session', 'cards', 'userDefine']
const discoverTexts: TextArea[] = ['hero', 'discover', 'roleCard']
const languages: LocaleCode[] = ['en', 'ja', 'ko', 'zh-Hant', 'zh-Hans']

function page<const Path extends string>(path: Path, component: Component, style: PageStyle = {}) {
  const { title, titleKey, ...others } = style
  const shownTitle = titleKey
    ? { key: titleKey }
    : title === undefined
      ? undefined
      : { text: title }
  return {
    path,
    component,
    bar: 'custom',
    texts: [],
    title: shownTitle,
    ...others,
  } satisfies PageRoute
}

/** The same page under an address for each language: an ordinary page, even if it copies a tab. */
function copies<const Path extends string>(
  path: Path,
  component: Component,
  style: PageStyle = {},
  codes = languages,
) {
  return codes.map((code) => page(`${code}/${path}`, component, style))
}

/** Every page of the app. The first one opens when an address names none. */
export const routes = [
  page('pages/launch/launch', launch, { title: 'Velmora', root: true, texts: undefined }),
  page('pages/chat/main', chatTab, {
    root: true,
    tab: true,
    texts: chatTexts,
    ahead: askForChats,
  }),
  ...languages.map((code) => page(code, launch, { title: 'Velmora', texts: undefined })),
  ...copies('pages/launch/launch', launch, { title: 'Velmora', texts: undefined }),
  ...copies('pages/chat/main', chatTab, { texts: chatTexts }),
  page('pages/chat/chat', chatRoom, { texts: roomTexts, ahead: askForRoom }),
  ...copies('pages/chat/chat', chatRoom, { texts: roomTexts, ahead: askForRoom }),
  page('pages/square/main', discoverTab, {
    titleKey: 'square.title',
    root: true,
    tab: true,
    texts: discoverTexts,
    ahead: askForDiscover,
  }),
  ...copies('pages/square/main', discoverTab, { texts: discoverTexts }),
  page('pages/square/search', search, {
    titleKey: 'pages.search',
    texts: ['search', 'roleCard'],
  }),
  page('pages/create/main', createTab, {
    title: '',
    root: true,
    tab: true,
    texts: ['hero', 'createTab', 'roleCard', 'studio'],
  }),
  page('pages/create/roleSetting', roleSetting, {
    titleKey: 'pages.roleSetting',
    texts: ['roleWizard', 'studio', 'drafts', 'roleReview'],
  }),
  page('pages/create/world', worldEdit, {
    titleKey: 'pages.createWorld',
    texts: ['worlds', 'drafts'],
  }),
  page('pages/create/chatroom', chatroom, {
    titleKey: 'pages.createChatroom',
    bar: 'system',
    texts: ['worlds'],
  }),
  page('pages/mine/main', profileTab, {
    title: '',
    root: true,
    tab: true,
    texts: ['mine', 'hero'],
  }),
  page('pages/login/verify-login', signIn, { titleKey: 'pages.loginRegister', texts: ['login'] }),
  page('pages/create/selectRole', selectRole, {
    titleKey: 'pages.addRole',
    bar: 'system',
    texts: ['worlds'],
  }),
  page('pages/mine/headToModify', avatar, {
    titleKey: 'pages.modifyAvatar',
    texts: ['profile'],
  }),
  page('pages/mine/userinfo', editProfile, {
    titleKey: 'pages.userSetting',
    texts: ['profile', 'drafts'],
  }),
  page('pages/mine/preferences', preferences, {
    titleKey: 'mine.main.preferences',
    texts: ['mine'],
  }),
  page('pages/mine/contentPreferences', contentPreferences, {
    titleKey: 'mine.contentPreferences',
    texts: ['profile'],
  }),
  page('pages/mine/analytics', compass, {
    titleKey: 'mine.analytics.title',
    texts: ['compass'],
  }),
  page('pages/chat/history', history, {
    titleKey: 'pages.memoryTraceback',
    texts: ['chatHistory'],
  }),
  page('pages/chat/roleDetail', roleHome, {
    texts: ['roleHome', 'comments', 'userDefine', 'cards'],
  }),
  page('pages/chat/roleComment', roleComments, { texts: ['comments', 'roleHome'] }),
  page('pages/chat/memoryPage', memory, { texts: ['chatHistory', 'userDefine'] }),
  page('pages/chat/interactionMessage', interactionMessage, {
    texts: ['activity', 'roleReview', 'chatTab'],
  }),
  page('pages/character/detail', publicRole, { texts: ['publicRole'] }),
  ...copies('pages/character/detail', publicRole, { texts: ['publicRole'] }),
  page('pages/create/roleSex', roleStart, {
    titleKey: 'pages.selectRoleGender',
    texts: ['roleWizard'],
  }),
  page('pages/create/roleImage', roleImage, {
    titleKey: 'pages.selectRoleImage',
    texts: ['roleWizard', 'studio'],
  }),
  page('pages/create/imageCropper', avatarCrop, {
    titleKey: 'pages.avatarCrop',
    texts: ['roleWizard', 'studio'],
  }),
  page('pages/create/rolePreview', rolePreview, { texts: ['roleWizard', 'studio', 'reviewTools'] }),
  page('pages/mcp/rolePreview', cardPreview, { title: 'MCP Preview', texts: ['cards'] }),
  page('pages/create/worldPreview', world, { texts: ['worlds', 'studio'] }),
  page('pages/square/tagRoles', tagRoles, { texts: ['search', 'roleCard'] }),
  page('pages/mine/vippay', vipShop, { titleKey: 'pages.memberBenefits', texts: ['vip'] }),
  page('pages/mine/checkin', checkin, { titleKey: 'checkin.title', texts: ['checkin'] }),
  page('pages/mine/appVipPay', jump, {
    titleKey: 'pages.memberBenefits',
    bar: 'system',
    texts: ['login'],
  }),
  page('pages/mine/stripe', cardPayment, {
    titleKey: 'pages.memberPayment',
    bar: 'system',
    texts: ['vip'],
  }),
  page('pages/mine/payment-success', paymentSuccess, {
    titleKey: 'pages.memberPayment',
    bar: 'system',
    texts: ['vip'],
  }),
  page('pages/chat/chatSetting', chatSetting, {
    titleKey: 'pages.chatSetting',
    texts: ['chatSettings', 'userDefine', 'drafts'],
  }),
  page('pages/chat/modelSelect', modelSelect, {
    titleKey: 'pages.modelSelect',
    texts: ['modelSelect', 'userDefine'],
  }),
  page('pages/chat/compactSetting', compactSetting, {
    titleKey: 'compactSetting.title',
    texts: ['chatSettings', 'userDefine', 'drafts'],
  }),
  page('pages/chat/modSetting', modSetting, { titleKey: 'mod.setting.title', texts: ['mods'] }),
  page('pages/mod/modMarket', modMarket, {
    titleKey: 'mod.market.title',
    texts: ['modMarket'],
  }),
  page('pages/mod/modRules', modRules, {
    titleKey: 'mod.rules.title',
    texts: ['modRules', 'modMarket'],
  }),
  page('pages/mod/myContributions', myContributions, {
    titleKey: 'mod.contribution.myTitle',
    texts: ['modContributions'],
  }),
  page('pages/mod/contributionReview', contributionReview, {
    titleKey: 'mod.contributionReview.title',
    texts: ['modContributions'],
  }),
  page('pages/mine/homePage', authorHome, { texts: ['authors', 'roleCard'] }),
  page('pages/mine/checkRole', checkRole, {
    titleKey: 'pages.roleAudit',
    texts: ['reviewConsoles', 'roleDelete'],
  }),
  page('pages/mine/checkPreviewPage', checkPreview, {
    texts: ['reviewConsoles', 'reviewTools', 'roleReview', 'cards'],
  }),
  page('pages/mine/checkWorld', checkWorld, {
    titleKey: 'pages.worldAudit',
    texts: ['reviewConsoles'],
  }),
  page('pages/mine/checkChatTemplate', checkChatTemplate, {
    titleKey: 'pages.chatTemplateAudit',
    texts: ['reviewConsoles'],
  }),
  page('pages/chat/chatTemplate', chatTemplate, {
    titleKey: 'pages.chatTemplate',
    texts: ['chatTemplates'],
  }),
  page('pages/chat/createTemplate', createTemplate, {
    titleKey: 'pages.createChatTemplate',
    texts: ['chatTemplates', 'drafts'],
  }),
  page('pages/chat/chatTemplateDetail', chatTemplateDetail, {
    titleKey: 'pages.chatTemplateDetail',
    texts: ['chatTemplates', 'reviewTools'],
  }),
  page('pages/create/roleAudio', voicePicker, {
    titleKey: 'pages.roleVoiceSelect',
    texts: ['voices'],
  }),
  page('pages/create/voiceUpload', voiceUpload, {
    titleKey: 'voiceUpload.title',
    texts: ['voices'],
  }),
  page('pages/voice/square', voiceLibrary, {
    titleKey: 'voiceSquare.title',
    texts: ['voices'],
  }),
  page('pages/chat/historySelect', restore, { texts: ['chatHistory', 'cards'] }),
  page('pages/create/aiDraw', drawing, {
    titleKey: 'pages.createRoleImage',
    texts: ['roleWizard', 'studio'],
  }),
  page('pages/create/aiDrawWaiting', drawingWait, { texts: ['roleWizard'] }),
  page('pages/login/service', terms, { title: '', bar: 'system', texts: ['login'] }),
  page('pages/mine/yqyl', invites, { titleKey: 'pages.inviteRewards', texts: ['points'] }),
  page('pages/mine/numRecord', ledger, {
    titleKey: 'pages.pointsRecord',
    texts: ['points'],
  }),
  page('pages/mine/getNum', earnPoints, {
    titleKey: 'pages.getPoints',
    bar: 'system',
    texts: ['points'],
  }),
  page('pages/chat/chatDream', dreams, { texts: ['dreams', 'roleWizard', 'studio'] }),
  page('pages/chat/bubbleSkins', bubbleSkins, { texts: ['bubbleSkins'] }),
  page('pages/chat/chatDreamTask', dreamTask, { texts: ['dreams'] }),
  page('pages/chat/chatDreamDetail', dreamImage, { texts: ['dreams'] }),
  page('pages/chat/roleReport', roleReport, {
    titleKey: 'pages.roleReport',
    texts: ['roleReport'],
  }),
  page('pages/mine/userSetting', memberRefund, {
    titleKey: 'pages.memberRefund',
    bar: 'system',
    texts: ['profile'],
  }),
  page('pages/chat/rewrite', rewrite, { titleKey: 'pages.rewrite', texts: ['chatHistory'] }),
  page('pages/chat/summaryEdit', summaryEdit, {
    titleKey: 'chat.summaryEdit',
    texts: ['chatHistory'],
  }),
  page('pages/share/share-chat', guestChat, {
    texts: ['sharing', 'chatRoom', 'roomTools', 'cards'],
  }),
  page('pages/chat/roleStory', roleStory, {
    titleKey: 'pages.roleStory',
    bar: 'system',
    texts: ['roleStory'],
  }),
  page('pages/chat/roleStoryDetail', roleStoryDetail, { texts: ['roleStory'] }),
  page('pages/mine/checkStory', checkStory, {
    titleKey: 'pages.storyAudit',
    texts: ['reviewConsoles'],
  }),
  page('pages/mine/photoLibrary', photoLibrary, {
    titleKey: 'pages.backgroundGallery',
    texts: ['profile', 'dreams'],
  }),
  page('pages/mine/browseHistory', browseHistory, { texts: ['profile', 'mine', 'activity'] }),
  page('pages/mine/notice', notices, { titleKey: 'pages.notice', texts: ['profile'] }),
  page('pages/mine/help', help, { titleKey: 'pages.help' }),
  page('pages/mine/alipay', alipay, {
    title: '支付宝扫码支付',
    bar: 'system',
    texts: ['points'],
  }),
  page('pages/mine/noticeDetail', noticeDetail, { title: '' }),
  page('pages/community/main', activityTab, {
    titleKey: 'pages.community',
    root: true,
    tab: true,
    texts: ['activity', 'roleReview'],
  }),
  page('pages/campaign/referral-campaign', league, {
    titleKey: 'pages.referralCampaign',
    texts: ['sharing'],
  }),
  page('pages/campaign/promo-rewards', promoRewards, {
    title: '宣傳有獎',
    texts: ['sharing'],
  }),
  page('pages/campaign/share-role-select', rolePicker, {
    titleKey: 'pages.shareRoleSelect',
    texts: ['sharing'],
  }),
  page('pages/community/chat', groupChat, { texts: ['messaging'] }),
  page('pages/community/privateChat', privateChat, { texts: ['messaging'] }),
  page('pages/galgame/title', novelTitle, {
    wholeWindow: true,
    background: night,
    texts: ['novels', 'roleCard'],
  }),
  page('pages/galgame/player', novelPlayer, {
    wholeWindow: true,
    background: night,
    texts: ['novels'],
  }),
  page('pages/galgame/modelSelect', novelModels, {
    wholeWindow: true,
    texts: ['novels'],
  }),
  page('pages/galgame/gallery', novelGallery, {
    wholeWindow: true,
    background: night,
    texts: ['novels'],
  }),
  page('pages/create/worldbook', worldbookEdit, {
    titleKey: 'worldbook.createTitle',
    texts: ['worldbooks', 'studio', 'drafts'],
  }),
  page('pages/create/modEdit', modEdit, {
    titleKey: 'mod.author.createTitle',
    texts: ['modEditor', 'modRules', 'mods', 'modMarket', 'modPurchase', 'cards', 'drafts'],
  }),
  page('pages/create/modMine', myMods, {
    titleKey: 'mod.author.mineTitle',
    texts: ['myMods', 'modEditor', 'mods'],
  }),
  page('pages/create/worldbookDetail', worldbook, {
    titleKey: 'worldbook.detailTitle',
    texts: ['worldbooks', 'studio'],
  }),
  page('pages/create/worldbookEntry', worldbookEntry, {
    titleKey: 'worldbook.entryTitle',
    texts: ['worldbooks', 'studio', 'drafts'],
  }),
  page('pages/create/worldbookBind', worldbookBind, {
    titleKey: 'worldbook.bindTitle',
    texts: ['worldbooks', 'studio'],
  }),
  page('pages/worldbook/square', worldbookSquare, {
    titleKey: 'worldbook.squareTitle',
    texts: ['worldbooks', 'studio'],
  }),
  page('pages/story/detail', storyDetail, { background: night, texts: ['stories'] }),
  page('pages/story/player', storyPlayer, { background: night, texts: ['stories'] }),
  page('pages/story/creator', storyCreator, {
    background: night,
    texts: ['stories', 'storyCreator', 'drafts'],
  }),
  ...(import.meta.env.DEV
    ? [
        page('dev/ui', () => import('@/ui/dev/DevPage.vue'), { texts: ['hero', 'profile'] }),
        page('dev/cards', () => import('@/cards/dev/CardsDevPage.vue'), { texts: ['cards'] }),
        page('dev/mods', () => import('@/mods/dev/ModCardsDevPage.vue'), { texts: ['cards'] }),
        page('dev/messages', () => import('@/messaging/dev/MessagesDevPage.vue')),
      ]
    : []),
]

declare module '@/platform/pages/types' {
  interface Pages {
    path: (typeof routes)[number]['path']
  }
}
