import type { SegmentKey } from '@/chat/session/breakdown/report'
import type { ModelMessage } from '../../../model/languageModel'

/** A part of what a model reads. Its key is that of the prompt breakdown, which counts it. */
export interface Section {
  key: SegmentKey
  text: string
  /** The service’s own remark, in brackets. Some models repeat it. */
  isAside?: true
}

/** All that a model reads for one reply: what it is told, then what was said. */
export interface Prompt {
  told: Section[]
  said: Said[]
}

export type Said = Section & Pick<ModelMessage, 'role'>
