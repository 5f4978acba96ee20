/** The beginnings of language tags, then title and subtitle. */
const texts = [
  [/^zh-(cn|sg|hans)/, '安装 Velmora', '添加到主屏幕 · 离线可用'],
  [/^zh-(tw|hk|mo|hant)/, '安裝 Velmora', '加到主畫面 · 離線可用'],
  [/^ja/, 'Velmora をインストール', 'ホーム画面に追加'],
  [/^ko/, 'Velmora 설치', '홈 화면에 추가'],
  [/^es/, 'Instalar Velmora', 'Añadir a pantalla de inicio'],
  [/^/, 'Install Velmora', 'Add to home screen'],
] as const

/**
 * The first match wins, and the last pattern matches every string, so the `!` holds. A bare 'zh'
 * fits neither Chinese row and gets English.
 */
export function cardTextsFor(language = 'en'): [title: string, subtitle: string] {
  const [, title, subtitle] = texts.find(([tags]) => tags.test(language.toLowerCase()))!
  return [title, subtitle]
}
