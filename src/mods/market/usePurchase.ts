import { computed, ref, shallowRef, watch, type Ref } from 'vue'
import { untilIdle } from '@/platform/idle'
import type { MarketModCard } from '../client/marketCard'

interface PurchaseSheets {
  acquire: (mod: MarketModCard) => unknown
  renew: (modId: string) => unknown
  isClaiming: boolean
}

/** Calls the purchase sheets, which come with the first use of them. */
export function usePurchase(sheets: Ref<PurchaseSheets | null>) {
  const isWanted = ref(false)
  const waiting = shallowRef<(sheets: PurchaseSheets) => unknown>()

  function ask(question: (sheets: PurchaseSheets) => unknown) {
    isWanted.value = true
    waiting.value = question
  }
  watch([sheets, waiting], ([here, question]) => {
    if (!here || !question) return
    waiting.value = undefined
    question(here)
  })

  /** They couldn't be had: the next tap tries again. */
  function giveUp() {
    waiting.value = undefined
    isWanted.value = false
  }

  return {
    isWanted,
    giveUp,
    /** What was tapped is on its way, and shows nothing of its own yet. */
    isBusy: computed(() => !!waiting.value || !!sheets.value?.isClaiming),
    /** They settle what a reload cut off, so that they come without being asked for. */
    prepare: () => untilIdle().then(() => (isWanted.value = true)),
    acquire: (mod: MarketModCard) => ask((here) => here.acquire(mod)),
    renew: (modId: string) => ask((here) => here.renew(modId)),
  }
}
