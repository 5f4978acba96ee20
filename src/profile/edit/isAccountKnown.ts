/*
 * Reads the status for the user's record as yes (200) or no (401), and throws on any other, so
 * that a failing service is not mistaken for a missing account.
 */
import { askForRecord } from './askForRecord'

export async function isAccountKnown(): Promise<boolean> {
  const { statusCode } = await askForRecord()
  if (statusCode !== 200 && statusCode !== 401) throw new Error('Nobody knows of the account')
  return statusCode === 200
}
