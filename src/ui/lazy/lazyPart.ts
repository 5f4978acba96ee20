import { defineAsyncComponent, h, shallowRef, type Component } from 'vue'
import { askAnew } from '@/platform/lazyCode'
import { startAnewFor } from '@/platform/startAnewFor'
import LostPart from './LostPart.vue'

/**
 * A part of a page that loads when it is first drawn. While it can't be had, its place says so; it
 * comes with a tap there, or when the network is back.
 *
 *     const Board = lazyPart(() => import('./Board.vue'))
 */
export function lazyPart<Part extends Component>(load: () => Promise<{ default: Part }>) {
  const tryAgain = shallowRef<(isTapped: boolean) => void>()
  let wasTapped = false

  // The same part can stand in many places, and all hear that the network is back.
  const onRetry = (isTapped: boolean) => tryAgain.value?.(isTapped)
  const place = () => tryAgain.value && h(LostPart, { onRetry })
  place.inheritAttrs = false

  return defineAsyncComponent({
    loader: load,
    delay: 0,
    loadingComponent: place,
    async onError(failure, retry) {
      console.warn('A part of the page did not load:', failure)
      // Without a tap, a new start would take the page away from somebody who reads or types.
      if (wasTapped) await startAnewFor(failure, { isTapped: true })
      tryAgain.value = (isTapped) => {
        tryAgain.value = undefined
        wasTapped = isTapped
        if (isTapped) askAnew()
        retry()
      }
    },
  })
}
