const doubleTap = 300

/**
 * For a moment nothing can be touched, not even with a layer that fades out over it: the second tap
 * of a double tap belongs to what the first one has closed. A pane takes it. To make the page
 * itself untouchable would cost a long one a new look at each of its elements.
 */
export function keepTaps() {
  const pane = document.createElement('div')
  pane.style.cssText = 'position:fixed;inset:0;z-index:99999'
  const top = [...document.querySelectorAll(':modal')].at(-1) ?? document.body
  top.append(pane)
  setTimeout(() => pane.remove(), doubleTap)
}
