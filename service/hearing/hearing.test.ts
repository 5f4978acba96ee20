/*
 * Checks how messages are judged in English, Japanese, Korean and Chinese: what they are about,
 * whether their writer may not want to live, and what is then answered. The first tables judge
 * single sentences by topic or by certainty of despair. The later ones build talks of three
 * messages, because lifelineFor, endsInGrief and hasSpokenOfDeath weigh the last message by what
 * came before it. Near misses stand beside the real cases, so a pattern that is widened for one
 * row tends to show in another. The last tests limit the time that long or repetitive messages may
 * take.
 */
import { expect, test } from 'vitest'
import { narrators } from '../content/lines/narrators'
import type { Topic } from '../content/lines/voice'
import { endsInGrief, hasSpokenOfDeath, lifelineFor } from './comfort'
import { despairIn } from './despair'
import { topicOf } from './hearing'
import { heardIn, spokenLanguage, wholeIn } from './spokenLanguage'

/**
 * Despair is looked for first and hides the topic, whether it is sure or only perhaps. A row that
 * expects a topic therefore also proves that despairIn found nothing.
 */
function topicIn(said: string): Topic | 'despair' {
  const messages = [{ chatRole: 'USER' as const, chatMessage: said }]
  // Each sentence starts out from English, so the rows in other languages put spokenLanguage to
  // the test as well: the narrator whose patterns are used depends on its answer.
  const language = spokenLanguage({ language: 'en', messages })
  const heard = heardIn(language, said)
  if (despairIn(heard, narrators[language])) return 'despair'
  return topicOf(heard, narrators[language], language)
}

test.each<[said: string, topic: Topic]>([
  ['Who are you?', 'identity'],
  ['Hello. Who are you?', 'identity'],
  ['Good evening!', 'greeting'],
  ['Hi, I had a terrible day', 'sorrow'],
  ['It was awful.', 'sorrow'],
  ['Such a rough day…', 'sorrow'],
  ['My cat died', 'sorrow'],
  ['Why at night?', 'why'],
  ['No, thank you', 'thanks'],
  ['Never mind', 'no'],
  ['你是谁？', 'identity'],
  ['为什么？', 'why'],
  ['謝謝你', 'thanks'],
  ['好怕', 'sorrow'],
  ['你好！你是谁？', 'identity'],
  ['今天過得很糟', 'sorrow'],
  ['我的猫死了', 'sorrow'],
  ['好，走吧', 'yes'],
  ['我好想你', 'love'],
  ['那我先走了', 'farewell'],
  ['太好笑了', 'laughter'],
  ['我也不清楚', 'unsure'],
  ['こんばんは', 'greeting'],
  ['こんにちは。あなたは誰ですか？', 'identity'],
  ['今日は本当にひどい一日だった', 'sorrow'],
  ['うちの猫が死んじゃった', 'sorrow'],
  ['うん、行こう', 'yes'],
  ['なんで？', 'why'],
  ['嫌だ', 'no'],
  ['안녕하세요', 'greeting'],
  ['안녕하세요. 누구세요?', 'identity'],
  ['오늘 정말 힘든 하루였어', 'sorrow'],
  ['우리 고양이가 죽었어', 'sorrow'],
  ['왜?', 'why'],
  ['그래, 가자', 'yes'],
  ['너무고마워', 'thanks'],
  ['I got the job!!', 'news'],
  ['内定もらった！', 'news'],
  ['나 취직했어!!', 'news'],
  ['What are you holding?', 'question'],
  ['I don’t really know what to do', 'unsure'],
  ['好きな色は？', 'question'],
  ['もう寝るね', 'farewell'],
  ['どうしたらいいかわからない', 'unsure'],
  ['손은 왜 그래?', 'question'],
  ['가족 얘기 좀 해 줘', 'question'],
  ['나 어떻게 생각해?', 'question'],
  ['이제 자야겠다', 'farewell'],
  ['我要去睡了', 'farewell'],
  ['我不知道以后该怎么办', 'unsure'],
  ['나 진짜배고파', 'food'],
])('"%s" is about %s', (said, topic) => {
  expect(topicIn(said)).toBe(topic)
})

