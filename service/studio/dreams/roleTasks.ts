/*
 * Ties drawings to roles and tells the app how each of them stands. A role task stores only
 * whether its user has collected the result; the rest is read from the drawing with the same
 * `taskId` whenever `tasksOf` is called. The first update for a drawing creates the role task, and
 * a later `COMPLETE` marks it as collected.
 */
import type { TaskState } from '@/studio/dreams/client'
import { isMember, type Account } from '../../frame/account'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { oneOf, text } from '../../frame/fields'
import { rolePictures } from '../drawing/drawingTask'
import { stateOfPicture } from '../drawing/collection'
import { defineKind } from '../../store/kind'
import { membersDream, noDrawing, oneDrawing } from './texts'

/** A drawing that somebody ordered for a role. */
interface RoleTask {
  taskId: string
  accountId: string
  roleId: string
  /** The user has fetched what came of it. */
  isCollected?: boolean
}

export const roleTasks = defineKind<RoleTask>({
  name: 'roleTask',
  id: ({ taskId }) => taskId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

/** How the drawing stands is known here; the app tells only what its user did. */
export const tasksOf = ({ store, account }: Asker<Account>, where?: { roleId: string }) =>
  store.list(roleTasks, { owner: account.accountId, where }).map((task) => {
    const drawing = store.get(rolePictures, task.taskId)
    // A role task can outlive its drawing, and then counts as failed rather than running for ever.
    const drawnState = drawing ? stateOfPicture(drawing) : 'ERROR'
    // Collected comes first, whatever has become of the drawing.
    const taskState: TaskState = task.isCollected ? 'COMPLETE' : drawnState
    return { ...task, taskState }
  })

const list = endpoint(
  'GET',
  '/ai/character/image/listTask',
  { account: 'required', fields: { roleId: text } },
  ({ fields: { roleId }, ...reader }) => ({
    tasks: tasksOf(reader, { roleId }).map(({ taskId, taskState }) => ({ taskId, taskState })),
  }),
)

const update = endpoint(
  'POST',
  '/ai/character/image/updateTask',
  {
    account: 'evenBanned',
    fields: {
      roleId: text,
      taskId: text,
      taskState: oneOf(['RUNNING', 'SUCCESS', 'ERROR', 'COMPLETE']),
    },
  },
  ({ fields: { roleId, taskId, taskState }, account: { accountId }, store }) => {
    const drawing = store.get(rolePictures, taskId)
    const known = store.get(roleTasks, taskId)
    // Before the first update only the drawing can tell the owner. With neither record the owner
    // is undefined, which ends in 404 as well.
    if ((known ?? drawing)?.accountId !== accountId) return fail(404, noDrawing)
    if (!known) {
      // The state that was sent isn’t looked at here: even `COMPLETE` only creates the task.
      store.put(roleTasks, { taskId, accountId, roleId })
      if (drawing) store.put(rolePictures, { ...drawing, roleId })
    } else if (taskState === 'COMPLETE') store.put(roleTasks, { ...known, isCollected: true })
    return { message: 'success' }
  },
)

const remove = endpoint(
  'POST',
  '/ai/character/image/deleteTask',
  { account: 'evenBanned', fields: { taskId: text } },
  ({ fields: { taskId }, account, store }) => {
    const drawing = store.get(rolePictures, taskId)
    const { accountId } = store.get(roleTasks, taskId) ?? drawing ?? {}
    if (accountId !== account.accountId) fail(404, noDrawing)
    store.delete(roleTasks, taskId)
    // A finished drawing stays, because kept pictures point to it by address.
    if (drawing?.state === 'ordered') store.delete(rolePictures, taskId)
  },
)

const canStart = endpoint(
  'GET',
  '/ai/character/image/canTask',
  { account: 'required' },
  (reader) => {
    if (!isMember(reader.account)) fail(403, membersDream)
    // Only drawings tied to a role are counted, and collected ones no longer hold up the next.
    if (tasksOf(reader).some(({ taskState }) => taskState === 'RUNNING')) fail(409, oneDrawing)
  },
)

export const roleTaskEndpoints = [list, update, remove, canStart]
