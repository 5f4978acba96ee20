/*
 * Holds the service's addresses as plain constants, so callers import a name instead of writing a
 * path. Two kinds stand side by side: paths that still need a base, which http puts in front
 * through joinAddress, and full ones built from API_BASE when the module loads. The relative ones
 * keep their literal types, so http.get and http.post can infer the path and pass it to AnswerTo
 * for the type of the body. Several names hold the same text; they are separate constants, so a
 * path that changes has to be changed at each of them.
 */
import { API_BASE } from '@/platform/settings'

/**
 * Every endpoint by name. The client puts the API base before a path; the few that start with it go
 * to code that joins nothing. Placeholders in braces and sub-paths behind a `Prefix` are filled in
 * by the caller. Odd spellings are the service's own.
 */
export * as requestUrl from './endpoints'

// Accounts and sign-in
export const login = '/ai/character/login'
export const appLogin = '/ai/character/appLogin'
export const appWeixinLogin = '/ai/character/appWeixinLogin'
export const appPhoneLogin = '/ai/character/appPhoneLogin'
export const generatePhoneCheckCode = '/ai/character/generatePhoneCheckCode'
export const sendEmailCode = '/ai/character/sendEmailCode'
/**
 * The path ends in emailLogin without the app that the name has, unlike appWeixinLogin and
 * appPhoneLogin, whose paths repeat their names. signedHeaders sends no account token to this
 * path, even when one is stored, so a changed path must still be recognised by isSignInUrl.
 */
export const appEmailLogin = '/ai/character/emailLogin'
export const appleLogin = '/ai/character/appleLogin'
export const googleLogin = '/ai/character/googleLogin'
/**
 * Holds the same text as googleLogin, so the path doesn't tell the service which of the two was
 * meant; only what the caller sends can. Changing one constant leaves the other as it was.
 */
export const googleAppLogin = '/ai/character/googleLogin'
export const validateWebJumpToken = '/ai/character/validateWebJumpToken'
export const logout = '/ai/character/logout'
export const generateWebJumpURL = '/ai/character/generateWebJumpURL'
export const getUserInfo = '/ai/character/userInfo'
/**
 * The base is already in front, so http can take this only with an empty host. With a base of
 * '/api', the default host would give '/api/api/ai/character/updateUserInfo', while host '' makes
 * joinAddress return the text untouched. A template is typed as a bare string unless it says as
 * const, and then the path would be lost to any type that is looked up by it.
 */
export const updateUserInfo = `${API_BASE}/ai/character/updateUserInfo` as const
/**
 * Relative, unlike updateUserInfo above. The two can't be swapped by name alone: this one needs
 * the base joined and the other must not have it joined again.
 */
export const changeUserInfo = '/ai/character/changeUserInfo'
export const deleteAccount = '/ai/character/deleteAccount'
export const updateHasReadNotive = '/ai/character/updateHasReadNotive'
/**
 * Lies under '/ai/account', so a rule or search for '/ai/character/' passes it by.
 */
export const policyAck = '/ai/account/policy-ack'

// Instant messaging
export const getIMToken = '/ai/character/getIMToken'
export const getGroupList = '/ai/character/im/group/list'

// Server constants and guide groups
export const getConstant = '/ai/character/getConstant'
export const getGroup = '/ai/character/guide/getGroup'

// Users, follows and browsing
export const getPublicList = '/ai/character/role/publicList'
export const getPublicInfo = '/ai/character/user/publicInfo'
export const userFollow = '/ai/character/user/follow'
export const userUnfollow = '/ai/character/user/unfollow'
export const getFollowUser = '/ai/character/followUser'
export const getFollowRoleList = '/ai/character/followRole'
export const followUpdates = '/ai/character/follow/updates'
/**
 * The path has the words in the order role, follow. The reverse, followRole, belongs to
 * getFollowRoleList, and since both are strings the compiler may not notice a mix-up.
 */
export const roleFollow = '/ai/character/role/follow'
export const roleUnfollow = '/ai/character/role/unfollow'
export const markViewedRole = '/ai/character/role/markViewed'
export const browseHistory = '/ai/character/role/browseHistory'

// Roles
export const generateRole = '/ai/character/generateRole'
export const getRoleList = '/ai/character/role/list'
export const createStats = '/ai/character/createStats'
export const createRole = '/ai/character/role/create'
export const roleDelete = '/ai/character/role/delete'
export const roleRootDelete = '/ai/character/role/rootDelete'
/**
 * The name says Form and the path says From, so a search for one doesn't find the other.
 */
