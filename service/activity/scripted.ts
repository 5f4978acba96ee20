import type { Announcement } from './announcements'

/** Told for as long as no model is set, and so kept in no store. */
export const scripted: Announcement = {
  id: 'scripted-replies',
  createTime: new Date().toISOString(),
  title: {
    en: 'Replies come from a script',
    'zh-Hans': '回复来自预先写好的台词',
    ja: '返信は用意されたセリフです',
    ko: '답장은 미리 써 둔 대사예요',
  },
  subtitle: {
    en: 'No language model is connected',
    'zh-Hans': '没有连接语言模型',
    ja: '言語モデルがつながっていません',
    ko: '언어 모델이 연결되어 있지 않아요',
  },
  content: {
    en: '<p>No language model is connected, so the characters answer with lines that were written beforehand.</p><p>If you run this Velmora yourself, start it with <b>MODEL_URL</b>, as its README says. A model writes the replies then.</p>',
    'zh-Hans':
      '<p>没有连接语言模型，所以角色说的都是预先写好的台词。</p><p>如果这个 Velmora 是你自己运行的，请按 README 的说明设置 <b>MODEL_URL</b> 再启动，回复就会由模型来写。</p>',
    ja: '<p>言語モデルがつながっていないので、キャラクターは前もって書かれたセリフで答えます。</p><p>この Velmora を自分で動かしているなら、README のとおりに <b>MODEL_URL</b> を設定して起動してください。モデルが返信を書くようになります。</p>',
    ko: '<p>언어 모델이 연결되어 있지 않아서, 캐릭터는 미리 써 둔 대사로 답해요.</p><p>이 Velmora를 직접 운영한다면 README에 나온 대로 <b>MODEL_URL</b>을 설정하고 시작하세요. 그러면 모델이 답장을 써요.</p>',
  },
}
