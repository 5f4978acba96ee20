import type { Mod } from '../../mods/mod'

/** The member is still writing it. */
const draft: Mod = {
  modId: 'members-draft',
  accountId: '1001',
  status: 'draft',
  category: 'status_hud',
  name: { en: 'Tea Counter', 'zh-Hans': '茶杯计数', ja: 'お茶カウンター', ko: '찻잔 세기' },
  description: {
    en: 'Counts the cups of this conversation.',
    'zh-Hans': '数一数这次聊天喝了几杯茶。',
    ja: 'この会話で飲んだお茶を数えます。',
    ko: '이 대화에서 마신 차를 세요.',
  },
  versions: [
    {
      version: '0.1.0',
      source: {
        industryFields: {
          mainPrompt: 'Tea is poured now and then.',
          prefixRules: '',
          suffixRules: '',
        },
        card: {
          enabled: true,
          title: { en: 'Tea', 'zh-Hans': '茶', ja: 'お茶', ko: '차' },
          fields: [
            {
              label: { en: 'Cups', 'zh-Hans': '杯数', ja: '杯', ko: '잔' },
              type: 'progress',
              max: 12,
              rule: 'Begins at 1, changes by up to 1.',
            },
          ],
        },
      },
    },
  ],
}

/** What the member writes. */
export const memberMods = [draft]