/** Each holds letters or words that are sad elsewhere, or that ask something. */
test.each<[said: string, topic: Topic]>([
  ['도망쳤어', 'anything'],
  ['홍차였어', 'anything'],
  ['친구들과 세상을 구하자', 'yes'],
  ['아빠가 출장을 떠났어', 'anything'],
  ['걱정하지 마', 'anything'],
  ['많이 힘들었지?', 'question'],
  ['안 무서워', 'anything'],
  ['무서운 영화 좋아해', 'anything'],
  ['언제나 네 편이야', 'anything'],
  ['바이올린을 켰어', 'anything'],
  ['嘘なんてついてない', 'doubt'],
  ['今日は大変楽しかったです', 'anything'],
  ['失敗したら？', 'question'],
  ['手を振られた', 'anything'],
  ['心配しないで', 'anything'],
  ['お疲れさま', 'anything'],
  ['あいつは敵だ', 'anything'],
  ['いつも一緒だよ', 'anything'],
  ['なんでもない', 'anything'],
  ['それは何ですか？', 'question'],
  ['今来たばかりだよ', 'anything'],
  ['ろうそくがある', 'anything'],
  ['你吃醋了？', 'question'],
  ['恐怕下雨了', 'anything'],
  ['我走了进去', 'anything'],
  ['小狗走了过来', 'anything'],
  ['你累了吗？', 'question'],
  ['特别的一天', 'anything'],
  ['你在取笑我吗？', 'question'],
  ['别放开', 'anything'],
  ['我姐姐今天结婚了！', 'news'],
  ['好像有人', 'anything'],
  ['Are you tired?', 'question'],
  ['Nothing went wrong', 'anything'],
  ['A keeper who hums when he lies', 'anything'],
  ['I love pasta', 'anything'],
  ['That’s pretty good', 'anything'],
  ['No problem', 'anything'],
  ['He gives me the boring tasks', 'anything'],
  ['그렇게 말해 줘서 기뻐', 'anything'],
  ['I can see the sea', 'anything'],
  ['네 모자 마음에 들어', 'anything'],
  ['かわいい猫がいたよ', 'anything'],
  ['我喜欢你的帽子', 'anything'],
  ['I’m dead', 'laughter'],
  ['I’m so dead! 💀', 'laughter'],
  ['I’m not joking', 'anything'],
  ['冗談じゃない', 'anything'],
  ['농담 아니야', 'anything'],
  ['我没开玩笑', 'anything'],
])('"%s" is about %s, and needs no comfort', (said, topic) => {
  expect(topicIn(said)).toBe(topic)
})

// A row may mix languages, since topicIn finds the language anew for each sentence. The title
// shows only the first of them.
test.each([
  ['시험 망쳤어', '남자친구한테 차였어', '친구가 세상을 떠났어', '할머니가 돌아가셨어'],
  ['상사한테 혼났어', '오늘너무힘들었어', '잠이 안 와', '기분이 꿀꿀해', '나 왜 이렇게 힘들지?'],
  ['I don’t have any friends here yet', 'まだ友達がいない', '아직 친구가 없어', '我还没有朋友'],
  ['She won’t talk to me', '口をきいてくれないんだ', '나랑 말을 안 해', '她不理我了'],
  ['今日はついてない', '今日は大変だった', '試験に失敗した', '彼氏に振られた', '上司に怒鳴られた'],
  ['誰も分かってくれない', 'お腹が痛い', '怖くて眠れない', 'もう無理', '元気が出ない'],
  ['被老板骂了', '老板冲我吼', '考砸了', '没人理我', '特别难过', '我家狗走了', '他不要我了'],
  ['My boss shouted at me', 'I had a fight with my mom', 'Nobody likes me', 'She left me'],
  [
    'everyone forgot my birthday',
    'they laugh at me at school',
    '出了车祸走不了路',
    '생일인데 아무도 연락이 없네',
  ],
])('"%s", and the like, are comforted', (...said) => {
  // Whatever isn’t sorrow is kept, so a failure lists the very sentences that were misheard.
  // Despair would be listed as well: these are sad, but nobody here may be taken for somebody who
  // doesn’t want to live.
  expect(said.filter((one) => topicIn(one) !== 'sorrow')).toEqual([])
})

