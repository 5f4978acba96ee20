import type { Save } from '../records'

/** One of the ten places for a save. */
export interface Slot {
  slot: number
  /** Absent: the slot is empty. */
  save?: Save
}

export const slotsOf = (saves: Save[]): Slot[] =>
  Array.from({ length: 10 }, (_, index) => {
    const slot = index + 1
    return { slot, save: saves.find(({ saveSlot }) => Number(saveSlot) === slot) }
  })

export const timeOfSave = ({ saveTime, updateTime }: Save) => saveTime || updateTime

/** As in "3/7 9:05". */
export function formatTime(time: number | string): string {
  const date = new Date(time)
  const minutes = String(date.getMinutes()).padStart(2, '0')
  return `${date.getMonth() + 1}/${date.getDate()} ${date.getHours()}:${minutes}`
}

/** What the automatic save is called, in whichever language it was written. */
export const automaticNames = [
  'Auto-save (Error Recovery)',
  '自动保存（错误恢复）',
  '自動儲存（錯誤恢復）',
  'オートセーブ（エラー復旧）',
  '자동 저장(오류 복구)',
]

/** The last slot, unless the player has saved there; then an empty one. None takes nothing away. */
export function slotForAutomaticSave(slots: Slot[]): number | undefined {
  const last = slots.at(-1)!
  if (!last.save || automaticNames.includes(last.save.saveName)) return last.slot
  return slots.findLast(({ save }) => !save)?.slot
}
