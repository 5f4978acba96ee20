import { Converter, CustomConverter } from 'opencc-js/cn2t'
import type { Plugin } from 'vite'

/** Where the converter's word is not the one that apps in Taiwan use. */
const appWords: [string, string][] = [
  ['稽核', '審核'],
  ['賬號', '帳號'],
  ['郵箱', '信箱'],
  ['模板', '範本'],
  ['檢視', '查看'],
  ['獲取', '取得'],
  ['釋出', '發布'],
  ['舉報', '檢舉'],
  ['質量', '品質'],
  ['最佳化', '優化'],
  ['點贊', '按讚'],
  ['私信', '私訊'],
  ['充值', '儲值'],
  ['已籤', '已簽'],
  ['多隻能', '多只能'],
  ['型別', '類型'],
  ['響應', '回應'],
  ['超時', '逾時'],
  ['當前', '目前'],
  ['發送', '傳送'],
  ['點選', '點擊'],
  ['封禁', '停權'],
  ['自定義', '自訂'],
  ['應用於', '套用到'],
  ['應用到', '套用到'],
  ['條訊息', '則訊息'],
  ['條回覆', '則回覆'],
  ['條新動態', '則新動態'],
  ['條 AI 回覆', '則 AI 回覆'],
  ['條評價', '則評價'],
  ['回復', '回覆'],
  ['制作', '製作'],
  ['許可權', '權限'],
  ['引數', '參數'],
  ['高階', '進階'],
  ['平臺', '平台'],
  ['後臺', '後台'],
  ['繫結', '綁定'],
  ['應用篩選', '套用篩選'],
  ['應用更新', '套用更新'],
  ['關鍵詞', '關鍵字'],
  ['按回車', '按 Enter '],
  ['反饋', '回饋'],
  ['只讀', '唯讀'],
  ['示例', '範例'],
  ['裁剪', '裁切'],
  ['朋克', '龐克'],
  ['文本', '文字'],
  ['周卡', '週卡'],
  ['日、周、月', '日、週、月'],
  ['“', '「'],
  ['”', '」'],
]

/**
 * Makes the Traditional Chinese texts out of the Simplified ones, with the words of Taiwan. An
 * area's `zh-Hant.ts` holds only what still reads wrong then. Keys are plain ASCII, so the
 * Simplified file can be converted as it stands.
 */
export function traditionalTexts(): Plugin {
  let convert: ((text: string) => string) | undefined
  return {
    name: 'traditional-texts',
    enforce: 'pre',
    transform: {
      filter: { id: /\/i18n\/texts\/[\w-]+\/(zh-Hant\.ts|zh-Hans\.ts\?traditional)$/ },
      handler(code, id) {
        if (id.endsWith('?traditional')) {
          convert ??= createConverter()
          return { code: convert(code), map: null }
        }
        const corrections = code.replace('export default', 'const corrections =')
        const merged = 'export default { ...converted, ...corrections }'
        return {
          code: `import converted from './zh-Hans?traditional'\n${corrections}\n${merged}`,
          map: null,
        }
      },
    },
  }
}

function createConverter() {
  const toTraditional = Converter({ from: 'cn', to: 'twp' })
  const toAppWords = CustomConverter(appWords)
  return (text: string) => toAppWords(toTraditional(text))
}
