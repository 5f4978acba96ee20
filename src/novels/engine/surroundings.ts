import type { Clock } from '@/platform/clock'
import type { KeyValueStorage } from '@/platform/storage'
import type { NovelClient } from '../client'
import type { Play } from './Play'

export interface Question {
  title: string
  content: string
  confirmText: string
  /** Absent: there is one button. */
  cancelText?: string
  /** What the player agrees to can't be undone. */
  dangerous?: boolean
  /** What the player agrees to spends points. */
  isFinal?: boolean
}

/** All that a novel needs of the world around it. */
export interface Surroundings {
  client: NovelClient
  clock: Clock
  /** From 0 to 1. */
  random(): number
  storage: KeyValueStorage
  /** Lets a page watch a state. */
  watched<State extends object>(state: State): State
  /** Another way through the novel begins, and takes the stage. */
  showPlay(play: Play): void
  /** Resolves when the picture can be drawn, or can't be had. */
  preloadPicture(url: string): Promise<unknown>
  isSignedIn(): boolean
  askToSignIn(): void
  /** Whether the player agrees. Undefined when they have gone elsewhere, and nobody was asked. */
  ask(question: Question): Promise<boolean | undefined>
  toast(text: string, type?: 'none' | 'success'): void
  openShop(): void
  /** A game has begun. Whoever reloads the page goes on with it. */
  begun(): void
  /** Back to the title screen. */
  leave(): void
}
