/** Does the work at the first call and answers the same from then on. What failed is tried again. */
export function once<Result>(work: () => Promise<Result>): () => Promise<Result> {
  let done: Promise<Result> | undefined
  return () =>
    (done ??= work().catch((error) => {
      done = undefined
      throw error
    }))
}
