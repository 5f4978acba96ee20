/*
 * Runs the composable in an effect scope against a stubbed fetch, and counts the requests to
 * publish a voice after each answer to the dialog.
 */
import { effectScope } from 'vue'
import { expect, test, vi } from 'vitest'
import { answerDialog, shownDialog, type DialogAnswer } from '@/ui/dialogs/dialog'
import { useOwnVoices } from './useOwnVoices'

test.each<[DialogAnswer, number]>([
  ['cancelled', 0],
  ['confirmed', 1],
])(
  'that everybody will hear a voice is asked first: %s, it is shared %d times',
  async (answer, shared) => {
    const paths: string[] = []
    // Loading the list is recorded here too, hence the filter by path below.
    vi.stubGlobal('fetch', async (url: string) => {
      paths.push(url)
      return Response.json({ customVoices: [] })
    })
    const { publish } = effectScope().run(useOwnVoices)!
    const published = publish({ voiceId: 'anns', voiceName: 'Ann' })
    // `publish` is still pending here: it goes on only once its dialog is answered.
    await vi.waitFor(() => expect(shownDialog()).toBeDefined())
    answerDialog(answer)
    await published
    expect(paths.filter((path) => path.includes('request-publish'))).toHaveLength(shared)
  },
)
