/*
 * Holds what story requests say when they are refused or fail, and the label of a turn, in five
 * languages keyed by locale code. Whoever uses a text hands it whole to fail or picks one language
 * for an event, so none is chosen here.
 */
import type { Text } from '../frame/language'

/**
 * Sent with 404 for an unknown conversation and also for one of another account, so the answer
 * doesn't tell that somebody else's run exists.
 */
export const noPlayThrough: Text = {
  en: 'This story run no longer exists.',
  'zh-Hans': '该故事进度已不存在。',
  'zh-Hant': '該故事進度已不存在。',
  ja: 'このストーリーのプレイ記録はもう存在しません。',
  ko: '찾을 수 없는 스토리 기록이에요.',
}

/**
 * Sent with 409 before anything is paid, when the stored turns are ahead of the app: 5 are stored,
 * say, and it has seen 3.
 */
export const wentOnElsewhere: Text = {
  en: 'This story went on on another device. Here is what happened there.',
  'zh-Hans': '这个故事已在另一台设备上继续，下面是新的内容。',
  'zh-Hant': '這個故事已在另一台裝置上繼續，下面是新的內容。',
  ja: 'このストーリーは別の端末で続いています。その続きを表示します。',
  ko: '다른 기기에서 스토리가 이어졌어요. 그 내용을 보여 드릴게요.',
}

export const noStory: Text = {
  en: 'This story doesn’t exist, or was removed.',
  'zh-Hans': '该故事不存在或已被移除。',
  'zh-Hant': '該故事不存在或已被移除。',
  ja: 'このストーリーは存在しないか、削除されました。',
  ko: '없거나 삭제된 스토리예요.',
}

/** For those who have played it. */
export const removedStory: Text = {
  en: 'This story was removed. You can still read what you have played.',
  'zh-Hans': '该故事已被移除，你玩过的部分仍可以查看。',
  'zh-Hant': '該故事已被移除，你玩過的部分仍可以查看。',
  ja: 'このストーリーは削除されました。これまでのプレイ記録は引き続き読めます。',
  ko: '삭제된 스토리예요. 지금까지 플레이한 내용은 계속 볼 수 있어요.',
}

export const notYourStory: Text = {
  en: 'Only its author can change a story.',
  'zh-Hans': '只有作者可以修改故事。',
  'zh-Hant': '只有作者可以修改故事。',
  ja: 'ストーリーを変更できるのは作者だけです。',
  ko: '스토리는 작가만 바꿀 수 있어요.',
}

export const fullCast: Text = {
  en: 'A story has at most 10 characters.',
  'zh-Hans': '一个故事最多 10 个角色。',
  'zh-Hant': '一個故事最多 10 個角色。',
  ja: 'キャラクターは1つのストーリーに10人までです。',
  ko: '한 스토리에 캐릭터는 10명까지 넣을 수 있어요.',
}

export const badStory: Text = {
  en: 'The title or the setting of the story is missing.',
  'zh-Hans': '缺少故事标题或设定。',
  'zh-Hant': '缺少故事標題或設定。',
  ja: 'ストーリーのタイトルか設定がありません。',
  ko: '스토리 제목이나 설정이 빠졌어요.',
}

/**
 * The promise about the charge rests on the failed turn being deleted and its payment given back.
 */
export const notWritten: Text = {
  en: 'The story could not go on. Nothing was charged. Please try again.',
  'zh-Hans': '故事未能继续，没有扣除积分，请重试。',
  'zh-Hant': '故事未能繼續，沒有扣除積分，請重試。',
  ja: '物語の続きを書けませんでした。ポイントは消費していません。もう一度お試しください。',
  ko: '이야기를 이어 가지 못했어요. 크레딧은 쓰지 않았어요. 다시 시도해 주세요.',
}

export const turnOf = (turn: number): Text => ({
  en: `Turn ${turn}`,
  'zh-Hans': `第 ${turn} 轮`,
  'zh-Hant': `第 ${turn} 輪`,
  ja: `${turn}ターン目`,
  ko: `${turn}번째 턴`,
})