export const changeFormRole = '/ai/character/role/changeFrom'
export const getRoleTemplate = '/ai/character/role/templete'
export const getRoleDetail = '/ai/character/role/detail'
export const getRoleDetailBySlug = '/ai/character/role/detailBySlug'
export const previewPageGet = '/ai/character/role/previewPage/get'
export const previewPageMine = '/ai/character/role/previewPage/mine'
export const getPresetCommands = '/ai/character/role/presetCommands'
export const changeRoleVisible = '/ai/character/role/changeVisible'
/**
 * The name says NSFW and the path R18; search for both when tracing this flag between client and
 * service.
 */
export const changeIsNSFW = '/ai/character/role/changeIsR18'
export const roleTag = '/ai/character/role/tag'
/**
 * Asks for 'role/type' although the name says tag. The path 'role/tag' belongs to roleTag, so
 * don't derive one from the other.
 */
export const getCommunityTag = '/ai/character/role/type'
export const speechList = '/ai/character/role/speechList'

// Per-role chat settings and saved conversations
export const setUserDefine = '/ai/character/role/setUserDefine'
export const getUserDefine = '/ai/character/role/getUserDefine'
export const multiPassPreference = '/ai/character/role/multiPassPreference'
/**
 * The segment is userRole here, not role as in multiPassPreference above, so the path can't be
 * built by following its neighbours.
 */
export const updateCompactPreference = '/ai/character/userRole/updateCompactPreference'
export const historyConversation = '/ai/character/role/historyConversation'
export const deleteConversation = '/ai/character/role/deleteConversation'
export const loadConversation = '/ai/character/role/loadConversation'

// Conversations and messages
export const chatList = '/ai/character/conversation/list'
export const unifiedChatList = '/ai/character/conversation/unified'
export const chatStart = '/ai/character/conversation/start'
export const chatStop = '/ai/character/conversation/stop'
export const chatOperationStatus = '/ai/character/conversation/operations'
/**
 * A full address, unlike chatStart and chatStop beside it. signedHeaders expects the finished
 * address, so this text can be given to it as it stands; passing it to http without host '' would
 * join the base twice.
 */
export const chatSend = `${API_BASE}/ai/character/conversation/chat` as const
export const checkText = '/ai/character/checkText'
export const rewriteChat = '/ai/character/conversation/rewriteChatById'
export const updateChatAiImages = '/ai/character/conversation/updateChatAiImages'
export const questionGuide = '/ai/character/conversation/questionGuide'
export const getReplay = '/ai/character/conversation/getReplay'
export const chatDelete = '/ai/character/conversation/deleteChat'
export const updateSummary = '/ai/character/conversation/updateSummary'
export const deleteSummary = '/ai/character/conversation/deleteSummary'
export const historyMessageList = '/ai/character/conversation/historyMessageList'
export const saveAndStartNew = '/ai/character/conversation/saveAndStartNew'
/**
 * Three similar names go to three paths: this one to 'conversation/delete', deleteConversation to
 * 'role/deleteConversation' and chatDelete to 'conversation/deleteChat'. Check the path, not the
 * name, before replacing one with another.
 */
export const conversationDelete = '/ai/character/conversation/delete'
export const pinChat = '/ai/character/conversation/pinChat'
export const getPinnedChat = '/ai/character/conversation/getPinnedChat'
export const pinConversation = '/ai/character/conversation/pinConversation'
export const unpinConversation = '/ai/character/conversation/unpinConversation'

// Directives, notepad and share codes
export const getUserDirectives = '/ai/character/conversation/userDirectives'
/**
 * The three paths that change a directive have the singular userDirective, while getUserDirectives
 * has the plural. A shared prefix cut from the plural path would break them.
 */
export const addUserDirective = '/ai/character/conversation/userDirective/add'
export const updateUserDirective = '/ai/character/conversation/userDirective/update'
export const deleteUserDirective = '/ai/character/conversation/userDirective/delete'
export const getConversationNotepad = '/ai/character/conversation/notepad'
export const saveConversationNotepad = '/ai/character/conversation/notepad/save'
export const notepadTemplates = '/ai/character/notepad/templates'
/**
 * One letter away from notepadTemplates, yet a different endpoint; the save, delete and share
 * paths hang below this singular form.
 */
