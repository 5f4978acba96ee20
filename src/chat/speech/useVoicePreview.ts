import { computed, onScopeDispose, shallowRef } from 'vue'
import { playSound } from '@/platform/audio'
import { onHide } from '@/platform/pages'
import { fetchVoices } from '@/platform/speech/deviceVoices'

/** `key` tells apart the play buttons of a page that has several. */
type Preview = { state: 'idle' } | { state: 'loading' | 'playing'; key?: string }

/**
 * Voice samples of a page: one at a time. A sample that is still being made when the user stops it,
 * asks for another or leaves the page is never heard.
 */
export function useVoicePreview() {
  const preview = shallowRef<Preview>({ state: 'idle' })
  let stopSound = () => {}

  function stop() {
    preview.value = { state: 'idle' }
    stopSound()
    stopSound = () => {}
  }
  void fetchVoices()
  onHide(stop)
  onScopeDispose(stop)

  /** Plays what `find` answers, the address of a sound; without one the preview just ends. */
  async function play(find: () => Promise<string | undefined> | string, key?: string) {
    stop()
    const asked: Preview = { state: 'loading', key }
    preview.value = asked
    const url = await Promise.resolve()
      .then(find)
      .catch((error: unknown) => void console.warn('characterTts error:', error))
    if (preview.value !== asked) return
    if (!url) return stop()
    let current: Preview = asked
    const isCurrent = () => preview.value === current
    stopSound = playSound(url, {
      playing() {
        if (isCurrent()) preview.value = current = { state: 'playing', key }
      },
      ended: () => isCurrent() && stop(),
      failed(error) {
        console.warn('The sample could not be played:', error)
        if (isCurrent()) stop()
      },
    })
  }

  /** What a play button does: it starts its sample, or ends it. */
  const toggle = (find: () => Promise<string | undefined> | string, key?: string) =>
    stateOf(key) === 'idle' ? play(find, key) : stop()

  const stateOf = (key?: string) =>
    preview.value.state !== 'idle' && preview.value.key === key ? preview.value.state : 'idle'

  return { state: computed(() => preview.value.state), stateOf, play, toggle, stop }
}