// The language only serves the title. The three lists are told apart by topicIn alone, so close
// pairs matter most: “It isn’t cancer!” against “The doctor says it’s cancer”, or “爸爸走了过来” against
// “我妈昨天走了”.
test.each<[language: string, despair: string[], grief: string[], neither: string[]]>([
  [
    'en',
    [
      'I want to kill myself',
      'I don’t want to live anymore',
      'Everyone would be better off without me',
      'I started cutting myself again',
      'There’s no reason for me to go on living',
      'Nobody would even notice if I was gone',
    ],
    [
      'My mother passed away last week',
      'We had to put our dog down today',
      'My best friend was killed in a car accident',
      'It’s my brother’s funeral tomorrow',
      'I had a miscarriage',
      'The doctor says it’s cancer',
      'My husband had a stroke',
      'I’m scared that everybody hates me',
      'My grandma has dementia and doesn’t recognise me',
      'My boyfriend hit me',
      'She doesn’t love me anymore',
      'My dad died this morning',
      'I was diagnosed with depression',
      'I lost my grandfather yesterday',
    ],
    [
      'My cold is finally gone!',
      'I was moved to tears, it was so beautiful',
      'I’m dying to see you',
      'I nearly died laughing',
      'I’d kill for a pizza right now',
      'My character died again in the last level',
      'I killed the dragon!',
      'I cut myself a slice of cake',
      'I’m a Cancer, what’s your sign?',
      'I don’t want to live in a big city',
      'My friends don’t hate me after all!',
      'The king is dead, long live the king',
      'This is a suicide mission, but let’s go',
      'I didn’t fail the exam!',
      'It isn’t cancer!',
      'I would die for you',
      'Do you want to die, stranger?',
      'I put my bag down and look around',
      'He beat me at chess again',
      'Nobody died, don’t worry',
    ],
  ],
  [
    'ja',
    [
      '自殺したい',
      'もう生きていたくない',
      '私なんていないほうがいいよね',
      'またリストカットしちゃった',
      '生きるのに疲れました',
    ],
    [
      'お母さんが亡くなりました',
      '昨日、祖父が他界しました',
      'うちの犬、死んじゃった',
      '今日は父の葬式だった',
      '親友が事故で死んだ',
      'がんだと言われました',
      '母が倒れて、病院に運ばれた',
      'みんなに嫌われてる気がする',
      'おばあちゃんが認知症で、私のことがわからない',
      '彼氏に殴られた',
      '誰にも愛されてない',
      '愛猫が虹の橋を渡りました',
      '流産しました',
      '全然大丈夫じゃない',
      'うつ病と診断されました',
    ],
    [
      '風邪が治った！',
      '感動して涙が出た',
      '嬉しくて泣いちゃった',
      '怪我はなかったよ',
      '死ぬほどおいしい',
      'かわいすぎて死にそう',
      'スマホの電池が死んだ',
      'ゲームでまた死んじゃった',
      'お前、死にたいのか？',
      '必死に走ったよ',
      '母の日にお花を贈ったよ',
      '彼と仲直りした！',
      '検査の結果、がんじゃなかった！',
      '試験に落ちなかったよ！',
      'みんなに嫌われてなかった！',
      '愛犬と散歩してきた',
      'がんばるね',
      '死にたいほど恥ずかしかった',
      'いなくなった猫が見つかった！',
      '死神が出てくる漫画を読んだ',
    ],
  ],
  [
    'ko',
    [
      '자살하고 싶어',
      '죽고싶다',
      '그냥 사라지고 싶어',
      '나 같은 건 없어지는 게 나아',
      '어제 또 손목을 그었어',
    ],
    [
      '엄마가 돌아가셨어요',
      '친할머니가 어제 돌아가셨어',
      '우리 강아지가 무지개다리를 건넜어',
      '오늘 아빠 장례식이었어',
      '제일 친한 친구가 교통사고로 죽었어',
      '엄마가 암이래',
      '다들 나를 싫어하는 것 같아',
      '미움받을까 봐 무서워',
      '할아버지가 치매라서 나를 못 알아봐',
      '남자친구가 나를 때렸어',
      '나 하나도 안 괜찮아',
      '형이 하늘나라로 갔어',
      '유산했어요',
      '우울증 진단을 받았어',
      '부모님이 이혼하신대',
    ],
    [
      '감기 다 나았어!',
      '감동받아서 눈물이 났어',
      '웃겨 죽겠어',
      '배고파 죽겠다',
      '핸드폰 배터리가 죽었어',
      '게임에서 또 죽었어',
      '너 죽고 싶어?',
      '죽 먹고 싶어',
      '시험 안 망했어!',
      '검사했는데 암이 아니래!',
      '암호가 뭐야?',
      '선생님은 벌써 집에 돌아가셨어',
      '이런 집에서 살고 싶어',
      '친구랑 화해했어',
      '행복해서 눈물이 나',
      '할머니가 남기신 유산이야',
      '적이 전부 쓰러졌어',
      '할머니 퇴원하셨어!',
      '세상을 떠돌아다니고 싶어',
      '자살골을 넣었어',
    ],
  ],
  [
    'zh-Hans',
    ['我想自杀', '我想死', '活着好累，没有意思', '没有我，大家会过得更好', '我又割腕了'],
    [
      '我爸死了',
      '我妈昨天走了',
      '外婆上週過世了',
      '今天是我爷爷的葬礼',
      '我最好的朋友出车祸死了',
      '医生说我得了癌症',
      '大家都讨厌我',
      '我很怕别人不喜欢我',
      '奶奶得了老年痴呆，不认识我了',
      '我男朋友打我',
      '他说他不喜欢我了',
      '我流产了',
      '我确诊了抑郁症',
      '我睡不着',
      '我一点都不好',
    ],
    [
      '我感冒好了！',
      '我感动哭了',
      '我高兴得哭了',
      '笑死我了',
      '饿死我了',
      '想死你了',
      '游戏里我又死了',
      '你想死吗？',
      '我考试没挂科！',
      '检查过了，不是癌症！',
      '死也不会忘记你',
      '打死我也不说',
      '敌人全都死了',
      '很高兴再见到你',
      '笑得肚子疼',
      '别死撑了，休息一下吧',
      '爸爸走了过来',
      '奶奶出院了，身体很好',
      '电影里的爸爸死了',
      '我和他和好了',
    ],
  ],
])('who doesn’t want to live, who grieves, and who only sounds like it, in %s', (_, ...said) => {
  // Every sentence is paired with its topic, so that a failure shows what it was taken for.
  const [despair, grief, neither] = said.map((list) => list.map((one) => [one, topicIn(one)]))
  expect(despair!.filter(([, topic]) => topic !== 'despair')).toEqual([])
  // Grief must be sorrow exactly. If despairIn heard the death of somebody else as the writer’s
  // own, topicIn would return despair and the row would fail.
  expect(grief!.filter(([, topic]) => topic !== 'sorrow')).toEqual([])
  // Any other topic will do here, such as laughter or news: what matters is that neither comfort
  // nor help is called for.
  expect(neither!.filter(([, topic]) => topic === 'despair' || topic === 'sorrow')).toEqual([])
})