export const notepadTemplate = '/ai/character/notepad/template'
export const notepadTemplateSave = '/ai/character/notepad/template/save'
export const notepadTemplateDelete = '/ai/character/notepad/template/delete'
export const notepadTemplateShare = '/ai/character/notepad/template/share'
/**
 * Revoking has a path of its own below share, whereas memoryUnpinAtom has the very same path as
 * its counterpart.
 */
export const notepadTemplateShareRevoke = '/ai/character/notepad/template/share/revoke'
export const shareCodePreview = '/ai/character/share/preview'
export const shareCodeImport = '/ai/character/share/import'

// Memory
export const memoryGetAtoms = '/ai/character/memory/{conversationId}/atoms'
/**
 * Both braces must be filled before the call, because joinAddress removes only blanks and leading
 * slashes and would send the braces on. Conversation 12 and atom 7 give
 * '/ai/character/memory/12/atoms/7'. A path filled with replace is typed as a bare string, so http
 * can no longer infer the literal path from it.
 */
export const memoryDeleteAtom = '/ai/character/memory/{conversationId}/atoms/{atomId}'
export const memoryFeedback = '/ai/character/memory/{conversationId}/atoms/{atomId}/feedback'
export const memoryGetCore = '/ai/character/memory/{conversationId}/core'
/**
 * Has the same text as memoryGetAtoms, so the method of the call has to tell reading from adding.
 * AnswerTo receives the method beside the path and can therefore keep the two answers apart.
 */
export const memoryAddAtom = '/ai/character/memory/{conversationId}/atoms'
export const memoryPinAtom = '/ai/character/memory/{conversationId}/atoms/{atomId}/pin'
/**
 * Has the same text as memoryPinAtom, so the name alone doesn't make a call unpin. http has
 * shortcuts for GET and POST only; another method goes through http.request, which falls back to
 * POST when none is given.
 */
export const memoryUnpinAtom = '/ai/character/memory/{conversationId}/atoms/{atomId}/pin'

// Cards made from a conversation
export const createCardFromConversation = '/ai/character/conversation/createCard'
export const createCardAsync = '/ai/character/conversation/createCardAsync'
/**
 * The status lies below createCard, not below createCardAsync, and so does the list of tasks.
 * Appending '/status' to the asynchronous path would give a different address.
 */
export const cardCreationStatus = '/ai/character/conversation/createCard/status'
export const cardCreationTasks = '/ai/character/conversation/createCard/tasks'

// Example dialogues
export const talkexCreate = '/ai/character/talkex/create'
export const talkexDelete = '/ai/character/talkex/delete'
export const talkexRootDelete = '/ai/character/talkex/rootDelete'
export const talkexList = '/ai/character/talkex/list'
export const talkexPublicList = '/ai/character/talkex/publicList'
export const talkexWaitReviewList = '/ai/character/talkex/waitReviewList'
export const talkexChangeState = '/ai/character/talkex/changeState'

// Models
export const getModelList = '/ai/character/modelListNew'
/**
 * The name without a number isn't the path without a suffix: getModelList already asks for
 * modelListNew, and this one for modelListV2.
 */
export const getModelListV2 = '/ai/character/modelListV2'
export const modelUptimeHistory = '/ai/character/modelUptimeHistory'

// Review and moderation
export const roleWaitReviewList = '/ai/character/role/waitReviewList'
export const roleReviewHistory = '/ai/character/role/reviewHistory'
export const roleReviewPersona = '/ai/character/role/reviewPersona'
export const roleRootList = '/ai/character/role/rootList'
export const previewReviewQueue = '/ai/character/role/previewPage/reviewQueue'
export const previewReviewDetail = '/ai/character/role/previewPage/reviewDetail'
export const previewReviewApprove = '/ai/character/role/previewPage/review/approve'
export const previewReviewReject = '/ai/character/role/previewPage/review/reject'
export const worldWaitReviewList = '/ai/character/world/waitReviewList'
export const storyWaitReviewList = '/ai/character/story/waitReviewList'
/**
 * This path and the two after it start at '/story', outside '/ai', while storyWaitReviewList above
 * is inside. signedHeaders adds the account token only if isVelmoraApiUrl accepts the address, so
 * a narrower rule there could leave these calls without an account.
 */
