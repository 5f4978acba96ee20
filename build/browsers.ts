/** The oldest that the app is written for. `index.html` tells the readers of older ones so. */
export const browsers = ['safari16.4', 'chrome111', 'firefox125']
