import type { PluginCreator } from 'postcss'

const length = /(-?\d*\.?\d+)rpx\b/g

/** `24rpx` becomes a length of 24 design units; `--rpx` in `ui/tokens.css` says how long one is. */
export const rpx: PluginCreator<void> = () => ({
  postcssPlugin: 'rpx',
  Declaration(declaration) {
    if (!declaration.value.includes('rpx')) return
    declaration.value = declaration.value.replace(length, 'calc($1 * var(--rpx))')
  },
})
rpx.postcss = true
