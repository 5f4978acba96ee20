/*
 * Describes the models offered for writing novels, with a display text in four languages and
 * figures for quality, speed and cost. The default model is a constant of its own and also the
 * first list entry, the same object in both places, so an edit to it shows in both exports.
 */
import type { Translations } from '../frame/words'
import { words } from './novels/novelSeed'

/**
 * Across the list quality and cost rise while speed falls: 3, 5 and 1 for the quickest, 4.6, 2.5
 * and 6 for the slowest.
 */
interface SeededNovelModel {
  value: string
  name: string
  provider: string
  description: Translations
  quality: number
  speed: number
  estimatedCostPerTurn: number
}

/** It writes for whoever has chosen none. */
export const firstNovelModel: SeededNovelModel = {
  value: 'velmora-story',
  name: 'Velmora Story',
  provider: 'Velmora',
  description: words(
    'Balanced scenes that remember what you chose.',
    '节奏均衡，记得你的每个选择。',
    'バランスのよい場面運び。選んだことも覚えています。',
    '균형 잡힌 장면. 당신의 선택을 기억해요.',
  ),
  quality: 4,
  speed: 4,
  estimatedCostPerTurn: 2,
}

/** The models that write visual novels. */
export const novelModels: SeededNovelModel[] = [
  firstNovelModel,
  {
    value: 'harbor-novel',
    name: 'Harbor Novel',
    provider: 'Harbor',
    description: words(
      'Long dialogues with many voices. Takes its time.',
      '擅长多人对白，慢工出细活。',
      '登場人物の多い長い会話が得意。少し時間がかかります。',
      '여러 인물이 나오는 긴 대화에 강해요. 조금 느려요.',
    ),
    quality: 4.6,
    speed: 2.5,
    estimatedCostPerTurn: 6,
  },
  {
    value: 'willow-quick',
    name: 'Willow Quick',
    provider: 'Willow',
    description: words(
      'Short, lively turns for a novel on the go.',
      '回合短小活泼，适合路上玩。',
      '短く軽快なターン。すきま時間に。',
      '짧고 경쾌한 턴. 이동 중에 하기 좋아요.',
    ),
    quality: 3,
    speed: 5,
    estimatedCostPerTurn: 1,
  },
]
