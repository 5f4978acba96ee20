/**
 * Holds the English texts for the credits history: remaining balances, income and expense totals,
 * the period filter and the names of where credits came from. The whole table is one constant
 * whose type is then registered as the pointsLedger area.
 */
const texts = {
  'mine.numRecord.currentRemaining': 'Current remaining: ',
  'mine.numRecord.tempScoreRemaining': 'Bonus Credits:',
  'mine.numRecord.viewDetail': 'Details →',
  'mine.numRecord.tempDetailTitle': 'Bonus Credits Detail',
  'mine.numRecord.noTempScore': 'No temp credits',
  'mine.numRecord.pointsRecord': 'Credits History',
  'mine.numRecord.noData': 'No relevant data',
  'mine.numRecord.totalIncome': 'Total Income',
  'mine.numRecord.totalExpense': 'Total Expense',
  'mine.numRecord.income': 'Income',
  'mine.numRecord.expense': 'Expense',
  'mine.numRecord.periodLast24Hours': 'Last 24 Hours',
  'mine.numRecord.periodLast3Days': 'Last 3 Days',
  'mine.numRecord.periodLast7Days': 'Last 7 Days',
  'mine.numRecord.periodCustom': 'Custom',
  'mine.numRecord.selectDateRange': 'Select Date Range',
  'mine.numRecord.startDate': 'Start Date',
  'mine.numRecord.endDate': 'End Date',
  'mine.numRecord.trendChart': 'Trend Chart',
  'mine.numRecord.startDateAfterEnd': 'Start date cannot be later than end date',
  'mine.numRecord.source.checkin': 'Check-in chest',
  'mine.numRecord.source.task_box': 'Quest chest',
  'mine.numRecord.source.daily_task': 'Daily quest',
  'mine.numRecord.source.milestone_14': 'Two-week milestone',
  'mine.numRecord.source.milestone_21': 'Three-week milestone',
  'mine.numRecord.source.milestone_28': 'Monthly milestone',
  'mine.numRecord.expired': 'Expired',
} as const

/**
 * The milestone keys end in a number of days: 14 reads as two weeks, 21 as three weeks, and 28 is
 * called monthly although it is exactly four weeks. startDateAfterEnd rules out only a start later
 * than the end, so by its wording a range of a single day is fine.
 */
export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * Renaming a key in the table changes this type as well.
     */
    pointsLedger: typeof texts
  }
}