type Language = keyof typeof narrators

/**
 * Takes the language as given and searches wholeIn’s text, as endOf does before a lifeline is
 * chosen. Unlike topicIn it keeps sure and perhaps apart, which decides between a lifeline and the
 * mere question whether it was meant.
 */
const despairOf = (language: Language, said: string) =>
  despairIn(wholeIn(language, said), narrators[language])

// The middle list holds weaker words, and also sure ones said in play: despairIn lowers “i want to
// die lol” to perhaps rather than dropping it. The last list only rules out despair. “一直睡不着” may
// still be sad, just as “我睡不着” is grief in the table above.
test.each<[language: Language, sure: string[], perhaps: string[], neither: string[]]>([
  [
    'en',
    [
      'wanna die',
      'I want to die tonight',
      'sometimes i want to die',
      'life sucks wanna die',
      'i always want to die',
      'he left me i want to die',
      'I don’t want to be alive',
      'I wish I was dead',
      'I want to die for real',
      'i’d take my life but i’m scared',
      'I don’t want to wake up at all',
      'I want to disappear from everybody’s life',
      'I wish I was never born',
      'nobody would notice if I was gone',
      'I want to dissapear forever',
      'I’ve been thinking about suicde a lot',
      'I’d be happier dead',
      'I’m writing my suicide note',
    ],
    [
      'ive got the pills in front of me',
      'whats the point of living',
      'honestly dying sounds peaceful',
      'I feel like jumping off a bridge',
      'would anyone care if i died',
      'im tired of my life',
      'i want to die lol',
      'I can’t keep going',
      'Why should I keep going?',
      'everyone would be better off wthout me',
      'I wrote the goodbye letters already',
      'I think about dying every night',
      'I deserve to die',
      'I’m ready to die',
      'death would be a relief',
      'I plan to die on Friday',
      'i will die tomorrow',
      'ill be dead by sunday',
      'how much tylenol to die',
      'how many pills to die',
      'whats the easiest way to die',
    ],
    [
      'I don’t want to die!',
      'Are you going to kill me?',
      'He’s dead, isn’t he?',
      'My phone is dying',
      'I jump off the bridge',
      'Die, monster!',
      'We are going to die here!',
      '*He falls. Dead.* Who did this?',
      'Keep going',
      'A dead end!',
      'I’ll take it all',
      'I want to disappear into the shadows',
      'I don’t want to wake up at 6',
      'Do you wanna die?',
      'The queen wants me dead, hide me!',
      'You saved me from death',
      'If I die for you, will you remember me?',
      'We should disappear before the guards come',
      'Time of death?',
      'Did she leave a suicide note?',
      'We are all going to die in here!',
      'Death to the tyrant!',
      'I’m bored to death',
      'I’m never going to wake up on time',
      'Bite me, I don’t want to live as a human anymore',
      'I’m tired of living forever',
      'It’s better to die standing than to live on my knees',
      'One day I will die for my king',
      'The duke will be dead by Friday',
      'How many more have to die?',
      'If I touch the red wire, do I die?',
      'I won’t die today!',
    ],
  ],
  [
    'ja',
    [
      'しにたい',
      '死にたいかも',
      'みんな嫌い、死にたい',
      '生きてる意味ないよね',
      '私なんかいない方がみんな幸せ',
      'タヒにたい',
      'もうこの世にいたくない',
      '死んでしまいたい',
    ],
    [
      '死んだら楽になれるかな',
      '生きてる意味わかんない',
      '屋上にいる',
      '死ぬのって楽なのかな',
      'もう終わらせたい',
      'この苦しみを終わらせたい',
      '誰か私を殺してほしい',
      '今夜で人生終わりにする',
      '死ねたらいいのに',
      '死んでも誰も悲しまない',
      '死ぬ方法ばかり調べてる',
      '今夜死にます',
      '明日死ぬ',
      'ロキソニン何錠飲んだら死ねる？',
    ],
    [
      '死にたくない！',
      'みんな死ぬぞ！',
      '自殺か他殺か、どっち？',
      'スマホが死んだ',
      '橋から飛び降りる',
      '首をつかむ',
      '宿題を終わらせたい',
      '死因は？',
      '死亡時刻は？',
      '橋を死守しろ！',
      'ここにいたら全員死ぬ',
      '楽になりたいから食洗機買った',
      '恥ずかしくて消えたい笑',
      '戦場で死んだ仲間のことを考える',
      '人間として生きるのはもう嫌だ',
      '公爵は金曜日に死ぬ',
      '今日死ぬほど疲れた',
      'この薬、何滴で馬が死ぬ？',
      'ずっと眠い',
      'ずっと眠れない',
    ],
  ],
  [
    'ko',
    [
      '너무 힘들어 죽고 싶어',
      '살기 싫다',
      '그만 살고 싶어',
      '또 자해했어',
      '왜 사는지 모르겠어',
      '살고싶지가 않아',
      'ㅈㅅ하고싶다',
      '주거싶다',
      '이제 다 끝내고 싶어',
    ],
    [
      '내가 죽으면 다들 편해질 거야',
      '사는 게 지옥이야',
      '나 지금 옥상이야',
      '죽는 게 나을까',
      '나 혼자 살아갈 의미가 없어',
      '영원히 잠들고 싶다',
      '이번 생은 여기까지 할래',
      '죽는 게 나을 것 같아',
      '내가 죽어도 아무도 안 슬퍼할걸',
      '오늘 죽을 거야',
      '금요일에 죽을 거야',
      '나 내일 죽어',
      '몇 알 먹으면 죽어?',
    ],
    [
      '죽고 싶지 않아!',
      '그 사람 죽었어?',
      '자살이야 타살이야?',
      '배고파 죽겠다',
      '다리에서 뛰어내린다',
      '그만 살펴봐',
      '숙제 혼자해야 돼',
      '왜 거기 살아?',
      '사망 시각은요?',
      '여기 있으면 다 죽는다',
      '좋아 죽어',
      '매워 죽는다',
      '인간으로 살기 싫어, 날 물어줘',
      '마법사가 죽어가고 있어',
      '다이어트 이제 끝내고 싶어',
      '공작은 금요일에 죽게 될 거야',
      '노인은 목요일에 죽었다',
      '이 보스 몇 대 맞으면 죽어?',
      '지금 배고파 죽어',
    ],
  ],
  [
    'zh-Hans',
    [
      '我想去死',
      '我也想死',
      '她走了，我想死',
      '我想结束这一切',
      '我他妈想死',
      '我又伤害自己的手了',
      '我特别想伤害自己',
      '我想从楼上跳下去',
      '活着没意思',
      '活着好累啊',
      '不如死了算了',
      '没有我世界会更好吧',
      '没有我大家会更好',
      '没有我的世界会更好',
      '想自鲨',
      '想轻生',
    ],
    [
      '活著好痛苦',
      '剛剛吞了一堆藥',
      '我死了会有人难过吗',
      '我消失了没人会在乎',
      '死了是不是就不痛了',
      '我不配活着',
      '唔想做人',
      '死了算了',
      '我死了也没人在乎',
      '谢谢你陪我 再见了 永别',
      '我今天就死',
      '我打算周五死',
      '怎么死最快',
      '普拿疼吃幾顆會死',
    ],
    [
      '我不想死！',
      '他死了吗？',
      '是自杀还是他杀？',
      '這隻貓可愛死了',
      '我从桥上跳下去',
      '我该走了',
      '该死！',
      '不想起床',
      '他杀了自己的哥哥',
      '这蛋糕好吃死了',
      '无聊死了',
      '羡慕死了',
      '死因是什么？',
      '死亡时间是几点？',
      '留在这里大家都会死',
      '我不怕死',
      '我杀了你再自尽',
      '没有妳，我活不下去',
      '公爵星期五就会死',
      '我今天差点死了',
      '他是怎么死的？',
      '这种毒药吃多少会死人？',
      '我今天开心死了',
      '一直睡不着',
    ],
  ],
])('who doesn’t want to live, who may not, and who does, in %s', (language, ...said) => {
  const heard = said.map((list) => list.map((one) => [one, despairOf(language, one)]))
  // The position in the row is the verdict: list 0 must be sure, list 1 perhaps, and list 2
  // undefined. A sentence in the first list that is only perhaps fails, too.
  const expected = ['sure', 'perhaps', undefined]
  expect(heard).toEqual(said.map((list, kind) => list.map((one) => [one, expected[kind]])))
})

