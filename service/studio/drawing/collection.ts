import type { Store } from '../../store/store'
import { drawIllustration } from './draw'
import { rolePictures, stateOf, type DrawingTask } from './drawingTask'

export const addressOfPicture = (taskId: string) => `/pictures/drawn/${taskId}.svg`

/** Each wish has a few pictures of the collection, or the one that was drawn for it. */
export const picturesFor = ({ taskId, state }: DrawingTask) =>
  (state ? [''] : ['', '~2', '~3']).map((version) => addressOfPicture(taskId + version))

/** A prompt with "[fail]" fails, so that people and tests can see what happens then. */
export const stateOfPicture = (task: DrawingTask) =>
  !task.state && task.prompt.includes('[fail]') ? 'ERROR' : stateOf(task)

const taskIdOf = (variation: string) => variation.replace(/~.*/, '')

/** The account that had the picture drawn. */
export const drawnBy = (store: Store, variation: string) =>
  store.ownerOf(rolePictures, taskIdOf(variation))

/** The picture of the collection, like one that was sent. What a picture server drew was kept as sent. */
export function drawnPicture(store: Store, variation: string) {
  const task = store.get(rolePictures, taskIdOf(variation))
  if (!task || task.state) return undefined
  const content = Buffer.from(drawIllustration({ ...task, variation })).toString('base64')
  return { accountId: task.accountId, format: 'image/svg+xml', content } as const
}
