/** Loads the app again, with the same pages. What stands in memory alone is gone. */
export const startAnew = () => location.reload()
