/** A short tick under the finger, where the device can. */
export function vibrate() {
  navigator.vibrate?.(15)
}
