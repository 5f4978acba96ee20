/*
 * Korean hero texts; hero.metas holds a single set, so it has no bar.
 */
import type en from './en'

export default {
  'hero.titles': [
    '내 말에 대답하는 이야기 속으로',
    '나를 기억하는 캐릭터를 만나 보세요',
    '첫마디만 건네면 이야기가 시작돼요',
  ].join('|'),
  'hero.chipSets': ['판타지,로맨스,미스터리', 'SF,모험,일상', '이세계,학원물,사극'].join('|'),
  'hero.metas': '내 캐릭터 만들기,5개 언어 지원,무료로 시작',
  'hero.cta': '가입하고 모두 잠금 해제',
} satisfies Record<keyof typeof en, string>
