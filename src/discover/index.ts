export { prepareDiscover } from './firstVisit'
