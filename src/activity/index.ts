export { timeLabel } from './timeLabel'
