/** A picture that is drawn for a while after it was ordered. */
export interface DrawingTask {
  taskId: string
  accountId: string
  prompt: string
  /** Whom it shows, when it was ordered for a role that is there already. */
  roleId?: string
  width: number
  height: number
  createdAt: number
}
