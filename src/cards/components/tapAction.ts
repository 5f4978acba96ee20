/*
 * Decides what a tap on a primitive does and carries it out through the callbacks that the page
 * offers. readTap works out the action and its payload from the attributes, and the handler from
 * useTapAction asks it anew at each tap. useTapAction injects the callbacks, so it has to be
 * called during setup.
 */
import { useChatRoomCallbacks } from '../callbacks'
import { inReadersScript, t } from '@/i18n'
import { copyText } from '@/platform/clipboard'
import { toast } from '@/ui/dialogs/toast'
import { firstOf } from '../style/primitiveAttrs'
import { folded, trimmed } from '../style/value'
import type { Primitive } from './primitive'

const actions = ['send', 'fill', 'copy'] as const

export interface Tap {
  action?: (typeof actions)[number]
  payload: string
  /** Shown after copying. */
  feedback: string
  /**
   * False when an action is declared but its payload is empty.
   */
  isInteractive: boolean
}

/** What a tap does. A button that only says what to send needs no declared action. */
export function readTap({ kind, attrs }: Primitive): Tap {
  const named = folded(firstOf(attrs, 'tap-action', 'tapAction'))
  const declared = actions.find((action) => action === named)
  const send = kind === 'button' ? trimmed(attrs.send) : ''
  // A declared action wins over send and then takes its payload from the tap value alone.
  const action = declared ?? (send ? 'send' : undefined)
  const payload = declared ? trimmed(firstOf(attrs, 'tap-value', 'tapValue')) : send
  return {
    action,
    payload,
    feedback: trimmed(firstOf(attrs, 'tap-feedback', 'tapFeedback')),
    isInteractive: !!action && !!payload,
  }
}

export function useTapAction() {
  const { sendUserMessage, fillUserMessage, copyTextToClipboard } = useChatRoomCallbacks()

  async function copy(payload: string, feedback: string) {
    // The page's own way of copying comes first. Without it the text goes to the clipboard here,
    // and a toast tells how that went.
    if (copyTextToClipboard) return copyTextToClipboard(payload, feedback || undefined)
    const copied = await copyText(payload)
    toast(copied ? feedback : t('themeV3.common.copyFailed'))
  }

  return (primitive: Primitive) => {
    const { action, payload, feedback, isInteractive } = readTap(primitive)
    const words = inReadersScript(payload)
    if (isInteractive && action === 'copy') return copy(words, feedback)
    // Both send and fill prefer to fill the composer; sendUserMessage steps in where the page
    // offers no filling.
    if (isInteractive) return (fillUserMessage ?? sendUserMessage)?.(words)
    // A declared action without a value still leaves a button its words.
    const send = trimmed(primitive.attrs.send)
    // For example, a button with tap-action "copy", no tap-value and a send text ends up here.
    if (primitive.kind === 'button' && send) sendUserMessage?.(inReadersScript(send))
  }
}
