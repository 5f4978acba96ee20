/*
 * Gathers the narrators into one object by language tag.
 */
import { en } from './narrator/en'
import { ja } from './narrator/ja'
import { ko } from './narrator/ko'
import { chinese } from './narrator/zh-Hans'

/**
 * Same four keys as adrian and azra use.
 */
export const narrators = { en, 'zh-Hans': chinese, ja, ko }
