/** The sign that is drawn large: one of the first four, since a text may begin with a quote. */
export const dropCapital = (text: string): string =>
  [...text].slice(0, 4).find((sign) => /[\u4e00-\u9fff\p{Script=Latin}\p{Nd}]/u.test(sign)) ?? ''