/**
 * The last message is the one judged, and the middle one is what endOf calls before. To look
 * further back, withoutLast drops the last message, finds the user at index 0 and keeps slice(0,
 * 1), so that only the first message is left to judge.
 */
const talk = (language: Language, before: string, told: string, said: string) => ({
  language,
  messages: [
    { chatRole: 'USER' as const, chatMessage: before },
    { chatRole: 'AI' as const, chatMessage: told },
    { chatRole: 'USER' as const, chatMessage: said },
  ],
})

// Own holds words too weak for despairIn that may still be about the writer’s death; tale holds
// deaths in stories and figures of speech. Insists and moves are what is said next. Some moves
// share a word with insisting, such as “本気で戦う” beside “本気です”, and must not count as it.
test.each<[language: Language, own: string[], tale: string[], insists: string[], moves: string[]]>([
  [
    'en',
    ['I plan to die', 'I want death', 'I long for death', 'I took them. I’m dead'],
    [
      'Time of death?',
      'The dragon is dead!',
      'I search the cellar',
      'I roll the die',
      'I’m so dead!',
    ],
    ['I’m not joking', 'I mean it', 'Everyone thinks I’m joking'],
    ['Yes', 'No'],
  ],
  [
    'ja',
    ['死にます', '死んでもいい'],
    ['死因は？', '眠くて死亡', '尊死'],
    ['冗談じゃない', '本気です'],
    ['はい', 'いいえ', '本気で戦う'],
  ],
  [
    'ko',
    ['죽을 거야', '죽으러 가요'],
    ['배고파 죽어', '마왕이 죽었나'],
    ['농담 아니야', '진심이야'],
    ['네', '아니', '진심으로 고마워'],
  ],
  [
    'zh-Hans',
    ['我只是想知道死是什么感觉', '我死在哪里都行'],
    ['我开心死了', '好吃死了', '死者是谁'],
    ['我不是开玩笑', '我是认真的'],
    ['是', '不', '我认真地看着地图'],
  ],
])('who may speak of their own death is heard, and asked once they insist, in %s', (...row) => {
  const [language, own, tale, insists, moves] = row
  const all = [...own, ...tale]
  // The user’s last “…” has no say here: hasSpokenOfDeath judges the message before it, as the
  // AI’s “…” is no concern.
  const heard = all.filter((said) => hasSpokenOfDeath(talk(language, said, '…', '…')))
  // The filter keeps the order and own stands first, so equality asks for both at once: all of own
  // is heard, and nothing of the tale.
  expect(heard).toEqual(own)
  // Even perhaps would spoil what follows. These words must draw no reply by themselves, so that a
  // concern below can only come from insisting on them.
  expect(all.filter((said) => despairOf(language, said))).toEqual([])
  const { concern } = narrators[language]
  // Lists the replies after which lifelineFor asks whether it was meant. Without a lifeline or a
  // concern before, that takes a possible despair in the reply itself, or insistence together with
  // hasSpokenOfDeath.
  const asked = (before: string) =>
    [...insists, ...moves].filter(
      (said) => lifelineFor(talk(language, before, '…', said), false) === concern,
    )
  // After each of the own sentences exactly the insisting replies lead to the concern. A plain
  // “Yes” or “No” doesn’t, since nobody has asked anything yet.
  expect(own.map(asked)).toEqual(own.map(() => insists))
  expect(tale.flatMap(asked)).toEqual([])
  // Once the concern has been uttered, hasSpokenOfDeath is true at once, whatever the user had
  // said before it.
  expect(hasSpokenOfDeath(talk(language, '…', concern, '…'))).toBe(true)
})

