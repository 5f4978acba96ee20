/*
 * Holds the messages that players get when a request about novels can't be met, each in the same
 * five languages. They are looked up by the reader's language code, as turnFailed is in
 * turnEndpoints, so a new language has to be added to every constant.
 */
import type { Text } from '../frame/language'

export const noNovel: Text = {
  en: 'This visual novel no longer exists.',
  'zh-Hans': '这部视觉小说已不存在。',
  'zh-Hant': '這部視覺小說已不存在。',
  ja: 'このノベルゲームはもう存在しません。',
  ko: '찾을 수 없는 비주얼 노벨이에요.',
}

/** For those who still have a game of it. */
export const deletedNovel: Text = {
  en: 'This visual novel was deleted. You can still read your game.',
  'zh-Hans': '这部视觉小说已被删除，你的游戏内容仍可以查看。',
  'zh-Hant': '這部視覺小說已被刪除，你的遊戲內容仍可以查看。',
  ja: 'このノベルゲームは削除されました。これまでのゲームは引き続き読めます。',
  ko: '삭제된 비주얼 노벨이에요. 지금까지의 게임은 계속 볼 수 있어요.',
}

/**
 * Answers two cases: no game of the novel is running, or the session id asked for is unknown or
 * belongs to another account. The wording must not tell the latter two apart.
 */
export const noGame: Text = {
  en: 'There is no running game.',
  'zh-Hans': '没有正在进行的游戏。',
  'zh-Hant': '沒有正在進行的遊戲。',
  ja: '進行中のゲームはありません。',
  ko: '진행 중인 게임이 없어요.',
}

export const noSave: Text = {
  en: 'This save no longer exists.',
  'zh-Hans': '该存档已不存在。',
  'zh-Hant': '該存檔已不存在。',
  ja: 'このセーブデータはもう存在しません。',
  ko: '찾을 수 없는 저장 데이터예요.',
}

export const busy: Text = {
  en: 'The next turn is already being written.',
  'zh-Hans': '下一回合正在生成中。',
  'zh-Hant': '下一回合正在生成中。',
  ja: '次のターンを生成しています。',
  ko: '다음 턴을 이미 쓰고 있어요.',
}

export const isTold: Text = {
  en: 'This story has been told to its end.',
  'zh-Hans': '这个故事已经讲完了。',
  'zh-Hant': '這個故事已經講完了。',
  ja: 'この物語は完結しています。',
  ko: '이 이야기는 끝까지 왔어요.',
}

/**
 * Fits a game that is marked isOver. The order in the advice matters and is the same in each
 * language: save first, then load that save.
 */
export const isReplaced: Text = {
  en: 'You have begun or loaded another game of this novel since. To go on with this one, save it, then load the save.',
  'zh-Hans': '你已经重新开始，或读取了别的存档。想继续这一局，请先存档，再读取这个存档。',
  'zh-Hant': '你已經重新開始，或讀取了別的存檔。想繼續這一局，請先存檔，再讀取這個存檔。',
  ja: 'このあと、新しいゲームを始めたか、別のセーブデータをロードしています。こちらの続きを遊ぶには、セーブしてからロードしてください。',
  ko: '그 뒤로 게임을 새로 시작했거나 다른 저장 데이터를 불러왔어요. 이 게임을 이어서 하려면 저장한 다음 불러오세요.',
}

/**
 * Sent as an error event within the stream, when the answer has already begun and its status can
 * no longer change.
 */
export const turnFailed: Text = {
  en: 'The turn could not be written.',
  'zh-Hans': '回合生成失败。',
  'zh-Hant': '回合生成失敗。',
  ja: 'ターンを生成できませんでした。',
  ko: '턴을 쓰지 못했어요.',
}

export const nothingToCommit: Text = {
  en: 'There is no turn to count.',
  'zh-Hans': '没有待确认的回合。',
  'zh-Hant': '沒有待確認的回合。',
  ja: '確定するターンがありません。',
  ko: '확정할 턴이 없어요.',
}

export const noCredits: Text = {
  en: 'Not enough credits.',
  'zh-Hans': '积分不足。',
  'zh-Hant': '積分不足。',
  ja: 'ポイントが足りません。',
  ko: '크레딧이 부족해요.',
}

export const noModel: Text = {
  en: 'This model is not available.',
  'zh-Hans': '该模型暂不可用。',
  'zh-Hant': '該模型暫不可用。',
  ja: 'このモデルは利用できません。',
  ko: '사용할 수 없는 모델이에요.',
}

/**
 * The number is written out in each language, so it has to change together with mostVotes in
 * tagEndpoints.
 */
export const tooManyVotes: Text = {
  en: 'You can vote for five tags at most.',
  'zh-Hans': '最多可以投 5 个标签。',
  'zh-Hant': '最多可以投 5 個標籤。',
  ja: '投票できるタグは5個までです。',
  ko: '태그는 5개까지 투표할 수 있어요.',
}
