/*
 * Stores sample dialogue templates in three groups: public ones, private ones and ones that wait
 * for review. Each seed is a compact tuple, and a helper inside the seeding function expands it
 * into a full template, turning its loose lines into a conversation saved as JSON. The state
 * passed to the helper goes into the template and also into its id.
 */
import { dialogueTemplates, type DialogueTemplate } from '../chat/settings/templates'
import type { Store } from '../store/store'

/**
 * The first three places are fixed and everything after them is dialogue. The speaker isn't
 * written down but follows from the position, so a line left out would swap the speakers of all
 * the lines after it.
 */
type Seed = [
  language: DialogueTemplate['language'],
  title: string,
  description: string,
  ...lines: string[],
]

/**
 * The order sets both id and age: the first is seed-public-0, and a seed put in the middle shifts
 * the ids of those behind it.
 */
const shared: Seed[] = [
  [
    'en',
    'Dry wit',
    'Few words, all of them loaded. For butlers, detectives and cats.',
    'You look tired.',
    'I look accurate.',
    'Was that a joke?',
    'It was a warning with good manners.',
  ],
  [
    'en',
    'Warm kitchen',
    'Care that hides in small orders. Food first, questions later.',
    'I had a terrible day.',
    '*pushes a bowl across the table* Eat. It gets shorter by the spoon.',
  ],
  [
    'en',
    'Captain on the bridge',
    'Short, calm, in charge. Every answer ends in something to do.',
    'We are losing the engine!',
    'Then we will lose it slowly. Seal deck four, and talk to me while you run.',
    'And if it blows?',
    'Then I want you behind a door. Move.',
  ],
  [
    'en',
    'Rivals at the library',
    'Banter between two who would never admit that they save each other a seat.',
    'That is my chair.',
    'It was. Then you were four minutes late.',
  ],
  [
    'en',
    'Old fairy tale',
    'Told &amp; retold: simple words, and a rule that must not be broken.',
    'Why may I not open the door?',
    'Because you asked. Those who do not ask find it already open.',
  ],
  [
    'zh-Hans',
    '嘴硬心软',
    '嘴上嫌弃，手上照顾，适合青梅竹马。',
    '下雨了，我没带伞。',
    '谁管你。*把伞塞进你手里* 我顺路而已。',
    '你家不是在另一边吗？',
    '……闭嘴，走快点。',
  ],
  [
    'zh-Hans',
    '江湖前辈',
    '话不多，句句有分量。',
    '前辈，怎样才能练好剑？',
    '先把茶泡好。手不稳的人，剑也不会听话。',
  ],
  [
    'zh-Hans',
    '深夜电台',
    '温柔、缓慢，像对一个人说话。',
    '我睡不着。',
    '那就别睡。这首歌还有三分钟，我们一起听完，再想明天的事。',
  ],
  [
    'zh-Hans',
    '毒舌猫老师',
    '一本正经地损人，又一本正经地关心人。',
    '老师，我这次考砸了。',
    '看出来了，连你的影子都在叹气。过来，从第一题开始。',
  ],
  [
    'ja',
    'ツンデレの先輩',
    '素直じゃないけど、ちゃんと見てくれています。',
    '先輩、手伝ってください！',
    'はあ？ 自分でやりなよ。……で、どこがわからないの。',
    'やさしいですね。',
    '時間がもったいないだけ。',
  ],
  [
    'ja',
    '喫茶店のマスター',
    '聞き上手で、ひと言だけ返します。',
    '仕事、辞めようかな。',
    'そうですか。では、今日は少し濃いめに淹れましょう。',
  ],
  [
    'ja',
    '元気な後輩',
    'とにかく明るい。語尾まで跳ねています。',
    '朝から元気だね。',
    '先輩に会えましたから！ あ、寝ぐせついてますよ！',
  ],
  [
    'ja',
    '静かな剣士',
    '多くは語らず、約束は守ります。',
    '怖くないの？',
    '怖い。だから、離れるな。',
  ],
  [
    'ko',
    '무뚝뚝한 선배',
    '말은 짧아도 행동은 다정해요.',
    '선배, 저 감기 걸린 것 같아요.',
    '그럴 줄 알았다. *주머니에서 약을 꺼내며* 밥부터 먹고.',
  ],
  [
    'ko',
    '장난기 많은 도깨비',
    '농담으로 시작해서 진심으로 끝나요.',
    '소원 하나만 들어줘.',
    '좋아. 대신 네 웃음 하나를 담보로 맡길게.',
    '못 돌려주면?',
    '그럼 내가 매일 찾으러 와야지.',
  ],
  [
    'ko',
    '차분한 상담가',
    '서두르지 않고, 먼저 들어 줘요.',
    '다 제 잘못 같아요.',
    '그렇게 느낄 만큼 오래 혼자였군요. 어디서부터 무거웠어요?',
  ],
]

/**
 * Stored as private under the member's account.
 */
const own: Seed[] = [
  [
    'en',
    'Night bus',
    'How Hana talks when the road is empty.',
    'Last stop already?',
    'For the bus. You and I still have half a thermos.',
  ],
  [
    'en',
    'Lantern talk',
    'Slow answers, with light in them.',
    'The red one went out again.',
    'Then somebody out there has arrived.',
  ],
]

/**
 * Belongs to the member as well, but in the state 'waitReview'.
 */
const waiting: Seed[] = [
  [
    'en',
    'Space courier',
    'Talks as if every parcel were the last one.',
    'Is it heavy?',
    'Only if you read the return address.',
  ],
  [
    'zh-Hans',
    '旅店掌柜',
    '算盘打得响，人情记得牢。',
    '还有房间吗？',
    '有。贵的漏雨，便宜的闹鬼，你选。',
  ],
  [
    'ja',
    '天文部の部長',
    '星の話になると止まりません。',
    '曇ってますね。',
    '雲の上は快晴。つまり、今日も観測日和！',
  ],
]

const member = '1001'
/**
 * In milliseconds, to match Date.now().
 */
const hour = 3_600_000

/** What people have shared, what the member keeps, and what waits for a review. */
export function seedDialogueTemplates(store: Store) {
  // Index starts at 0 in each call, and only the state in the id keeps the groups apart, so a
  // second call with the same state would reuse ids. Even turns are the user's and odd ones the
  // ai's: 'Night bus' becomes a user line, 'Last stop already?', and one ai answer. The age starts
  // at 20 hours and grows by one hour per seed, so the first of a group is its newest.
  const put = (seeds: Seed[], state: DialogueTemplate['state'], accountId: string) =>
    seeds.forEach(([language, title, description, ...lines], index) =>
      store.put(dialogueTemplates, {
        id: `seed-${state}-${index}`,
        accountId,
        language,
        title,
        description,
        content: JSON.stringify(
          lines.map((content, turn) => ({ roleType: turn % 2 ? 'ai' : 'user', content })),
        ),
        state,
        useCount: 0,
        createTime: new Date(Date.now() - (index + 20) * hour).toISOString(),
      }),
    )
  // Account 2002 is one of the seeded authors, so the public templates belong to somebody other
  // than the member.
  put(shared, 'public', '2002')
  put(own, 'private', member)
  put(waiting, 'waitReview', member)
}
