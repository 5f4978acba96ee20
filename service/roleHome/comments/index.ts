/*
 * Serves the comments below a role: reading them in pages, writing, liking, pinning, deleting and
 * reporting. Every endpoint but the deletion starts with an access check on the role or the
 * comment, and fails there before it reads or changes more. Rows reach the client through
 * `describe`, which joins a comment with its writer, its likes and the comment it answers. A talk
 * has two levels: `rootId` names the comment that began it, `parentId` the one that is answered.
 * New comments are counted per account in `latest`.
 */
import { randomUUID } from 'node:crypto'
import type { RoleComment } from '@/roleHome/comments/client'
import { accounts, nameOf, type Account } from '../../frame/account'
import { countTask } from '../../shop/checkin'
import { paging } from '../../frame/paging'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { oneOf, optional, text, textUpTo, wholeList } from '../../frame/fields'
import { Hourly } from '../../frame/Hourly'
import { tell } from '../../activity/tell'
import { tellAdministrators } from '../../activity/tellAdministrators'
import { reported } from '../../activity/texts'
import { findRole, requireLivingRole, requireRole } from '../../roles/access'
import { roles } from '../../roles/role'
import { addressOf, storedPicture } from '../../frame/pictures'
import { inSteps } from '../../store/inSteps'
import { memory } from '../../store/memory'
import type { Store } from '../../store/store'
import {
  commentLikes,
  comments,
  commentsOn,
  countComments,
  inTalk,
  repliesTo,
  type Comment,
} from '../../roles/comment'
import { emptyComment, manyComments, noComment, notYours } from './texts'

/** How many answers come with the comment that they answer. */
const firstReplies = { limit: 3, offset: 0 }

const list = endpoint(
  'GET',
  '/ai/character/comment/list',
  { fields: { ...paging, roleId: text, commentId: optional(text) } },
  ({ fields: { roleId, commentId = '', pageNum, pageSize }, ...reader }) => {
    const { store, account } = reader
    const { characterRoleId } = requireRole(reader, roleId)
    // `pageNum` starts at 1: page 3 with 20 a page skips (3 - 1) * 20 = 40 comments.
    const page = { limit: pageSize, offset: (pageNum - 1) * pageSize }
    const found = commentsOn(store, characterRoleId, page, account)
    // The talk that `commentId` leads to joins the first page alone, which may thus hold one
    // comment more than `pageSize`. `sought` begins with the root, or with the comment itself if
    // it has none. An answer is picked out again by its `rootId` and put before the first three
    // replies, so up to four can come along.
    const sought = pageNum === 1 ? talkWith(store, characterRoleId, commentId) : []
    return {
      comments: withFirst(sought.slice(0, 1), found).map((comment) => ({
        ...describe(comment, reader),
        replyCount: countComments(store, comment.commentId, account),
        replies: withFirst(
          sought.filter(({ rootId }) => rootId === comment.commentId),
          repliesTo(store, comment.commentId, firstReplies, account),
        ).map((reply) => describe(reply, reader)),
      })),
      total: countComments(store, characterRoleId, account),
      isRoleCreator: !!account && creatorOf(store, { characterRoleId }) === account.accountId,
    }
  },
)

/** The comment that somebody is led to, behind the one that began its talk. */
function talkWith(store: Store, roleId: string, commentId: string): Comment[] {
  const comment = store.get(comments, commentId)
  const root = store.get(comments, comment?.rootId ?? '')
  // `flat` drops whichever of the two wasn't found, and the root stays in front, as `list` takes
  // the first element for the top level.
  const talk = [root ?? [], comment ?? []].flat()
  // One rejected comment, or one below another role, empties the whole talk, so a link can't bring
  // up what the list itself wouldn't show here. With nothing found, `every` holds and the result
  // is empty too.
  return talk.every((one) => one.characterRoleId === roleId && !one.isRejected) ? talk : []
}

/**
 * Moves the sought comments to the front without showing them twice: [c] before [a, b, c] gives
 * [c, a, b].
 */
const withFirst = (first: Comment[], others: Comment[]): Comment[] => {
  const ids = first.map(({ commentId }) => commentId)
  return [...first, ...others.filter(({ commentId }) => !ids.includes(commentId))]
}

/**
 * `pageSize` stands after the spread `paging` and so replaces the rule from there.
 */
