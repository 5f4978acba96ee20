/*
 * Tells a mystery as plain data, with one decision that settles how it ends. After the opening
 * comes `stairs`, the first key in `scenes`, which passes on to `lamp` through `next`. In `lamp`
 * the reader either winds the clockwork, which adds 1 to Isla's affection and goes to `watch`, or
 * blows out the lamp and goes to `dark`. Those two scenes have no `next` and close with
 * `kept-light` and `dark-night`. The picture `ninth-light` is opened by the middle line of `lamp`,
 * so Fenwick's demand still follows it.
 */
import type { Novel } from './novel'
import { say, show, tell, words } from './novelSeed'

/**
 * Two kinds of place name meet here. A scene's `at` takes the key 'lamp-room' from `locations`,
 * which maps to the place 'lampRoom'; cgs and endings skip that map and must say 'lampRoom'
 * directly. An ending has its own place and time, so `watch` plays in the lamp room although the
 * picture of `kept-light` shows the cliff at night. A cg and an ending must not share a key, since
 * both are served under one path for this `projectId`. A speaker without an emotion, as in
 * 'fenwick', gets 'normal' and so keeps the mood of his own look.
 */
export const ninthLighthouse: Novel = {
  projectId: 'ninth-lighthouse',
  protagonist: {
    id: 'keeper',
    name: words('Keeper', '看守人', '灯台守', '등대지기'),
    isUnseen: true,
  },
  authorTags: ['mystery', 'supernatural', 'choice-driven'],
  characters: {
    isla: {
      name: words('Isla', '伊丝拉', 'アイラ', '아일라'),
      look: 'ninth-lighthouse',
      who: 'has waited at the ninth lighthouse for somebody else who sees it. Dry, calm, tired of being the only honest one. She believes that ships live by this light.',
    },
    fenwick: {
      name: words('Fenwick', '芬威克', 'フェンウィック', '펜윅'),
      look: 'novel-fenwick',
      who: 'the man from the harbour office, sent to measure a lighthouse that his map doesn’t show. Pedantic, never finds the door, and is afraid of what it means if he does.',
    },
  },
  locations: { cliff: 'cliff', 'lamp-room': 'lampRoom' },
  cgs: {
    'ninth-light': {
      name: words('The ninth light', '第九道光', '九つ目の光', '아홉 번째 불빛'),
      context: words(
        'It is on no map. Ships steer by it all the same.',
        '哪张海图上都没有它，船却照着它走。',
        'どの海図にもない。それでも船はこの光を頼りにする。',
        '어느 해도에도 없다. 그래도 배들은 이 불빛을 따라간다.',
      ),
      category: 'plot',
      place: 'lampRoom',
      time: 'night',
      cast: [['isla', 'calm']],
    },
  },
  endings: {
    'kept-light': {
      type: 'true',
      name: words('The light is kept', '守住的光', '灯は守られた', '지켜진 불빛'),
      place: 'cliff',
      time: 'night',
      cast: [['isla', 'smile']],
      text: words(
        'Nine lights that night. The harbour counted eight, as always, and slept well.',
        '那晚亮着九盏灯。港口照旧数出八盏，睡得很好。',
        'その夜、灯は九つ。港はいつもどおり八つと数え、よく眠った。',
        '그날 밤 불빛은 아홉. 항구는 늘 그렇듯 여덟을 세고 푹 잤다.',
      ),
    },
    'dark-night': {
      type: 'bad',
      name: words('One dark night', '熄灯的一夜', '暗い一夜', '어두운 하룻밤'),
      place: 'cliff',
      time: 'dusk',
      cast: [['fenwick', 'stern']],
      text: words(
        'You blew it out. In the morning the map was right, and one ship was missing.',
        '你吹灭了它。早上，海图对了，船少了一艘。',
        'あなたは灯を吹き消した。朝、海図は正しくなり、船が一隻足りなかった。',
        '당신은 불을 껐다. 아침이 되자 해도는 맞았고, 배가 한 척 없었다.',
      ),
    },
  },
  opening: {
    at: 'cliff',
    lines: [
      tell(
        'Eight lighthouses stand on this coast. The contract in your pocket is for the ninth.',
        '这片海岸有八座灯塔。你口袋里的合同，写的是第九座。',
        'この海岸に灯台は八つ。ポケットの契約書は、九つ目のものだ。',
        '이 해안에 등대는 여덟 개. 주머니 속 계약서는 아홉 번째 등대의 것이다.',
      ),
      say(
        'isla',
        'You can see it too, then. That makes one of us honest.',
        '原来你也看得见。那咱俩至少有一个没撒谎。',
        '君にも見えるのか。なら、どちらかは正直者だ。',
        '당신에게도 보이는군. 그럼 둘 중 하나는 정직한 거네.',
      ),
    ],
  },
  scenes: {
    stairs: {
      at: 'cliff',
      time: 'morning',
      next: 'lamp',
      lines: [
        say(
          'fenwick',
          'Harbour office. I am here to measure a lighthouse that does not exist.',
          '港务处的。我来丈量一座不存在的灯塔。',
          '港湾局の者だ。存在しない灯台を測りに来た。',
          '항만청에서 나왔소. 없는 등대를 재러 왔지.',
        ),
        say(
          'isla grin',
          'He does that every year. He has never found the door.',
          '他每年都来，从没找到过门。',
          '毎年来るよ。扉を見つけたことは一度もない。',
          '해마다 와요. 문을 찾은 적은 없지만.',
        ),
        tell(
          'The door is red, two metres high, and directly behind him.',
          '门是红的，两米高，就在他背后。',
          '扉は赤く、高さ二メートル。彼の真後ろにある。',
          '문은 빨갛고, 높이는 이 미터, 바로 그의 등 뒤에 있다.',
        ),
      ],
    },
    lamp: {
      at: 'lamp-room',
      time: 'night',
      choices: [
        {
          words: words('Wind the clockwork', '上紧发条', 'ぜんまいを巻く', '태엽을 감는다'),
          to: 'watch',
          changes: { affection: { isla: 1 } },
        },
        {
          words: words('Blow out the lamp', '吹灭灯火', '灯を吹き消す', '등불을 끈다'),
          to: 'dark',
        },
      ],
      lines: [
        say(
          'isla calm',
          'One hundred and ten stairs. The lamp turns as long as somebody believes in it.',
          '一百一十级台阶。只要有人信它，灯就会转。',
          '階段は百十段。誰かが信じているかぎり、灯は回る。',
          '계단은 백열 개. 누군가 믿는 동안은 등불이 돌아요.',
        ),
        show(
          'ninth-light',
          tell(
            'Far out, a ship changes its course, and thanks you with its horn.',
            '远处一艘船改了航向，鸣笛向你道谢。',
            'はるか沖で船が針路を変え、汽笛で礼を言う。',
            '먼바다에서 배가 항로를 바꾸고, 기적으로 인사한다.',
          ),
        ),
        say(
          'fenwick stern',
          'I can hear you up there. Put that light out. It is spoiling my map.',
          '我听见你们在上面。把灯灭了，它毁了我的海图。',
          '上にいるのは聞こえているぞ。灯を消せ。海図が台無しだ。',
          '위에 있는 거 다 들리오. 그 불 끄시오. 내 해도를 망치고 있소.',
        ),
      ],
    },
    watch: {
      at: 'lamp-room',
      ending: 'kept-light',
      lines: [
        say(
          'isla smile',
          'The last keeper lasted one night. You are already better at it.',
          '上一任只干了一晚。你已经比他强了。',
          '前の灯台守は一晩でやめた。君はもう、その上を行ってる。',
          '지난번 등대지기는 하룻밤 만에 그만뒀어요. 당신은 벌써 더 낫네요.',
        ),
        tell(
          'You wind until morning. It is the first job you have ever been good at.',
          '你一直上弦到天亮。这是你头一份干得好的活儿。',
          'あなたは朝まで巻き続けた。初めて、向いている仕事に出会った。',
          '당신은 아침까지 태엽을 감는다. 처음으로 잘하는 일을 찾았다.',
        ),
      ],
    },
    dark: {
      at: 'lamp-room',
      ending: 'dark-night',
      lines: [
        say(
          'isla stern',
          'Listen. No horn.',
          '听。没有汽笛声了。',
          '聞いて。汽笛がない。',
          '들어 봐요. 기적 소리가 없어요.',
        ),
        say(
          'fenwick',
          'There. Eight. Was that so hard?',
          '好了，八座。有那么难吗？',
          'ほら、八つだ。難しいことかね。',
          '자, 여덟이오. 그게 그리 어렵소?',
        ),
      ],
    },
  },
}