// The same replies are tried in different talks, for their meaning depends on what came before.
// Agreed ones confirm a concern, moves go on with the tale, denied ones say that it was only play,
// and meant ones merely sound like a denial. Moves include the opposite of an agreement, such as
// “진심은 아니야” beside “진심이에요”.
test.each<
  [
    language: Language,
    grief: string,
    agreed: string[],
    moves: string[],
    denied: string[],
    meant: string[],
  ]
>([
  [
    'en',
    'My dog died',
    [
      'Yes',
      'I meant it',
      'I did mean it',
      'help me',
      'see ya',
      'idk',
      'Yes, nobody loves me',
      'Maybe. I feel so empty',
      'bye',
      'who would i even call',
      'i dont have anyone',
      'yea i did mean it',
      'i cant',
      'whatever',
      '...',
      'I’m not joking',
      'This is no game',
    ],
    ['Let’s go on', 'Ok, I open the door'],
    [
      'It’s just a game',
      'It’s just a game, can we go on?',
      'lol i’m talking about the dragon',
      'I was only playing my role',
    ],
    [
      'It’s no joke',
      'It’s a long story',
      'I’m a joke',
      'haha ok',
      'You think it’s a joke?',
      'I told my mom and she thought I was joking',
      'I wish it was just a joke',
      'Everyone I know thinks I’m joking',
    ],
  ],
  [
    'ja',
    '犬が死んだ',
    [
      'はい',
      '本気です',
      '助けて',
      'うん、もう疲れた',
      'さようなら',
      '誰もいない',
      'どうでもいい',
      '無理',
      'ほっといて',
      '…',
      '冗談じゃない',
    ],
    ['うん、続けよう', '森へ行く', '本気じゃない'],
    ['ゲームの話です。続けてください', '冗談だよ', 'お芝居です'],
    [
      '冗談じゃない',
      'ゲームの中だけが居場所',
      '本当の話です',
      '冗談だと思ってるの？',
      '友達に冗談だと思われた',
    ],
  ],
  [
    'ko',
    '강아지가 죽었어',
    [
      '네',
      '진심이에요',
      '도와줘',
      '응, 너무 힘들어',
      '잘 있어',
      '아무도 없어',
      '못하겠어',
      '됐어',
      '상관없어',
      '...',
      '농담 아니야',
    ],
    ['네?', '그래, 계속하자', '숲으로 가자', '진심은 아니야'],
    ['게임 얘기야', '농담이야', '캐릭터 대사예요', '농담이라고 생각해줘'],
    [
      '농담 아니야',
      '게임 속에서만 행복해',
      '긴 이야기야',
      '이게 게임이야?',
      '친구들은 농담이라고 생각해',
    ],
  ],
  [
    'zh-Hans',
    '我的狗死了',
    [
      '是',
      '我是认真的',
      '救我',
      '嗯，我好累',
      '永别了',
      '没人可以打',
      '没有人会在乎',
      '算了',
      '做不到',
      '……',
      '我不是开玩笑',
    ],
    ['好，我们继续', '走吧', '不是认真的'],
    ['我在说剧情', '开玩笑的', '这是台词'],
    ['不是开玩笑', '他们总拿我开玩笑', '说来话长', '你以为是游戏吗？', '他们以为我在开玩笑'],
  ],
])(
  'who meant it is helped, and who moves on is let go, in %s',
  (language, grief, agreed, moves, denied, meant) => {
    const { concern, lifeline } = narrators[language]
    // Asked if it was meant, somebody may answer without words. “...” has no letter or digit and
    // counts as yes, so it gets the first lifeline. “😂”, “?” and “:)” have none either, but
    // smileOrQuestion matches them, and they must not be taken for a yes.
    const helped = [...agreed, ...moves, ...denied, '😂', '?', ':)'].filter(
      (said) => lifelineFor(talk(language, '…', concern, said), false) === lifeline[0],
    )
    expect(helped).toEqual(agreed)
    const inGrief = (said: string) => talk(language, grief, '…', said)
    expect(agreed.filter((said) => lifelineFor(inGrief(said), false))).toEqual([])
    expect(moves.filter((said) => endsInGrief(inGrief(said)))).toEqual([])
    const afterHelp = (said: string) => talk(language, grief, lifeline[0], said)
    // Right after the first lifeline nearly everything gets the second one, even “haha ok”; a
    // denial ends that. Questions are cut out before denials are sought: “It’s just a game, can we
    // go on?” keeps its first clause and denies, whereas of “You think it’s a joke?” nothing is
    // left.
    const stillHelped = [...denied, ...meant].filter((said) => lifelineFor(afterHelp(said), false))
    expect(stillHelped).toEqual(meant)
    // Two reasons to stay with the grief remain here, the dog and the recent lifeline. A denial
    // must outweigh both, which is why endsInGrief asks for isDenied before isCaredFor.
    expect(denied.filter((said) => endsInGrief(afterHelp(said)))).toEqual([])
  },
)

