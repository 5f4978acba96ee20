/** Asks the page around the reply to put a text into its composer. The user sends it, or not. */
export const fillComposer = (element: Element, text: string): boolean =>
  !element.dispatchEvent(
    new CustomEvent('hc-fill', { detail: text, bubbles: true, composed: true, cancelable: true }),
  )

const noticeTime = 1500

/** Shows a notice in place of a button's content for a moment, also when it was tapped again. */
export function noticeOn(button: HTMLElement, notice: string, content: () => (Node | string)[]) {
  button.replaceChildren(notice)
  setTimeout(() => button.replaceChildren(...content()), noticeTime)
}
