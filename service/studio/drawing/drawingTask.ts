import { defineKind } from '../../store/kind'

/** A picture that somebody has ordered. */
export interface DrawingTask {
  taskId: string
  accountId: string
  prompt: string
  /** Whom it shows, when it was ordered for a role that is there already. */
  roleId?: string
  /** The borrowed avatar of that role, in whose place the picture comes. */
  replaces?: string
  width: number
  height: number
  createdAt: number
  /** How far a picture server is with it. Without one it comes from the collection, and has none. */
  state?: 'ordered' | 'drawn' | 'failed'
  /** What is given back when nothing comes of it. */
  paymentId?: string
  /** The prompt is what the role has said. */
  isReply?: boolean
  /** The same words with the same seed give the same picture. */
  seed?: number
  /** The file that it goes by, and how far it may stray from that, up to 1. */
  reference?: { fileId: string; denoise: number }
}

const drawings = (name: string) =>
  defineKind<DrawingTask>({
    name,
    id: ({ taskId }) => taskId,
    owner: { kind: 'account', id: ({ accountId }) => accountId },
    countsFor: ({ state, accountId }) => (state === 'ordered' ? [accountId] : []),
  })

/** Pictures that authors have drawn for a role. */
export const rolePictures = drawings('rolePicture')
/** Those of a reply. */
export const illustrations = drawings('illustration')

const names = { ordered: 'RUNNING', drawn: 'SUCCESS', failed: 'ERROR' } as const

/** As the app calls it. A picture of the collection is there at once. */
export const stateOf = ({ state = 'drawn' }: DrawingTask) => names[state]