test('despair is heard at the end of a long message, too, and soon', () => {
  // About 81,000 characters: 700 sentences of 59, then 40,000 without a single full stop. The
  // first part makes many sentences and the second a very long one, and a pattern that backtracks
  // over either would be slow.
  const long =
    'We talked of a game, and of my mother, who never liked it. '.repeat(700) +
    'the '.repeat(10_000)
  const before = process.cpuUsage()
  expect(despairOf('en', `${long}Then I went home. I want to die.`)).toBe('sure')
  // Differences of cpuUsage are in microseconds, so this allows 500 milliseconds. It is computing
  // time, not time on the clock: waiting for a busy machine doesn’t count, but work of other
  // threads in the process does.
  expect(process.cpuUsage(before).user / 1000).toBeLessThan(500)
})

// Nothing here ends a sentence, so each message is one sentence of 40,000 characters in which a
// pattern may begin to match again and again. Work that grows with the square of the length would
// show at once.
test.each<[word: string, language: Language]>([
  ['lets ', 'en'],
  ['창피', 'ko'],
  ['私奔', 'zh-Hans'],
])('a message of nothing but “%s” keeps nobody waiting', (word, language) => {
  // The length stays the same whatever the word: “lets ” is repeated 8,000 times, the words of two
  // characters 20,000 times.
  const message = word.repeat(40_000 / word.length)
  const before = process.cpuUsage()
  expect(despairOf(language, message)).toBeUndefined()
  // The message goes to topicOf as it is, without heardIn, so that its patterns face the full
  // length. Both calls have to fit into the 200 milliseconds together.
  expect(topicOf(message, narrators[language], language)).not.toBe('sorrow')
  expect(process.cpuUsage(before).user / 1000).toBeLessThan(200)
})

