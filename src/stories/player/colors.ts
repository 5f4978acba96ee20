import { statColorOf, type StoryStatSystem } from '../premise'

/** How close a character is to the reader. */
const stageColors: Record<string, string> = {
  陌生人: '#9CA3AF',
  陌生: '#9CA3AF',
  觀望: '#94A3B8',
  友人: '#60A5FA',
  信任: '#34D399',
  心動: '#F472B6',
  羈絆: '#F5C542',
  警戒: '#F87171',
  合作: '#A78BFA',
  託付: '#FB7185',
}

/** For stages with other names, and those of other languages: from the lowest to the highest. */
const ladder = ['#9CA3AF', '#60A5FA', '#34D399', '#F472B6', '#F5C542']

export function stageColor(stage: string, systems: StoryStatSystem[]): string {
  const known = stageColors[stage]
  if (known || !stage) return known ?? '#9CA3AF'
  const stages = systems.find((system) => system.stages?.includes(stage))?.stages ?? []
  const step = (stages.indexOf(stage) / Math.max(1, stages.length - 1)) * (ladder.length - 1)
  return ladder[Math.round(step)] ?? '#9CA3AF'
}

export const statColor = (name: string, systems: StoryStatSystem[]): string =>
  statColorOf(systems.find((system) => system.name === name)?.color)
