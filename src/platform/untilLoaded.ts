import { watchLine } from './line'

/**
 * Loads what no tap has asked for and the page can do without for a while, such as a look. It tries
 * again whenever the line is back.
 */
export async function untilLoaded<Module>(load: () => Promise<Module>): Promise<Module> {
  for (;;)
    try {
      return await load()
    } catch (failure) {
      console.warn('Loaded later:', failure)
      await lineBack()
    }
}

const lineBack = () =>
  new Promise<void>((back) => {
    const stop = watchLine(() => {
      stop()
      back()
    })
  })