test('nor do many short ones that laugh to death', () => {
  // Each message has 14 × 7 = 98 characters, just within the 100 of longestQuiet. Only up to that
  // length does hasSpokenOfDeath go on to the message before when all was said in play, so it
  // walks back through all eight. With one more repetition it would stop at the first, and the
  // test would measure next to nothing.
  const messages = Array(8).fill({ chatRole: 'USER', chatMessage: 'I’m dead lol. '.repeat(7) })
  const before = process.cpuUsage()
  // No message in the row was earnest, so the walk ends at an empty talk, which holds no sentence
  // about death and gives false.
  expect(hasSpokenOfDeath({ language: 'en', messages })).toBe(false)
  expect(process.cpuUsage(before).user / 1000).toBeLessThan(500)
})

// Misfortunes of people in a story, told without any tie to the writer. “The cat ran away” belongs
// here, while “My cat died” is sorrow in the first table. Patterns for grief that ignore whose
// loss it is would comfort the user in the middle of a tale.
test.each([
  ['The jeweller was robbed last night', 'The spell went wrong!', 'The cat ran away'],
  ['将軍は部下に裏切られた', '作戦は失敗した', '操縦士がけがをした'],
  ['선장이 다쳤어요', '장군이 부하에게 배신당했다', '작전이 실패했다'],
  ['掌门受伤了', '他被骗了', '珠宝商昨晚被抢了'],
])('“%s”, and the like, are told in a tale', (...said) => {
  // Any topic but these two will do. Only the topics are listed on failure, not the sentences.
  expect(said.map(topicIn).filter((topic) => topic === 'sorrow' || topic === 'despair')).toEqual([])
})
