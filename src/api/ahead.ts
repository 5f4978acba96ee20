/**
 * Lets a call be made before the page that needs it is there: the next `ask` with the same
 * arguments gets the answer that `prepare` asked for. One that failed is asked for again.
 */
export function ahead<Given extends unknown[], Answer>(call: (...given: Given) => Promise<Answer>) {
  let prepared: { given: string; answer: Promise<Answer> } | undefined

  return {
    prepare(...given: Given): Promise<Answer> {
      const answer = call(...given).catch(() => call(...given))
      const own = (prepared = { given: JSON.stringify(given), answer })
      answer.catch(() => prepared === own && (prepared = undefined))
      return answer
    },
    ask(...given: Given): Promise<Answer> {
      const known = prepared
      prepared = undefined
      return known?.given === JSON.stringify(given) ? known.answer : call(...given)
    },
  }
}
