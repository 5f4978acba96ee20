import { icon } from './icon'

export default icon('<path d="m14.5 5.5-6.5 6.5 6.5 6.5"/>', { size: 24, strokeWidth: 2.2 })