export const storyPremiseReviewList = '/story/review/list'
export const storyPremiseApprove = '/story/review/approve'
export const storyPremiseReject = '/story/review/reject'
export const campaignReviewEntries = '/ai/character/campaign/review/entries'
export const campaignReviewDecide = '/ai/character/campaign/review/decide'
export const campaignReviewExport = '/ai/character/campaign/review/export'
export const forbidUser = '/ai/character/forbidUser'

// Worlds
export const worldUpdate = `${API_BASE}/ai/character/world/update` as const
/**
 * Relative, although worldUpdate just above is full. Code that handles both needs the default host
 * here and host '' there.
 */
export const worldDelete = '/ai/character/world/delete'
export const worldList = '/ai/character/world/list'
export const getWorldDetail = '/ai/character/world/detail'
export const changeWorldVisible = '/ai/character/world/changeVisible'
export const getCommunityWorldList = '/ai/character/community/worldList'

// World books
export const worldbookCreate = '/ai/character/worldbook/create'
export const worldbookDetail = '/ai/character/worldbook/detail'
export const worldbookUpdate = '/ai/character/worldbook/update'
export const worldbookDelete = '/ai/character/worldbook/delete'
export const worldbookList = '/ai/character/worldbook/list'
export const worldbookEntryCreate = '/ai/character/worldbook/entry/create'
export const worldbookEntryUpdate = '/ai/character/worldbook/entry/update'
export const worldbookEntryDelete = '/ai/character/worldbook/entry/delete'
export const worldbookEntryList = '/ai/character/worldbook/entry/list'
export const worldbookEntryReorder = '/ai/character/worldbook/entry/reorder'
export const worldbookBind = '/ai/character/worldbook/bind'
export const worldbookUnbind = '/ai/character/worldbook/unbind'
export const worldbookBindings = '/ai/character/worldbook/bindings'
export const communityWorldbookList = '/ai/character/community/worldbookList'
export const worldbookFollow = '/ai/character/worldbook/follow'
export const worldbookUnfollow = '/ai/character/worldbook/unfollow'
export const worldbookFork = '/ai/character/worldbook/fork'
export const worldbookAIKeywords = '/ai/character/worldbook/ai/keywords'

// Role stories
export const storyCreate = '/ai/character/story/create'
export const storyDelete = '/ai/character/story/delete'
export const storyList = '/ai/character/story/list'
export const storyDetail = '/ai/character/story/detail'
export const storyChangeVisible = '/ai/character/story/changeVisible'

// Discover, search and recommendations
export const getCommunityHot = '/ai/character/community/hot'
export const getCommunitySearch = '/ai/character/community/search'
export const getSuggestLabel = '/ai/character/community/suggestLabel'
export const getRoleListByTag = '/ai/character/community/getRoleListByTag'
export const getCommunityRoleList = '/ai/character/community/roleList'
export const getRecommendList = '/ai/character/recommend'
export const getFeaturedRoles = '/ai/character/recommend/featured'
export const recommendEvent = '/ai/character/recommend/event'
export const getRecommendTags = '/ai/character/recommend/tags'
export const getRecommendByTag = '/ai/character/recommend/byTag'
export const getRecommendTagsV2 = '/ai/character/recommend/tags/v2'
export const getRecommendByTagV2 = '/ai/character/recommend/byTag/v2'
/**
 * The version comes last in the recommend paths, as in 'recommend/tags/v2', but in the middle of
 * the ranking paths, as in 'ranking/v2/hot'. No single replacement turns the older paths of both
 * groups into the newer.
 */
export const getRecommendListV2 = '/ai/character/recommend/v2'
export const blockRecommendAuthor = '/ai/character/recommend/author-block'
/**
 * Has the same text as blockRecommendAuthor, so the method or the data must say which is meant.
 * Calling both names in the same way would send the same request.
 */
export const unblockRecommendAuthor = '/ai/character/recommend/author-block'
/**
 * Differs from the two above only by its final s.
 */
export const blockedRecommendAuthors = '/ai/character/recommend/author-blocks'

// Rankings and feature flags
export const getRankingList = '/ai/character/ranking'
export const getRankingTypes = '/ai/character/ranking/types'
/**
 * There is no slash at the end, so the caller's sub-path must bring one: '/a' gives
 * 'ranking/v2/hot/a', but 'a' gives 'ranking/v2/hota'. joinAddress can't mend this, as it puts a
 * slash only between base and path.
 */