const replies = endpoint(
  'GET',
  '/ai/character/comment/replies',
  { fields: { ...paging, pageSize: wholeList, rootId: text } },
  ({ fields: { rootId, pageNum, pageSize }, ...reader }) => {
    // Called for its failure alone: the answers to a comment are as hidden as the role below which
    // it stands.
    requireComment(reader, rootId)
    const { store, account } = reader
    const page = { limit: pageSize, offset: (pageNum - 1) * pageSize }
    return {
      replies: repliesTo(store, rootId, page, account).map((reply) => describe(reply, reader)),
      total: countComments(store, rootId, account),
    }
  },
)

/**
 * Holds both when a comment is written and when it is shown.
 */
const mostPictures = 3

/**
 * Cuts the list before it changes anything, so a dropped picture isn't replaced by a later one: of
 * "x,y,z,w", with `change` returning an empty string for y, "x,z" remains.
 */
const eachPicture = (imageUrls: string, change: (picture: string) => string) =>
  imageUrls
    .split(',')
    .slice(0, mostPictures)
    .flatMap((picture) => change(picture.trim()) || [])
    .join(',')

function describe(comment: Comment, { store, account, origin }: Asker): RoleComment {
  // `isRejected` is taken out because the client gets it as `status`, 2 for a rejected comment and
  // 1 for others.
  const { commentId, accountId, isPinned = false, isRejected, ...written } = comment
  const writer = store.get(accounts, accountId)
  const creator = creatorOf(store, written)
  // A guest has no `accountId`, and undefined equals no writer's id.
  const isOwner = accountId === account?.accountId
  // `replyCount` is 0 here and `list` overwrites it for the comments at the top level; answers
  // keep the 0. Deleting is open to the comment's writer, to administrators and to the role's
  // creator, the same three that `remove` lets through, so change both together.
  return {
    commentId,
    accountNickName: nameOf(writer),
    accountAvatar: addressOf(writer?.avatar ?? '', origin),
    accountNumId: accountId,
    content: written.content,
    imageUrls: eachPicture(written.imageUrls, (picture) => addressOf(picture, origin)),
    createTime: written.createTime,
    likeCount: store.count(commentLikes, commentId),
    isLiked: !!store.get(commentLikes, `${account?.accountId}/${commentId}`),
    isCreator: accountId === creator,
    isPinned,
    canDelete: isOwner || account?.isAdmin === true || account?.accountId === creator,
    status: isRejected ? 2 : 1,
    isOwner,
    replyCount: 0,
    parentId: written.parentId,
    rootId: written.rootId,
    replyToNickName: nameOf(store.get(accounts, answeredBy(store, written)?.accountId ?? '')),
  }
}

/** The comment that one answers, unless it was deleted since. */
const answeredBy = (store: Store, { parentId, rootId }: Pick<Comment, 'parentId' | 'rootId'>) =>
  store.get(comments, parentId || rootId || '')

/** Whoever thanks each of their readers writes a hundred in a row. Nobody writes thousands by hand. */
const latest = memory(() => new Hourly(300))

/**
 * The checks run from the role to the hourly limit, and nothing is stored until all have passed. A
 * refused comment therefore doesn't use up any of the 300.
 */
const create = endpoint(
  'POST',
  '/ai/character/comment/create',
  {
    account: 'required',
    fields: {
      roleId: text,
      content: textUpTo(500),
      imageUrls: optional(textUpTo(2000)),
      parentId: optional(text),
      rootId: optional(text),
    },
  },
  ({ fields: { roleId, content, imageUrls: sent = '', ...answered }, ...reader }) => {
    const { characterRoleId } = requireLivingRole(reader, roleId)
    const { accountId } = reader.account
    const { store } = reader
    const imageUrls = eachPicture(sent, (picture) => storedPicture(picture, reader.origin))
    // Tested after the pictures went through `storedPicture`: blank text with pictures that were
    // all dropped counts as empty. The text is trimmed for this test alone and stored as it was
    // sent.
    if (!content.trim() && !imageUrls) fail(400, emptyComment)
    for (const id of [answered.rootId, answered.parentId])
      // It would stand below another role, whose author couldn't remove it.
      if (id && requireComment(reader, id).characterRoleId !== characterRoleId) fail(404, noComment)
    if (latest(store).isFull(accountId)) fail(429, manyComments)
    latest(store).add(accountId)
    const createTime = new Date().toISOString()
    const written = {
      commentId: randomUUID(),
      characterRoleId,
      accountId,
      content,
      imageUrls,
    }
    // `inTalk` gets the ids as the request sent them and has the last word on what is stored.
    const { commentId } = store.put(
      comments,
      inTalk(store, { ...written, createTime, ...answered }),
    )
    // The parent goes before the root, so in a longer talk the news reaches whoever was answered
    // directly, not whoever began it. A comment that answers nothing has nobody to tell.
    const asked = answeredBy(store, answered)
    const news = { type: 'comment', senderUserId: accountId, characterRoleId, content } as const
    if (asked) tell(store, asked.accountId, { ...news, answerId: commentId })
    countTask(store, accountId, 'leave_comment')
    return { commentId }
  },
)

