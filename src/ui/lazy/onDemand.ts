import { defineAsyncComponent, defineComponent, onMounted, type Component } from 'vue'
import { t } from '@/i18n'
import { startAnewFor } from '@/platform/startAnewFor'
import { toast } from '../dialogs/toast'

/**
 * A piece of a page that loads when a tap first opens it. When it can't be had, the user is told and
 * it emits `close`, so that the next tap tries again. `waiting` shows while a slow line takes its time.
 *
 *     const Sheet = onDemand(() => import('./Sheet.vue'))
 *     <Sheet v-if="isOpen" @close="isOpen = false" />
 */
export const onDemand = <Piece extends Component>(
  load: () => Promise<{ default: Piece }>,
  waiting?: Component,
) =>
  defineAsyncComponent({
    loader: load,
    loadingComponent: waiting,
    errorComponent: gone(tellNotLoaded),
  })

/** The same for what opens by itself: nobody misses it. */
export const unasked = <Piece extends Component>(load: () => Promise<{ default: Piece }>) =>
  defineAsyncComponent({ loader: load, errorComponent: gone() })

/** A tap asked for code that could not be had. */
export async function tellNotLoaded(failure: unknown) {
  await startAnewFor(failure, { isTapped: true })
  toast(t('common.networkError'))
}

/** Stands in the place of what could not be had, until it is closed. */
const gone = (tell?: (failure: unknown) => Promise<void>) =>
  defineComponent({
    props: { error: { type: Error, required: true } },
    emits: ['close'],
    setup({ error }, { emit }) {
      onMounted(async () => {
        await tell?.(error)
        emit('close')
      })
      return () => undefined
    },
  })
