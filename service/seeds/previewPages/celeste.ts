import type { DocNode } from '../../roleHome/previewPage'
import { heading, picture, quote, stats } from './blocks'

/** A page that an administrator has still to look at. */
export const celestePage: { skinId: string; doc: DocNode } = {
  skinId: 'dark-violet',
  doc: {
    type: 'doc',
    content: [
      picture('celeste-violin', 'tape', 50),
      heading(['The last note', '最后一个音', '最後の一音', '마지막 한 음'], 'serif', 1),
      quote([
        'Your laugh, yesterday, in the queue. Once more, please. From the beginning.',
        '昨天排队时你的笑声。请再来一遍，从头开始。',
        '昨日、列で聞いたあなたの笑い声。もう一度、最初からお願い。',
        '어제 줄에서 들은 당신 웃음소리. 한 번만 더요. 처음부터.',
      ]),
      stats(
        ['By ear', '她听见的', '耳で測ると', '귀로 재면'],
        [
          ['Your fridge', '你家的冰箱', 'あなたの冷蔵庫', '당신네 냉장고'],
          ['A quarter-tone flat', '低四分之一个音', '四分の一音低い', '사분의 일음 낮음'],
        ],
        [
          ['The letter box', '信箱', '郵便受け', '우편함'],
          ['Full. In B flat.', '塞满了，降 B 调', '満杯。変ロ音', '가득 참. 내림나음'],
        ],
      ),
    ],
  },
}
