import { computed, ref } from 'vue'
import { typedSince, useTyped } from '@/ui/drafts/useTyped'
import type { Answered } from './client'

export interface Picture {
  path: string
  /** Once the service has it, so that another try needs not send it again. */
  url?: string
}

/** What somebody is writing below a role. Its words are there again after a look elsewhere. */
export function useWriting(roleId: string) {
  const text = useTyped(`comment on ${roleId}`)
  const answered = useTyped(`answered on ${roleId}`)
  const pictures = ref<Picture[]>([])
  // Whoever has written nothing is not held to the comment that they meant to answer.
  if (!text.value) answered.value = ''

  const answering = computed({
    get: (): Answered | undefined => (answered.value ? JSON.parse(answered.value) : undefined),
    set: (target) => (answered.value = target ? JSON.stringify(target) : ''),
  })

  /** All there is now. What comes to it on the way to the service stays here for the next comment. */
  function send() {
    const sent = { text: text.value, answered: answered.value, pictures: [...pictures.value] }
    function arrived() {
      text.value = typedSince(sent.text, text.value)
      pictures.value = pictures.value.filter((picture) => !sent.pictures.includes(picture))
      if (answered.value === sent.answered) answered.value = ''
    }
    return {
      content: sent.text.trim(),
      pictures: sent.pictures,
      answered: answering.value,
      arrived,
    }
  }

  return { text, answering, pictures, send }
}