export const rankingV2HotPrefix = '/ai/character/ranking/v2/hot'
export const rankingV2NewCardPrefix = '/ai/character/ranking/v2/newcard'
export const rankingV2AuthorPrefix = '/ai/character/ranking/v2/author'
export const rankingV2GalgamePrefix = '/ai/character/ranking/v2/galgame'
export const rankingV2DebugPoolPrefix = '/ai/character/ranking/v2/admin/debug/pool'
export const rankingV2DebugQuotaPrefix = '/ai/character/ranking/v2/admin/debug/quota-audit'
/**
 * Complete as it stands, unlike the two debug prefixes above, which wait for a sub-path.
 */
export const rankingV2DebugCardPositions = '/ai/character/ranking/v2/admin/debug/card-positions'
/**
 * Lies under '/ai/character/campaign', while the campaign paths at the end of the list start with
 * '/ai/campaign'. The two families share no base beyond '/ai'.
 */
export const campaignV2Endpoint = '/ai/character/campaign/v2/ranking'
export const featureFlagPrefix = '/ai/character/feature-flag'

// Creator analytics
export const analyticsCategories = '/ai/character/analytics/categories'
export const analyticsTrending = '/ai/character/analytics/trending'
export const analyticsOpportunity = '/ai/character/analytics/opportunity'
export const analyticsSuccessPatterns = '/ai/character/analytics/success-patterns'
export const analyticsMyCards = '/ai/character/analytics/my-cards'
export const analyticsCreatorBrief = '/ai/character/analytics/creator-brief'
export const analyticsCategoryTrend = '/ai/character/analytics/category-trend'

// Voices and speech
export const characterTts = '/ai/character/tts'
export const characterTtsV2 = '/ai/character/tts/v2'
/**
 * The only one of the three speech paths with the base in front; moving a caller from
 * characterTtsV2 to this one also means giving up the join.
 */
export const characterTtsStream = `${API_BASE}/ai/character/tts/stream` as const
export const audioToText = `${API_BASE}/ai/character/audioToText` as const
export const voiceList = '/ai/character/voice/list'
/**
 * The one full address among the voice paths. The others rely on http to add the base.
 */
export const voiceUpload = `${API_BASE}/ai/character/voice/upload` as const
export const voiceDelete = '/ai/character/voice/delete'
export const voiceSquare = '/ai/character/voice/square'
export const voiceLike = '/ai/character/voice/like'
export const voiceUnlike = '/ai/character/voice/unlike'
export const voicePreview = '/ai/character/voice/preview'
export const voiceUpdate = '/ai/character/voice/update'
export const voiceRequestPublish = '/ai/character/voice/request-publish'

// Images
export const multiStyleList = '/ai/character/painterModelList'
export const taskCreate = `${API_BASE}/ai/flux/task/create` as const
/**
 * Creating a task has a full address and reading it a relative one, so the pair can't share call
 * options. With host '' this path would go out as '/ai/flux/task/detail', without its base.
 */
export const taskDetail = '/ai/flux/task/detail'
export const fluxHealth = '/ai/flux/health'
export const fluxImg2Img = `${API_BASE}/ai/flux/img2img` as const
/**
 * Both zimage paths are relative, whereas the flux and scribble groups each have a full address
 * for creating a task. Code that is generalised over the three must treat this one differently.
 */
export const zimageTaskCreate = '/ai/zimage/task/create'
export const zimageTaskDetail = '/ai/zimage/task/detail'
export const scribbleTaskCreate = `${API_BASE}/ai/scribble/task/create` as const
export const scribbleTaskDetail = '/ai/scribble/task/detail'
export const generateSDPrompt = '/ai/character/generateSDPrompt'
/**
 * The name doesn't say so, but the path limits this to image tasks, as it does for listTask,
 * deleteTask and canTask below.
 */
export const updateTask = '/ai/character/image/updateTask'
export const listTask = '/ai/character/image/listTask'
export const addImage = '/ai/character/image/addImage'
export const deleteImage = '/ai/character/image/deleteImage'
export const listImage = '/ai/character/image/listImage'
export const listAllImages = '/ai/character/image/listAllImages'
export const deleteTask = '/ai/character/image/deleteTask'
export const canTask = '/ai/character/image/canTask'
export const generatePoster = '/ai/character/poster/generate'

