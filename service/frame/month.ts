/** A month as the service's clock tells it: "202601". */
export const monthOf = (date: Date) =>
  `${date.getFullYear()}${String(date.getMonth() + 1).padStart(2, '0')}`
