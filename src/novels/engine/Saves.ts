/*
 * Keeps the state of a novel on the service and brings it back. Picking a slot in the panel either
 * loads it or saves there, with a question first when the slot is taken. Manual, quick and
 * automatic saves meet in #send, which answers false where a request fails instead of throwing. A
 * loaded game is handed to Sessions, which puts a new play in place of the old one. The rows on
 * show live in the view, and are fetched again after a save from the panel, a new name or a
 * deletion.
 */
import { t } from '@/i18n'
import { NovelError } from '../client'
import type { GameToSave } from '../records'
import type { Game } from './Game'
import type { Play } from './Play'
import { nameOfSlot } from './slotNames'
import { slotForAutomaticSave, slotsOf, type Slot } from './slots'

const quickSlot = 0
/** A save of a turn that never came is read from the end of the one before it. */
const pastTheLastLine = 9999

/** The ten slots of a novel: saving, loading, names and deletion. */
export class Saves {
  constructor(readonly game: Game) {}

  get #client() {
    return this.game.surroundings.client
  }

  /** Rows that are known stay when the list can't be had. */
  async loadSlots() {
    try {
      this.game.view.slots = slotsOf(await this.#client.getSaveList(this.game.projectId))
    } catch (error) {
      console.warn('No saves:', error)
    }
  }

  async pick(picked: Slot) {
    const { game } = this
    if (game.view.layer === 'load') return this.load(picked)
    // Another device may have saved there since the panel was opened.
    await game.busy(() => this.loadSlots())
    // The row is looked up anew after the refresh, so a slot that was filled in the meantime
    // brings up the question. A slot that isn't in the list is used as it was picked.
    const slot = game.view.slots.find(({ slot }) => slot === picked.slot) ?? picked
    const name = nameOfSlot(slot)
    const isWanted =
      !slot.save ||
      (await this.#ask(
        t('galgame.player.save.confirmOverwrite'),
        t('galgame.player.save.overwriteContent', { name }),
      ))
    if (isWanted) await this.save(slot.slot)
  }

  #ask = (title: string, content: string) =>
    this.game.surroundings.ask({
      title,
      content,
      confirmText: t('galgame.player.confirm.ok'),
      cancelText: t('galgame.player.confirm.cancel'),
      dangerous: true,
    })

  async save(slot: number) {
    const { play, surroundings } = this.game
    // While a turn is written or awaited from a prefetch, its lines and the game state can still
    // change, so nothing is sent.
    if (play.turns.isWriting || play.view.wait.for === 'prefetch')
      return surroundings.toast(t('galgame.player.saveBlockedGenerating'))
    const saveName = t('galgame.player.panel.slotLabel', { n: slot })
    const { at } = play.playback
    // Before the first line the position is below zero: -1 is saved as 0, while 3 stays 3. With an
    // answer still waiting for its turn, 9999 is saved whatever the position.
    const dialogueIndex = play.turns.wish ? pastTheLastLine : Math.max(0, at)
    const isSaved = await this.game.busy(() => this.#send(play, slot, saveName, dialogueIndex))
    if (!isSaved) return surroundings.toast(t('galgame.player.save.failed'))
    surroundings.toast(t('galgame.player.save.success'), 'success')
    await this.loadSlots()
    this.game.view.layer = undefined
  }

  /** What the service doesn't count yet would be missing from the save. */
  async #send(play: Play, saveSlot: number, saveName: string, dialogueIndex?: number) {
    // Quick and automatic saves pass no index, and then the field is left out altogether. The test
    // is against undefined, so that index 0 is still sent.
    const game: GameToSave = {
      projectId: this.game.projectId,
      saveSlot,
      saveName,
      sessionId: play.sessionId,
      gameState: play.view.gameState,
      dialogueHistory: play.log.entries,
      ...(dialogueIndex !== undefined && { dialogueIndex }),
      screenshot: play.stage.background,
    }
    try {
      // A false here ends like a failed request: nothing is sent, and the caller tells the player
      // in its own way.
      if (!(await play.prefetch.isCounted())) return false
      await this.#client.saveGame(game)
      return true
    } catch (error) {
      console.warn('The game was not saved:', error)
      return false
    }
  }

  /** After a turn that failed for good. False when there was no room, or it failed too. */
  async saveAlone(play: Play): Promise<boolean> {
    try {
      // Asks the service instead of using the rows in the view, which may be old or may never have
      // been loaded.
      const slots = slotsOf(await this.#client.getSaveList(this.game.projectId))
      const slot = slotForAutomaticSave(slots)
      if (slot === undefined) return false
      return await this.#send(play, slot, t('galgame.player.save.autoSaveError'))
    } catch (error) {
      console.warn('The game was not saved:', error)
      return false
    }
  }

  async load({ save }: Slot) {
    const { play, surroundings, view } = this.game
    if (!save) return surroundings.toast(t('galgame.player.load.emptySlot'))
    // Only a running game has something to lose, so otherwise the question is skipped.
    const isWanted =
      !play.isRunning ||
      (await this.#ask(t('galgame.player.load.title'), t('galgame.player.load.content')))
    if (!isWanted) return
    try {
      // A failed request goes straight to the catch: the panel stays open and the running game is
      // untouched.
      const answer = await this.game.busy(() => this.#client.loadGame(save.saveId))
      surroundings.toast(t('galgame.player.load.success'), 'success')
      view.layer = undefined
      await this.game.sessions.restore(answer)
    } catch (error) {
      console.warn('The save was not loaded:', error)
      surroundings.toast(t('galgame.player.load.failed'))
    }
  }

  /** The title screen has chosen a save. Without it there is nothing to play here. */
  async loadAtStart(saveId: string) {
    const { surroundings, view } = this.game
    try {
      const answer = await this.game.busy(() => this.#client.loadGame(saveId))
      view.profile = answer.playerProfile ?? view.profile
      await this.game.sessions.restore(answer)
    } catch (error) {
      // A NovelError ends the visit. Any other error leaves the player here, with a retry that
      // loads the same save.
      if (error instanceof NovelError) {
        surroundings.toast(t('galgame.player.load.failed'))
        surroundings.leave()
      } else this.game.fail(t('galgame.player.load.failed'), () => this.loadAtStart(saveId))
    }
  }

  async rename({ save }: Slot, typed: string) {
    const name = typed.trim()
    // Spaces alone trim to nothing, and neither they nor the unchanged name cause a request.
    if (!save || !name || name === save.saveName) return
    await this.#change(
      () => this.#client.updateSaveName(save.saveId, name),
      t('galgame.player.edit.success'),
      t('galgame.player.edit.failed'),
    )
  }

  async remove(slot: Slot) {
    const { save } = slot
    const content = t('galgame.player.delete.content', { name: nameOfSlot(slot) })
    if (!save || !(await this.#ask(t('galgame.player.delete.title'), content))) return
    await this.#change(
      () => this.#client.deleteSave(save.saveId),
      t('galgame.player.delete.success'),
      t('galgame.player.delete.failed'),
    )
  }

  /**
   * Takes a function, not a promise, so that the request starts inside the try. The rows are
   * fetched again after success and failure alike.
   */
  async #change(change: () => Promise<unknown>, success: string, failure: string) {
    const { toast } = this.game.surroundings
    try {
      await change()
      toast(success, 'success')
    } catch (error) {
      console.warn('The save was not changed:', error)
      toast(failure)
    }
    // Where only the answer was lost, it was.
    await this.loadSlots()
  }

  async quickSave() {
    const { play, surroundings } = this.game
    // A guest's play has an empty session id, and there is no session to save.
    if (!play.sessionId) return
    if (await this.#send(play, quickSlot, 'Quick Save'))
      surroundings.toast(t('galgame.player.save.quickSaveSuccess'), 'success')
    else surroundings.toast(t('galgame.player.save.quickSaveFailed'))
  }

  async quickLoad() {
    const { toast } = this.game.surroundings
    try {
      const saves = await this.#client.getSaveList(this.game.projectId)
      // The slot number may come as text, so "0" and 0 both count as the quick slot.
      const save = saves.find(({ saveSlot }) => Number(saveSlot) === quickSlot)
      // Goes through load, which still asks before it replaces a running game and reports its own
      // failed requests.
      if (save) await this.load({ slot: quickSlot, save })
      else toast(t('galgame.player.load.noQuickSave'))
    } catch (error) {
      console.warn('No saves:', error)
      toast(t('galgame.player.load.quickLoadFailed'))
    }
  }
}
