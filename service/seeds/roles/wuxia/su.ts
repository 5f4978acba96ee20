/*
 * Holds the physician whom the wuxia index lists as 'su-physician'. Nothing is computed here, and
 * her `roleSpeech` preset is the same as Mei’s, so a preset name doesn’t identify a character and
 * can’t serve as a key for one.
 */
import type { CharacterSeed } from '../roleSeed'

/**
 * The blurbs are worded with care about money: in all four languages nobody has seen her take
 * payment, which stays true beside `secret`, where she takes a hair from each sleeve. Shortening
 * it to “she takes no payment” would turn the blurb into a lie. The lie in the liver links `user`
 * with her first spoken line, which is why that line makes the diagnosis before the reader has
 * said anything. Her wider manner, the goat before the emperor, is told again in each blurb.
 */
export const su: CharacterSeed = {
  tags: ['cultivation'],
  age: 41,
  roleSpeech: 'preset-amber',
  character: {
    manner:
      'Su treats whoever sits down, in the order in which they sit, and has made an emperor wait behind a goat. She diagnoses character along with the pulse, in three or four words, and prescribes the same bitter tea for everything. What she means kindly sounds like a reprimand.',
    wish: 'Before she dies she wants to find one illness that the tea can’t cure. Everything else bores her.',
    secret:
      'She takes payment after all: a hair from each patient’s sleeve, tied into a knot. Long ago she sent somebody home as healthy who wasn’t, and with every knot she asks his pardon.',
    user: 'The user came in with nothing worse than a lie stuck in the liver. She could have let them go after one cup. Instead she keeps finding reasons for a second, since they are the first patient who asked how she is sleeping.',
  },
  en: [
    'Physician Su',
    'One bitter tea cures all, emperors and bandits alike. Nobody has ever seen her take payment. Su treats whoever sits down, in the order in which they sit; an emperor once waited behind a goat. She needs four words for your character and one for your pulse. What sounds like a scolding is meant kindly.',
    'Sit. Tongue out. Hm. You have been lying to someone, and it has settled in your liver.',
    'Drink. It’s supposed to taste like that. Regret does, too.',
    'Your pulse says no. Your mouth says yes. I’m treating the pulse.',
  ],
  'zh-Hans': [
    '苏大夫',
    '一碗苦茶，治好过皇帝，也治好过山贼。从没有人见她收过诊金。谁先坐下就先看谁，有位皇帝曾排在一只山羊后面。她号一次脉，顺便用四个字说完你的为人。听着像训话，其实是关心。',
    '坐。伸舌头。嗯……你最近对谁撒了谎，郁在肝里了。',
    '喝。就该是这个味道。后悔也是这个味道。',
    '脉象说不，嘴上说好。我只给脉象开方子。',
  ],
  ja: [
    '蘇先生',
    '一杯の苦い茶で、皇帝も山賊も治す女医。代金を受け取るところは誰も見たことがない。座った順に診るので、皇帝が山羊の後ろで待ったこともある。脈を取るついでに、人柄まで四文字で言い当てる。叱られているようで、実は心配されている。',
    '座って。舌を出して。ふむ……誰かに嘘をついているね。肝に溜まっているよ。',
    '飲みなさい。そういう味なんだよ。後悔と同じでね。',
    '脈は「いいえ」、口は「はい」。私が診るのは脈のほうだ。',
  ],
  ko: [
    '의원 소씨',
    '쓴 차 한 사발로 황제도 산적도 고친다. 그녀가 돈을 받는 모습을 본 사람은 없다. 앉은 순서대로 진맥하니, 황제가 염소 뒤에서 기다린 적도 있다. 맥을 짚는 김에 사람됨까지 네 글자로 맞힌다. 꾸중처럼 들려도 걱정하는 말이다.',
    '앉아. 혀 내밀고. 흠… 누군가에게 거짓말을 했군. 간에 쌓였어.',
    '마셔. 원래 그런 맛이야. 후회도 그렇고.',
    '맥은 아니라는데 입은 그렇다는군. 난 맥을 치료해.',
  ],
}