const like = endpoint(
  'POST',
  '/ai/character/comment/like',
  { account: 'required', fields: { commentId: text, action: oneOf(['like', 'unlike']) } },
  ({ fields: { commentId, action }, ...reader }) => {
    const { accountId: writer, characterRoleId } = requireComment(reader, commentId)
    const { accountId } = reader.account
    const { store } = reader
    // The same key, account before comment, that `describe` looks up for `isLiked`.
    const like = `${accountId}/${commentId}`
    if (action === 'unlike') return store.delete(commentLikes, like)
    // A repeated like ends here, so the writer isn't told twice. Taking a like back and giving it
    // again does send the news again.
    if (store.get(commentLikes, like)) return
    store.put(commentLikes, { accountId, commentId })
    const news = { type: 'comment', subType: 'like', senderUserId: accountId } as const
    tell(store, writer, { ...news, characterRoleId, commentId })
  },
)

const pin = endpoint(
  'POST',
  '/ai/character/comment/pin',
  { account: 'required', fields: { commentId: text, action: oneOf(['pin', 'unpin']) } },
  ({ fields: { commentId, action }, ...reader }) => {
    const { store, account } = reader
    const comment = requireComment(reader, commentId)
    // Stricter than deleting: neither administrators nor the comment's writer may pin unless they
    // own the role.
    if (!isCreator(store, comment, account)) fail(403, notYours)
    // The row is stored whole, so all other fields have to be carried over.
    store.put(comments, { ...comment, isPinned: action === 'pin' })
  },
)

const remove = endpoint(
  'POST',
  '/ai/character/comment/delete',
  { account: 'evenBanned', fields: { commentId: text } },
  async ({ fields: { commentId }, store, account }) => {
    // Looked up without `requireComment`, so writers can still delete their comment when the role
    // is no longer shown to them.
    const comment = store.get(comments, commentId) ?? fail(404, noComment)
    const isOwn = comment.accountId === account.accountId
    if (!isOwn && !account.isAdmin && !isCreator(store, comment, account)) fail(403, notYours)
    await inSteps(store, () => store.forgetOne(comments, commentId))
  },
)

const report = endpoint(
  'POST',
  '/ai/character/comment/report',
  { account: 'evenBanned', fields: { commentId: text } },
  ({ fields, ...reader }) => {
    const { commentId, characterRoleId, content } = requireComment(reader, fields.commentId)
    const query = new URLSearchParams({ roleId: characterRoleId, commentId })
    // A comment of pictures alone has empty `content`, and `why` then stays empty instead of
    // showing a pair of bare quotation marks.
    tellAdministrators(reader.store, reader.account, {
      sentence: reported.comment,
      what: requireRole(reader, characterRoleId).roleName,
      why: content && `“${content}”`,
      deepLink: `/pages/chat/roleComment?${query}`,
    })
  },
)

/** A comment, for everybody who may know the role below which it stands. */
function requireComment(reader: Asker, commentId: string): Comment {
  const comment = reader.store.get(comments, commentId) ?? fail(404, noComment)
  // A hidden role gives the same failure as an unknown id, so the answer doesn't reveal that the
  // comment exists.
  return findRole(reader, comment.characterRoleId) ? comment : fail(404, noComment)
}

/**
 * Asks for no more than the role's id, so `list` can call it without a comment at hand.
 */
const creatorOf = (store: Store, { characterRoleId }: Pick<Comment, 'characterRoleId'>) =>
  store.ownerOf(roles, characterRoleId)

const isCreator = (store: Store, comment: Comment, { accountId }: Account) =>
  creatorOf(store, comment) === accountId

export const commentEndpoints = [list, replies, create, like, pin, remove, report]
