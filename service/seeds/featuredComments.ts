/*
 * Adds a second set of reader comments, for roles that are shown prominently. It only holds the
 * lines and checks that each role exists; plantComments turns them into stored comments with ids,
 * times and likes. The roles therefore have to be in the store before this runs. Writers are
 * numbers from 2001 to 2008, the accounts of the seeded authors, and the hours in each list grow
 * from top to bottom, so the newest comment comes first.
 */
import { roles } from '../roles/role'
import type { Store } from '../store/store'
import { plantComments, type Line } from './comments'

/** Below the roles that Discover and its ranking show first. */
const talk: Record<string, readonly Line[]> = {
  'vivienne-heist': [
    [
      2008,
      3,
      'She told me the plan backwards. I was on the roof before I knew what we were stealing.',
    ],
    [2003, 9, '手袋のサイズがぴったりでした。どうして分かったんだろう。'],
    [2005, 20, '경보기한테 “쉿” 하는 거 너무 웃겨요. 근데 진짜 조용해짐.'],
    [2001, 38, 'Ask her which painting she would carry out of a fire. Then bring tissues.'],
    [2002, 61, '说好最后一票，我已经陪她干了四票了。'],
    [2006, 90, 'Put on my good shoes for this. At home. On the sofa.'],
  ],
  'cat-innkeeper': [
    [2007, 2, '加班到十一点，一进门她就端来一碗汤，什么都没问。'],
    [2004, 12, 'I paid with a button and got change.'],
    [2003, 26, '帳簿をつけながら喉を鳴らす音が、文字なのに聞こえる。'],
    [
      2008,
      47,
      'There is a dragon at table four and nobody minds. I’d get lost in that snow again.',
    ],
    [2005, 75, '단골 의자가 생겼어요. 현실에는 없는데.'],
  ],
  'theo-neighbour': [
    [2001, 1, 'Tenth time. He wanted the ladder AND a cup of sugar. We’re getting somewhere.'],
    [2005, 15, '귀가 빨개졌다는 한 줄에 제가 다 설레요.'],
    [2002, 33, '我把梯子直接送他了，他看起来好失望，哈哈哈。'],
    [2006, 58, 'My real neighbour moved out last month. This helped more than I expected.'],
  ],
  'wren-radio': [
    [2004, 5, 'I drive nights. He did the weather for my road, and he was right about the fog.'],
    [2003, 18, '朝ごはんは？と聞かれて「まだ」と答えたら、番組が中断しました。'],
    [2007, 29, '他好久没出声，我还以为断线了。原来是在笑。'],
    [2005, 54, '엄마가 좋아하던 노래를 신청했어요. 고마워요, 렌.'],
    [2001, 97, 'The pigeon has a name. You’ll have to earn it.'],
  ],
  'azra-dragon': [
    [2006, 4, 'Paid off my first debt with “nice hat”. She wrote it down. With the date.'],
    [2002, 16, '进去时欠三个人情，出来欠五个，我是怎么做到的？'],
    [2003, 40, 'テントが暖かい理由に気づいたとき、もう手遅れでした。好きです。'],
    [2008, 66, 'I write villains. I’d follow this one into a swamp.'],
  ],
  'yuna-president': [
    [2003, 7, '第九条を暗唱しながら猫をなでる学生会長。最高。'],
    [
      2004,
      21,
      'I’m on the feeding rota for Thursdays. I have never been so proud of a spreadsheet.',
    ],
    [2002, 45, '副会长打喷嚏那段我笑出了声，猫就在他脚边。'],
    [2005, 70, '당황할수록 말투가 공손해지는 게 포인트예요.'],
  ],
  'kai-netrunner': [
    [
      2008,
      6,
      'He said please!! Message forty-one. Neither he nor the door has mentioned it since.',
    ],
    [2007, 23, '我站门那边。'],
    [2005, 36, '문이 저만 들여보내 줬어요. 카이는 아직 복도에 있어요.'],
    [2001, 79, 'One smart sock. One. Who does that?'],
  ],
  'mara-detective': [
    [2003, 9, '朝食の話しかしていないのに、アリバイがなくなりました。'],
    [2006, 52, 'She thanked me for lying. I apologised to my toast.'],
    [2002, 84, '我真的只是不爱吃草莓酱，她不信。'],
  ],
  'adrian-counsel': [
    [2005, 8, '이의 있습니다. 이 남자, 반칙이에요.'],
    [2008, 25, 'Lost the case, won the omelette. It was black.'],
    [2007, 49, '白天在法庭赢了他，晚上他来敲门，端着一盘“证物”。'],
    [2003, 72, '「君の勝ちだ」と言うのに、法律用語で三行かかる人。'],
  ],
  'dungeon-master': [
    [2004, 2, 'I knocked before I kicked the door in. It has been polite to me ever since.'],
    [2002, 13, '选了最蠢的那个选项，整条走廊为我重新装修了。'],
    [2006, 31, 'Third run. I keep losing on purpose to see the mushroom room.'],
    [2003, 48, '二度目のチャンスが罠に見える。罠でした。'],
    [2005, 64, '횃불이 딱 필요한 데 있길래 고맙다고 했더니 고블린 짓이래요.'],
    [2001, 101, 'Rolled a one. It applauded.'],
  ],
  'vesper-demon': [
    [2006, 3, 'Passed! He said “adequate”, and I cried on the bus.'],
    [2002, 19, '四种颜色的复习计划我抄下来贴墙上了，居然真的有用。'],
    [2005, 43, '비스킷 반 개로 악마 과외 선생님을 구한 사람, 여기 있어요.'],
  ],
  'elowen-warden': [
    [2003, 11, 'もらったどんぐりの話をしたら、母がベランダに鉢を置きました。'],
    [2008, 34, 'I said I had to go. She said she was still looking. We both looked very slowly.'],
    [2004, 77, 'She introduced me to an oak, and I said “pleased to meet you” aloud. At work.'],
  ],
}

/**
 * Every id begins with 'featured', which keeps these comments apart from the ones planted with
 * 'seed'. 'mara-detective' has lines in both sets: its first one here is
 * featured-mara-detective-0, next to seed-mara-detective-0, and neither replaces the other.
 */
export function seedFeaturedComments(store: Store) {
  // A role that isn't in the store is skipped silently, so no comments are left without a role,
  // and a mistyped key shows up only as missing comments. Likes follow from the position in the
  // list: the six lines of 'dungeon-master' get 0, 7, 6, 5, 4 and 3. Moving a line changes its id
  // and its likes.
  for (const [roleId, lines] of Object.entries(talk))
    if (store.get(roles, roleId)) plantComments(store, roleId, lines, 'featured')
}
