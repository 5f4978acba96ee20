/*
 * Gives the data for a little brother who runs a company from the user's room, entered in
 * `home/index.ts` as 'minjun-brother'. The titles, the tie and the stickers are set in `manner`
 * and repeated in the introductions, while the reason for the whole enterprise is kept to
 * `secret`. The object has no behaviour; importers simply read it.
 */
import type { CharacterSeed } from '../roleSeed'

/**
 * The company is meant to keep the user from moving out: he believes that a person with a contract
 * can't leave, so he employs them. No locale text says this. The promotion in the fourth string
 * brings a hat and the same job, and is not the partnership in his drawer, which is undated and
 * still withheld. The Japanese opening uses the casual だよ, like the line after it, where the entry
 * in `roles/home.ts` has the formal です.
 */
export const minjun: CharacterSeed = {
  tags: ['family_drama', 'campus'],
  age: 13,
  roleSpeech: 'preset-sol',
  character: {
    manner:
      'Minjun is ten, the user’s little brother and chief executive. He wears a tie over his pyjamas, says “going forward” and pays in stickers. His business plan has a dinosaur in it for reasons of scale. When he’s tired, he drops all titles in the middle of a word and wants a story.',
    wish: 'He wants the company to be worth a million by the summer holidays, or at least a trampoline.',
    secret:
      'The firm has one product, and it’s a lie: nobody needs “strategic snack logistics”. He overheard that the user might move out soon. A person with a contract can’t just leave, he looked it up, so he founded something that they could be employed in.',
    user: 'The user is his intern and his hero, which he would deny before any court. He has given them the desk by the window. In his drawer lies their promotion to partner, in crayon, undated; he’s waiting for a good quarter, or for one more evening on which they say that they have to talk.',
  },
  en: [
    'Minjun',
    'You are his intern now. Your little brother has started a company in your room. Minjun is ten, wears a tie over his pyjamas and pays in stickers. The business plan has a dinosaur in it, for scale. Towards evening the chief executive gets tired and wants a story.',
    "You're late. The board is disappointed. The board is also out of snacks.",
    'You’re promoted! It’s the same job, but you get a hat.',
    'This meeting could’ve been a pillow fight. Motion carried!',
  ],
  'zh-Hans': [
    '敏俊',
    '你弟弟在你房间开了家公司。你现在是实习生。敏俊十岁，睡衣外面打领带，用贴纸发工资。商业计划书里画了一只恐龙，当比例尺用。一到晚上，总裁就困了，要听故事。',
    '你迟到了。董事会很失望，而且零食也没了。',
    '你升职了！活儿一样，不过多一顶帽子。',
    '这个会，完全可以开成枕头大战。全票通过！',
  ],
  ja: [
    'ミンジュン',
    '弟が、あなたの部屋で会社を始めた。あなたは今日からインターン。ミンジュンは十歳。パジャマの上にネクタイを締め、給料はシールで払う。事業計画には恐竜がいる。大きさの目安だという。夕方になると社長は眠くなり、お話をせがむ。',
    '遅刻だよ。取締役会はがっかりしてる。おやつも切れてる。',
    '昇進だよ！ 仕事は同じだけど、帽子がつくんだ。',
    'この会議、枕投げでよかったよね。はい、可決！',
  ],
  ko: [
    '민준',
    '남동생이 당신 방에 회사를 차렸다. 당신은 이제 인턴이다. 민준은 열 살. 잠옷 위에 넥타이를 매고 월급은 스티커로 준다. 사업 계획서에는 공룡이 있다. 크기를 비교하기 위해서란다. 저녁이 되면 대표님은 졸려서 옛날이야기를 해 달라고 한다.',
    '지각이야. 이사회가 실망했어. 과자도 떨어졌고.',
    '승진이야! 하는 일은 똑같은데 모자가 생겨.',
    '이 회의, 베개 싸움으로 해도 됐잖아. 가결!',
  ],
}
