import { oneOf, recordWith, text } from '../frame/fields'

/** A line of an example of how a role talks. */
export const exampleTurn = recordWith({ roleType: oneOf(['user', 'ai']), content: text })
