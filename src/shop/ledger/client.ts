import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import type { PeriodQuery } from './period'

/** What came and went in one hour, or on one day. */
export interface ScoreBucket {
  /** "2024-03-07 09" of an hour, "2024-03-07" of a day, in the reader's time. */
  date: string
  income: number
  expense: number
}

export interface ScoreStatistics {
  totalIncome: number
  totalExpense: number
  incomeCount: number
  expenseCount: number
  dailyData: ScoreBucket[]
  isHourly: boolean
}

export interface ScoreRecord {
  lastUpdateTime: string
  /** With its sign: "+30". */
  record: string
  recordType: 'add' | 'reduce'
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/scoreStatistics': ScoreStatistics
    'GET /ai/character/scoreRecordList': {
      records: ScoreRecord[]
      size: number
      hasNextPage: boolean
    }
  }
}

export const loadStatistics = (period: PeriodQuery) => load(requestUrl.scoreStatistics, period)

export async function loadRecords(pageNum: number, period: PeriodQuery) {
  const asked = { pageNum, pageSize: 20, ...period }
  const { records, hasNextPage } = await load(requestUrl.scoreRecordList, asked)
  // Two changes can be alike in all that is told of them.
  const rows = records.map((record, index) => ({ ...record, key: `${pageNum}/${index}` }))
  return { rows, more: hasNextPage }
}
