export { rowsOfHistory } from './historyRows'
export { default as MultiPassBlock } from './passes/MultiPassBlock.vue'
export { default as ChatTypingIndicator } from './rows/ChatTypingIndicator.vue'
