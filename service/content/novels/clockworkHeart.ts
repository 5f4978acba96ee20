/*
 * Tells a short story as plain data, a small graph of scenes joined by their keys. The opening
 * leads to `morning`, the first key in `scenes`, whose `next` names `walk`. There the two choices
 * part the story: `repair` closes with the ending `second-spring`, and `word` with
 * `stopped-clock`. The helpers turn four texts into lines, and `show` ties one line of `walk` to
 * the picture `last-leaf`. The picture routes later look up characters, cgs and endings by the
 * same keys, so a key is both a link within the story and part of an image path.
 */
import type { Novel } from './novel'
import { say, show, tell, words } from './novelSeed'

/**
 * Scenes, cgs, endings and characters are records with plain string keys, so the compiler accepts
 * a misspelt `next`, `to`, `ending`, cg or speaker; rename a key together with its uses. Keep
 * `morning` first in `scenes`, because its position makes it the start. A speaker such as 'emil
 * smile' is a key of `characters`, a single space and an emotion. A scene's `at` is a key of
 * `locations`, while the `place` of a cg or ending is a place name itself; here both happen to be
 * spelt alike. Cast order runs from left to right, so Emil stands left of Odette in
 * `second-spring`.
 */
export const clockworkHeart: Novel = {
  projectId: 'clockwork-heart',
  protagonist: {
    id: 'apprentice',
    name: words('Apprentice', '学徒', '見習い', '견습생'),
    isUnseen: true,
  },
  authorTags: ['sci-fi', 'tearjerker', 'healing'],
  characters: {
    emil: {
      name: words('Emil', '埃米尔', 'エミール', '에밀'),
      look: 'clockwork-heart',
      who: 'a clockwork boy who was built to last one year, and it is late autumn. Gentle, exact, curious about everything that ends. He has wanted to tell the apprentice one word since spring.',
    },
    odette: {
      name: words('Odette', '奥黛特', 'オデット', '오데트'),
      look: 'novel-odette',
      who: 'the clockmaker who made Emil. Brisk and unsentimental, checks his spring like the weather, and would give every clock in the shop for a second year.',
    },
  },
  locations: { workshop: 'workshop', avenue: 'avenue' },
  cgs: {
    'last-leaf': {
      name: words('The last leaf', '最后一片叶子', '最後の一葉', '마지막 잎새'),
      context: words(
        'He caught it, and gave it back to the tree.',
        '他接住了它，又还给了树。',
        '彼は受け止めて、木に返した。',
        '그는 잎을 받아서 나무에게 돌려주었다.',
      ),
      category: 'special',
      place: 'avenue',
      time: 'dusk',
      cast: [['emil', 'smile']],
    },
  },
  endings: {
    'second-spring': {
      type: 'good',
      name: words('A second spring', '第二个春天', '二度目の春', '두 번째 봄'),
      place: 'avenue',
      time: 'morning',
      cast: [
        ['emil', 'smile'],
        ['odette', 'smile'],
      ],
      text: words(
        'He ticks a little louder now. Nobody on the avenue minds.',
        '如今他的滴答声大了些，林荫道上没人介意。',
        '彼の音は少し大きくなった。並木道の誰も、気にしない。',
        '그의 째깍 소리는 조금 커졌다. 거리의 누구도 개의치 않는다.',
      ),
    },
    'stopped-clock': {
      type: 'normal',
      name: words('Late autumn', '深秋', '晩秋', '늦가을'),
      place: 'workshop',
      time: 'dusk',
      cast: [['emil', 'calm']],
      text: words(
        'He told you what he had wanted to say. It took him all evening, and it was one word.',
        '他说出了一直想说的话。说了整整一晚，只有一个字。',
        '彼は言いたかったことを言った。一晩かかって、それは一言だった。',
        '그는 하고 싶던 말을 했다. 저녁 내내 걸렸고, 한마디였다.',
      ),
    },
  },
  opening: {
    at: 'workshop',
    lines: [
      tell(
        'Built to last one year. You met him in spring, and it is late autumn.',
        '他只能走一年。你们相遇在春天，如今已是深秋。',
        '一年だけ動くように作られた彼。出会いは春、いまは晩秋。',
        '일 년만 움직이도록 만들어진 그. 만난 건 봄이었고, 지금은 늦가을이다.',
      ),
      say(
        'emil',
        'Wind me up again tomorrow? I had something to tell you.',
        '明天再帮我上一次发条，好吗？我还有话没说完。',
        '明日も、ねじを巻いてくれる？ 伝えたいことがあるんだ。',
        '내일도 태엽을 감아 줄래요? 할 말이 있었거든요.',
      ),
    ],
  },
  scenes: {
    morning: {
      at: 'workshop',
      time: 'morning',
      next: 'walk',
      lines: [
        say(
          'odette',
          'Thirty-one turns of the key yesterday. Today he takes twenty-nine.',
          '昨天上了三十一圈，今天只上得了二十九圈。',
          '昨日は鍵を三十一回。今日は二十九回しか回らない。',
          '어제는 열쇠를 서른한 번 돌렸어. 오늘은 스물아홉 번이야.',
        ),
        say(
          'emil smile',
          'I am saving two for later.',
          '我留着两圈以后用。',
          '二回は、あとに取ってあるんだ。',
          '두 번은 나중에 쓰려고 아껴 뒀어요.',
        ),
        tell(
          'Odette made him. She checks his spring the way others check the weather.',
          '奥黛特造了他。她查看他的发条，就像别人看天气。',
          'オデットが彼を作った。人が空模様を見るように、彼のぜんまいを見る。',
          '오데트가 그를 만들었다. 남들이 날씨를 보듯 그의 태엽을 살핀다.',
        ),
      ],
    },
    walk: {
      at: 'avenue',
      time: 'dusk',
      choices: [
        {
          words: words(
            'Offer him the spring of your watch',
            '把你怀表的发条给他',
            '自分の時計のぜんまいを渡す',
            '내 시계의 태엽을 준다',
          ),
          to: 'repair',
          changes: { items: ['spring'] },
        },
        {
          words: words(
            'Ask what he wanted to tell you',
            '问他想说什么',
            '伝えたいことを聞く',
            '하고 싶은 말이 뭐였는지 묻는다',
          ),
          to: 'word',
        },
      ],
      lines: [
        say(
          'emil calm',
          'I counted the leaves. There are enough for a week, if nobody sneezes.',
          '我数过叶子了。没人打喷嚏的话，还够一个星期。',
          '葉っぱを数えたよ。誰もくしゃみをしなければ、一週間はもつ。',
          '잎을 세어 봤어요. 아무도 재채기만 안 하면 일주일은 버텨요.',
        ),
        show(
          'last-leaf',
          tell(
            'Somebody sneezes. He catches what falls.',
            '有人打了个喷嚏。他接住了落下来的。',
            '誰かがくしゃみをした。落ちたものを、彼が受け止める。',
            '누가 재채기를 한다. 떨어지는 것을 그가 받는다.',
          ),
        ),
      ],
    },
    repair: {
      at: 'workshop',
      ending: 'second-spring',
      lines: [
        say(
          'odette smile',
          'It is from a very bad watch. It will do for a very good heart.',
          '从一块很差的手表上拆的。配一颗很好的心，够了。',
          'ひどい時計のぜんまいね。とてもいい心臓には、これで十分。',
          '아주 형편없는 시계 거네. 아주 좋은 심장엔 이거면 돼.',
        ),
        say(
          'emil grin',
          'I feel slightly inaccurate. It is wonderful.',
          '我感觉走得不太准了，真好。',
          '少し狂ってる気がする。最高だよ。',
          '조금 안 맞는 기분이에요. 정말 좋네요.',
        ),
      ],
    },
    word: {
      at: 'workshop',
      ending: 'stopped-clock',
      lines: [
        say(
          'emil shy',
          'I practised it. In the mirror. The mirror was very moved.',
          '我练过，对着镜子。镜子很感动。',
          '練習したんだ、鏡の前で。鏡はとても感動してた。',
          '연습했어요, 거울 앞에서. 거울이 무척 감동했죠.',
        ),
        tell(
          'You hold the key, and do not turn it, and listen.',
          '你握着钥匙，没有转动，只是听着。',
          'あなたは鍵を握ったまま、回さずに、耳を澄ます。',
          '당신은 열쇠를 쥔 채, 돌리지 않고, 듣는다.',
        ),
      ],
    },
  },
}
