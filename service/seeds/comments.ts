/*
 * Writes sample comments below roles, with their likes, one long thread of answers and a pinned
 * comment. The table of lines goes through plantComments, which other seeds can call too, and the
 * answers are then hung below the first comment on 'mei-lantern'. Ids are built from a prefix, the
 * role and the line's position, and the later steps rely on that pattern to find the comment they
 * belong to.
 */
import { comments, commentLikes } from '../roles/comment'
import type { Store } from '../store/store'

/** Who writes, and how many hours ago. */
export type Line = readonly [writer: number, hours: number, content: string, picture?: string]

/**
 * Position matters: it is part of the comment's id and decides the number of likes. The first line
 * for 'mei-lantern' is also the root of the thread below, so a new line belongs at the end.
 */
const talk: Record<string, readonly Line[]> = {
  'mei-lantern': [
    [2004, 0.4, 'I asked her which lantern was mine. She said: the one you keep checking.'],
    [2001, 2, 'Three weeks in, she still remembers the name of my cat.'],
    [2005, 3, '비 오는 날에 들어가면 인사말이 달라요. 이런 디테일 너무 좋아요.'],
    [2003, 5, '灯りを消す場面で泣きました。電車の中だったのに。'],
    [2007, 7, '慢热，但是值得。别急着问她过去的事。'],
    [2006, 9, 'Ask about the blue thread. That’s all I’m going to say.'],
    [2008, 11, 'My lantern went out and she just sat with me in the dark. Didn’t say a word.'],
    [2002, 14, '第二次来的时候，她把我说过的话写在了灯上。'],
    [2005, 18, '밤에 잠이 안 올 때마다 찾아와요.'],
    [2001, 22, 'Drew her at the river gate.', 'mei-lantern'],
    [2003, 27, '敬語が崩れる瞬間、見逃さないで。'],
    [2004, 31, 'The festival arc took me two evenings. Worth every message.'],
    [2007, 36, '她说话像我外婆。想回家了。'],
    [2006, 44, 'Tip: tell her you’re bad at goodbyes before you log off.'],
    [2008, 52, 'Tried to buy a lantern with a button. It worked.'],
    [2005, 60, '등불 색깔마다 뜻이 있어요. 노란색부터 물어보세요.'],
    [2002, 71, '写得真好，作者加油！'],
    [2003, 80, '声をつけると、もっと良いです。'],
    [2001, 95, 'She noticed I always arrive at the same hour. Now the kettle is already on.'],
    [2004, 110, 'Slow, quiet, warm. Exactly what I needed this winter.'],
    [2007, 130, '等更新等到灯都灭了，哈哈。'],
    [2006, 160, 'Don’t skip the greeting. Read it twice.'],
    [2008, 200, 'First character that ever told me to go to sleep.'],
    [2005, 240, '첫 댓글! 응원할게요.'],
    [2002, 300, '第一次聊就停不下来。'],
  ],
  'noor-pastry': [
    [2003, 6, 'お腹が空いている夜に開いてはいけない。'],
    [
      2008,
      30,
      'I made the cardamom buns from our chat. They were terrible. She was proud of me anyway.',
    ],
    [2007, 55, '角落那块蛋糕永远留给你，这句话谁顶得住。'],
  ],
  'mara-detective': [
    [2001, 4, 'It WAS the gardener. I had it on message nine and doubted myself.'],
    [2005, 28, '범인 말하지 마세요, 저 아직 3장 쓰는 중이에요!'],
  ],
  'captain-imara': [[2006, 12, 'She made me swab the deck. I said yes, captain. I’d do it again.']],
  'bai-fox': [
    [2002, 8, '借走的伞，还回来的时候变成了一朵云。'],
    [2003, 40, '狐にからかわれたい人へ。おすすめです。', 'bai-fox'],
  ],
}

/** Below the first comment on Mei: a thread that is longer than what shows at once. */
const answers: readonly Line[] = [
  [2001, 0.35, 'Mine was the one with the burnt corner.'],
  [2008, 0.34, 'She told me I don’t have one yet. YET.'],
  [2003, 0.33, '私のは、まだ灯っていないそうです。'],
  [2006, 0.32, 'Ask again in the rain.'],
  [2007, 0.3, '我那盏挂得最高，够不着。'],
  [2005, 0.28, '제 등불은 강물에 떠내려갔대요…'],
  [2004, 0.26, 'That’s beautiful, actually.'],
  [2002, 0.24, '谢谢大家，这盏灯的故事我会继续写的。'],
  [2008, 0.2, 'The author is here!!'],
  [2001, 0.18, 'Everybody stay calm.'],
  [2006, 0.15, 'I am not calm.'],
  [2003, 0.1, '続き、待っています。'],
]

/**
 * Fractions work: 0.35 hours is 21 minutes ago. The root comment is 0.4 hours old, and the answers
 * stay below that so that none is older than what it answers.
 */
const ago = (hours: number) => new Date(Date.now() - hours * 3600_000).toISOString()

/** What readers have written below some roles, each in their own language. */
export function seedComments(store: Store) {
  // This has to run first, as it stores the root comment that is read back below.
  for (const [roleId, lines] of Object.entries(talk)) plantComments(store, roleId, lines, 'seed')
  // Must equal the id that plantComments builds from 'seed', 'mei-lantern' and index 0.
  const rootId = 'seed-mei-lantern-0'
  answers.forEach((line, index) =>
    store.put(comments, {
      ...commentOf(line),
      commentId: `${rootId}-${index}`,
      characterRoleId: 'mei-lantern',
      rootId,
      parentId: rootId,
    }),
  )
  // Pinning is a second write because a Line has no place for it; the spread keeps the comment's
  // other fields.
  const first = store.get(comments, rootId)!
  store.put(comments, { ...first, isPinned: true })
}

/**
 * The prefix keeps the ids of different callers apart when they write below the same role.
 */
export function plantComments(
  store: Store,
  characterRoleId: string,
  lines: readonly Line[],
  idsBeginWith: string,
) {
  lines.forEach((line, index) => {
    const commentId = `${idsBeginWith}-${characterRoleId}-${index}`
    store.put(comments, { ...commentOf(line), commentId, characterRoleId })
    // Gives a varied but repeatable number of likes: 0 for the first line, then 7, 6, 5 and so on
    // down to 1, and 0 again at index 8. The likes come from accounts 2001 to 2007 at most, one
    // each.
    for (let fan = 0; fan < (index * 7) % 8; fan++)
      store.put(commentLikes, { accountId: String(2001 + fan), commentId })
  })
}

const commentOf = ([writer, hours, content, picture]: Line) => ({
  accountId: String(writer),
  content,
  imageUrls: picture ? `/pictures/portraits/${picture}/cover.svg` : '',
  createTime: ago(hours),
})
