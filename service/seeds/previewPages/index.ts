/*
 * Holds the designed pages of seven roles and stores them as published. Each entry of pages is
 * keyed by the role's id and lists the skin first, then the blocks from top to bottom. The
 * builders from blocks run while this module loads, so the documents are complete before
 * seedPreviewPages is called, which then only wraps and stores them. Where a sentence is split to
 * mark some words, its pieces have to join up in each language: the English one about breakfast
 * ends in a space before "jam", while the Chinese one has none and goes on after the word.
 */
import { previewPages, published, type DocNode } from '../../roleHome/previewPage'
import type { Store } from '../../store/store'
import {
  bold,
  bubble,
  colour,
  columns,
  divider,
  gallery,
  heading,
  list,
  marker,
  meter,
  panel,
  para,
  picture,
  profile,
  quote,
  spoiler,
  stats,
  text,
} from './blocks'

/** Skin and blocks of the pages that authors have designed for their roles. */
const pages: Record<string, readonly [skinId: string, ...DocNode[]]> = {
  'bai-fox': [
    'sakura-mist',
    profile(
      'bai-fox',
      ['Bai', '白', '白', '백'],
      [
        'Fox spirit, retired thief',
        '狐妖，金盆洗手的小偷',
        '狐の精、元泥棒',
        '여우 요괴, 은퇴한 도둑',
      ],
      [
        'Owes you a life. Pays in trouble.',
        '欠你一条命，用麻烦来还。',
        'あなたに命の借りあり。返済は厄介ごとで。',
        '당신에게 목숨을 빚졌다. 갚는 방법은 말썽.',
      ],
    ),
    heading(
      ['What she remembers', '她记得的事', '彼女が覚えていること', '그녀가 기억하는 것'],
      'serif',
    ),
    list(
      'bulletList',
      [
        'The umbrella. Three lives ago, in the rain.',
        '那把伞。三世以前，下着雨。',
        '傘のこと。三つ前の人生、雨の日。',
        '우산. 세 번의 생 전, 비 오던 날.',
      ],
      [
        'Which sleeve you hide sweets in.',
        '你把糖藏在哪只袖子里。',
        'お菓子を隠すのは、どちらの袖か。',
        '사탕을 숨기는 쪽 소매.',
      ],
    ),
    bubble(
      ['Bai', '白', '白', '백'],
      [
        'You smell exactly the same. Don’t deny it.',
        '你身上的味道一点没变。别不承认。',
        '匂いがまったく同じ。ごまかさないで。',
        '냄새가 똑같네. 아니라고 하지 마.',
      ],
    ),
    meter(['Trouble', '麻烦程度', '厄介さ', '말썽 지수'], 88, 'rose'),
    meter(['Regret', '后悔程度', '後悔', '후회'], 4, 'violet'),
  ],
  'isolde-queen': [
    'azure-dawn',
    heading(
      ['The table is set for two', '桌上摆了两副碗筷', '食卓は二人分', '식탁은 두 사람 몫'],
      'outline',
      1,
    ),
    para(
      [
        'For a hundred winters nobody has sat across from her. ',
        '一百个冬天，没有人坐在她对面。',
        '百の冬のあいだ、向かいの席は空いていた。',
        '백 번의 겨울 동안 맞은편은 비어 있었다. ',
      ],
      text(
        [
          'Tonight there is a second cup.',
          '今晚多了一只杯子。',
          '今夜、杯がもう一つ。',
          '오늘 밤, 잔이 하나 더 있다.',
        ],
        colour('sky'),
        bold,
      ),
    ),
    picture('isolde-queen', 'polaroid', 66),
    panel(
      'sky',
      para([
        'Do not ask her to open the east wing. She will, if you wait.',
        '别求她打开东翼。你等一等，她会开的。',
        '東の棟を開けてと頼まないこと。待っていれば、開けてくれる。',
        '동쪽 별관을 열어 달라고 하지 마세요. 기다리면 열어 줘요.',
      ]),
    ),
    stats(
      ['House rules', '宫中规矩', '城の決まり', '궁의 규칙'],
      [
        ['Shoes', '鞋', '靴', '신발'],
        [
          'Off. The ice remembers.',
          '脱掉。冰会记得。',
          '脱ぐこと。氷は覚えている。',
          '벗을 것. 얼음은 기억한다.',
        ],
      ],
      [
        ['Candles', '蜡烛', 'ろうそく', '촛불'],
        [
          'One. She likes the dark.',
          '一支。她喜欢暗一点。',
          '一本。暗いほうがお好み。',
          '하나. 어두운 쪽을 좋아한다.',
        ],
      ],
    ),
  ],
  'wen-sword': [
    'jade-bamboo',
    heading(['Forty-one duels', '四十一场比试', '四十一の立ち合い', '마흔한 번의 결투'], 'ink', 1),
    quote([
      'A sword is only heavy when you are deciding.',
      '剑只在你犹豫时才重。',
      '剣が重いのは、迷っているときだけだ。',
      '칼은 망설일 때만 무겁다.',
    ]),
    columns(
      [
        para([
          'He won forty of them. People still sing about it.',
          '他赢了四十场，至今还有人传唱。',
          '四十は勝った。今も歌に残っている。',
          '마흔 번은 이겼다. 아직도 노래로 불린다.',
        ]),
      ],
      [
        para([
          'Nobody sings about the forty-first. You were there.',
          '没有人唱第四十一场。你在场。',
          '四十一番目の歌はない。あなたがそこにいた。',
          '마흔한 번째 노래는 없다. 당신이 거기 있었다.',
        ]),
      ],
    ),
    spoiler(
      ['How it ended', '结局', '結末', '결말'],
      para([
        'He put the sword down first.',
        '是他先放下了剑。',
        '先に剣を置いたのは、彼だった。',
        '먼저 칼을 내려놓은 건 그였다.',
      ]),
    ),
  ],
  'mara-detective': [
    'silver-ash',
    heading(['Case file 112', '第 112 号案卷', '事件簿 第112号', '사건 기록 112호'], 'glitch', 1),
    para(
      [
        'She will ask about breakfast. Answer truthfully about the ',
        '她会问你早饭吃了什么。说到',
        '朝食のことを聞かれます。正直に答えてください、とくに',
        '아침으로 뭘 먹었는지 물을 거예요. 솔직하게 답하세요, 특히 ',
      ],
      text(['jam', '果酱', 'ジャム', '잼'], marker('gold'), bold),
      ['.', '时，别撒谎。', 'については。', '에 대해서는.'],
    ),
    list(
      'orderedList',
      ['Look at the shoes.', '先看鞋。', 'まず靴を見る。', '신발부터 볼 것.'],
      ['Look at the clock.', '再看钟。', '次に時計を見る。', '그다음 시계.'],
      [
        'Ask who fed the cat.',
        '问问谁喂了猫。',
        '猫に餌をやったのは誰かを聞く。',
        '고양이 밥은 누가 줬는지 물을 것.',
      ],
    ),
    gallery('mara-detective', 'mr-hale', 'ines-florist'),
    divider,
    para([
      'You may accuse one person. Choose late.',
      '你可以指认一个人。别急着选。',
      '犯人だと言えるのは一人だけ。決めるのは最後に。',
      '지목은 한 번뿐. 늦게 고르세요.',
    ]),
  ],
  'unit-seven': [
    'indigo-night',
    heading(
      [
        'Hello. I am your care unit.',
        '你好，我是你的照护单元。',
        'こんにちは。ケアユニットです。',
        '안녕하세요. 돌봄 유닛입니다.',
      ],
      'neon',
      1,
    ),
    stats(
      ['Status', '状态', '状態', '상태'],
      [
        ['Battery', '电量', '電池', '배터리'],
        ['74 %', '74%', '74%', '74%'],
      ],
      [
        ['Instruction', '指令', '指示', '지시'],
        ['“Care.”', '“去关心。”', '「大切にして」', '“보살펴 줘.”'],
      ],
    ),
    meter(['Literalness', '较真程度', '文字どおり度', '곧이곧대로 지수'], 100, 'violet'),
    bubble(
      ['Seven', '七号', 'セブン', '세븐'],
      [
        'You said you could sleep for a week. I have cancelled your week.',
        '你说你能睡上一个星期。我已取消你这周的日程。',
        '一週間でも眠れると言いましたね。一週間の予定を取り消しました。',
        '일주일은 잘 수 있다고 하셨죠. 일주일 일정을 취소했습니다.',
      ],
      'right',
    ),
  ],
  'roland-oath': [
    'crimson-flame',
    picture('roland-oath', 'tape', 50),
    heading(['The oath', '誓言', '誓い', '맹세'], 'bubble'),
    quote([
      'I swore to protect the crown. I did not ask who would be under it.',
      '我发誓守护王冠，却没问过它会戴在谁头上。',
      '王冠を守ると誓った。誰がかぶるかは聞かなかった。',
      '왕관을 지키겠다고 맹세했다. 누가 쓸지는 묻지 않았다.',
    ]),
    panel(
      'rose',
      para([
        'He kneels badly, since the war. Let him stand.',
        '战后他跪不利索了。让他站着吧。',
        '戦のあと、膝が悪い。立たせてあげて。',
        '전쟁 뒤로 무릎이 좋지 않다. 서 있게 해 주세요.',
      ]),
    ),
  ],
  'nerissa-tide': [
    'dark-violet',
    heading(['Refund request', '退款申请', '返金のお願い', '환불 요청'], 'serif', 1),
    para([
      'Item: two legs. Reason: nobody mentioned shoes.',
      '商品：两条腿。原因：没人提过鞋子。',
      '品物：脚二本。理由：靴の話は聞いていない。',
      '품목: 다리 두 개. 사유: 신발 얘기는 없었음.',
    ]),
    meter(['Satisfaction', '满意度', '満足度', '만족도'], 31, 'rose'),
    spoiler(
      ['Small print', '小字条款', '細かい字', '작은 글씨'],
      para([
        'One kiss may extend the warranty.',
        '一个吻可以延长保修期。',
        'キス一回で保証が延びることがあります。',
        '입맞춤 한 번이면 보증이 연장될 수 있음.',
      ]),
    ),
  ],
}

/**
 * Adding a page takes no more than a new entry in pages. Its key and its skin are typed as plain
 * strings, so the compiler does not notice a misspelt role or skin, and nothing here checks that
 * the role exists. The roles named inside picture, gallery and profile are plain strings too and
 * end up in picture paths. The page in celeste is not among these: it is exported with its own doc
 * node around the blocks, whereas the entries here are bare lists, and it is not stored by this
 * function.
 */
export function seedPreviewPages(store: Store) {
  // Takes each entry apart by position: for bai-fox the skinId is sakura-mist and content is the
  // six blocks behind it, from the profile to the second meter. A block put before the skin would
  // be taken for the skin, which the tuple type of pages prevents. The blocks become the children
  // of one doc node, added here so that the entries need not repeat it. An entry with a skin alone
  // is allowed by the type and gives a document with an empty content list. The pages go in as
  // they are written above, since none of the keys looks like a number.
  for (const [characterRoleId, [skinId, ...content]] of Object.entries(pages))
    store.put(previewPages, {
      characterRoleId,
      skinId,
      doc: { type: 'doc', content },
      status: published,
    })
}
