import type { Clock } from '@/platform/clock'
import { endsInGrief } from '../../../hearing/comfort'
import { inventedBlocks } from '../../mods/stateBlocks'
import type { Task, Writer } from '../writer'
import { converse } from './converse'
import { recap } from './recap'
import { reciting, type Script } from './recite'
import { barista } from './barista'
import { detective } from './detective'
import { dungeon } from './dungeon'
import { riddles } from './riddles'

/** Roles that show what a reply can be beside rich text. */
const scripts: Record<string, (task: Task) => Script> = {
  'dungeon-master': dungeon,
  'pixel-barista': barista,
  'mara-detective': detective,
  'odo-riddles': riddles,
}

/** Answers without any model, so that the app can be tried at once. */
export const builtInWriter = (clock: Clock): Writer =>
  reciting((task) => {
    const { role, isRecap, isPlain } = task
    if (isRecap) return recap(task)
    const script = !(isPlain && role.replyForm) && scripts[role.characterRoleId]
    const told = script && !endsInGrief(task) ? script(task) : converse(task)
    // A card shows the stars around what happens.
    const text = role.replyForm === 'card' && !isPlain ? told.text.replaceAll('*', '') : told.text
    return { ...told, text: text + inventedBlocks(task, text) }
  }, clock)
