import { defineAsyncComponent, defineComponent, onMounted, type Component } from 'vue'
import { t } from '@/i18n'
import { toast } from './toast'

/**
 * A piece of a page that loads when it first opens. When it can't be had, the user is told and it
 * emits `close`, so that the next tap tries again. `waiting` shows while a slow line takes its time.
 *
 *     const Sheet = onDemand(() => import('./Sheet.vue'))
 *     <Sheet v-if="isOpen" @close="isOpen = false" />
 */
export const onDemand = <Piece extends Component>(
  load: () => Promise<{ default: Piece }>,
  waiting?: Component,
) => defineAsyncComponent({ loader: load, loadingComponent: waiting, errorComponent: NotLoaded })

const NotLoaded = defineComponent({
  emits: ['close'],
  setup(_, { emit }) {
    onMounted(() => {
      toast(t('common.networkError'))
      emit('close')
    })
    return () => undefined
  },
})
