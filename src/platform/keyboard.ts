import { ref, type Ref } from 'vue'

let height: Ref<number> | undefined

/** How much of the page the on-screen keyboard covers at its bottom, in px. */
export function useKeyboardHeight(): Readonly<Ref<number>> {
  return (height ??= watchKeyboard())
}

function watchKeyboard() {
  const covered = ref(0)
  const view = window.visualViewport
  if (!view) return covered
  const measure = () => {
    // Some phones move the page up, by all of the keyboard or a part of it. `innerHeight` isn't
    // asked, since on others it shrinks too.
    const whole = document.documentElement.clientHeight
    covered.value = Math.max(0, Math.round(whole - view.height * view.scale - view.offsetTop))
  }
  view.addEventListener('resize', measure)
  view.addEventListener('scroll', measure)
  measure()
  return covered
}
