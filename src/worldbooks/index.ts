export * from './client'
export * from './entry'
export * from './worldbook'
