/** Loads the part of a side script that nobody waits for, so that the app starts without it. */
export const loadLater = (name: string) =>
  document.head.append(
    Object.assign(document.createElement('script'), { src: `/static/js/${name}.js` }),
  )
