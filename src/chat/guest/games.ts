/** What tells that a role plays games, in its name or description. */
const gameWords = [
  ['游戏', 'game', '挑战', 'challenge', '闯关', 'quest', '猜谜', 'riddle', '解谜', 'puzzle'],
  ['冒险', 'adventure', '竞技', 'compete', '对战', 'battle', '通关', 'level'],
].flat()

/** What a role says when a game has ended. */
const endWords = [
  ['[game_end]', '游戏结束', '恭喜通关', 'game over', '挑战成功', '任务完成', '游戏完成'],
  ['game end', 'challenge complete', 'mission complete'],
].flat()

/** So many games, and the guest is asked to sign up. */
export const maxRounds = 3

const has = (words: readonly string[], text: string) =>
  words.some((word) => text.toLowerCase().includes(word))

export const isGameRole = ({ roleName = '', roleDesc = '' }) =>
  has(gameWords, `${roleName} ${roleDesc}`)

export const isGameOver = (reply: string) => has(endWords, reply)