// File uploads
export const putFile = `${API_BASE}/ai/character/cos/putFile` as const
export const creatorImageUpload = `${API_BASE}/ai/creator/image/upload` as const
/**
 * Not the same as putFile: this one goes to '/cos/putFile' directly below the base, the other to
 * '/ai/character/cos/putFile'.
 */
export const cosputFile = `${API_BASE}/cos/putFile` as const

// Comments and reports
export const commentList = '/ai/character/comment/list'
export const commentReplies = '/ai/character/comment/replies'
export const commentCreate = '/ai/character/comment/create'
export const commentDelete = '/ai/character/comment/delete'
export const commentLike = '/ai/character/comment/like'
export const commentReport = '/ai/character/comment/report'
export const commentCount = '/ai/character/comment/count'
export const commentPin = '/ai/character/comment/pin'
export const reportProblem = '/ai/character/reportProblem'

// Points, check-in and invites
export const scoreRecordList = '/ai/character/scoreRecordList'
export const scoreStatistics = '/ai/character/scoreStatistics'
/**
 * The name speaks of a paint number, but the path adds to the score, as in the score records and
 * statistics above.
 */
export const addPaintNum = '/ai/character/addScore'
export const checkinDaily = '/ai/character/checkin/daily'
export const checkinStatus = '/ai/character/checkin/status'
export const checkinClaimTask = '/ai/character/checkin/claimTask'
export const checkinTaskProgress = '/ai/character/checkin/taskProgress'
export const getInvite = '/ai/character/getInvite'
export const inputInvite = '/ai/character/inputInvite'
/**
 * Only the name is misspelled; the path has goodComment. Renaming the constant is a matter for its
 * importers and must leave the path alone.
 */
export const goodCommnet = '/ai/character/goodComment'

// Purchases and win-back
export const vipparUrl = '/ai/character/createCheckoutSession'
/**
 * Has the same text as vipparUrl, so both names reach one endpoint and get one answer type.
 */
export const stripeParUrl = '/ai/character/createCheckoutSession'
/**
 * Shares its name with the last segment of the two paths above, but has app before it and is
 * therefore another endpoint.
 */
export const createCheckoutSession = '/ai/character/app/createCheckoutSession'
export const createPolarCheckoutSession = '/ai/character/createPolarCheckoutSession'
export const createGlobePayAlipayQRCode = '/ai/character/createGlobePayAlipayQRCode'
export const vipRefuned = '/ai/character/refuned'
export const getOrderType = '/ai/character/getOrderType'
export const pendingPurchaseReports = '/ai/character/pendingPurchaseReports'
export const markPurchaseReported = '/ai/character/markPurchaseReported'
export const createAppleIAPOrder = '/ai/character/createAppleIAPOrder'
export const verifyAppleIAPReceipt = '/ai/character/verifyAppleIAPReceipt'
export const createGoogleIAPOrder = '/ai/character/createGoogleIAPOrder'
export const verifyGoogleIAPPurchase = '/ai/character/verifyGoogleIAPPurchase'
/**
 * Starts at '/winback', outside '/ai', so like the '/story' paths it gets the account token only
 * if isVelmoraApiUrl accepts it.
 */
export const winbackPending = '/winback/pending'
export const winbackConfirm = '/winback/confirm'

// Notices and interactions
export const noticeList = '/ai/character/notice/list'
export const interactionList = '/ai/character/interaction/list'
export const interactionUnreadCount = '/ai/character/interaction/unread-count'
export const interactionRead = '/ai/character/interaction/read'
export const interactionMarkAllRead = '/ai/character/interaction/mark-all-read'

// Campaigns and sharing
export const campaignConfig = '/ai/campaign/config'
export const campaignProgress = '/ai/campaign/progress'
export const campaignLeaderboard = '/ai/campaign/leaderboard'
export const campaignAwards = '/ai/campaign/awards'
export const campaignPeriods = '/ai/campaign/periods'
export const campaignGenerateShareText = '/ai/campaign/generateShareText'
export const campaignRecommendedRoles = '/ai/campaign/recommendedRoles'
/**
 * Has the same text as campaignGenerateShareText above; a change to one must be made to the other.
 */
export const generateShareText = '/ai/campaign/generateShareText'
