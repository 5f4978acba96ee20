export { default as BookIcon } from './BookIcon.vue'
export * from './client'
export * from './entry'
export * from './worldbook'
