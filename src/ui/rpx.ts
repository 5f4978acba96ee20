/** Design units as a length for inline styles: 750 of them span the phone column. */
export function rpx(units: number): string {
  return `calc(${units} * var(--rpx))`
}

/** Converts every `24rpx` in a style that arrives at run time. */
export function convertRpx(style: string): string {
  return style.replace(/(-?\d*\.?\d+)rpx\b/g, 'calc($1 * var(--rpx))')
}
