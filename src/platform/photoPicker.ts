/*
 * Asks a native plug-in for pictures and falls back to chooseImage when the call itself fails.
 * Whatever the plug-in does answer is final: readAnswer turns it into the shape that chooseImage
 * returns, or throws.
 */
import { chooseImage, type ChooseImageOptions, type PickedImages } from './pick'
import { requireNativePlugin } from './plugins'

interface PluginAnswer {
  status: string
  tempFilePaths?: unknown
  message?: string
}

interface PhotoPickerPlugin {
  pickImages?(
    options: { count: number; mediaType: 'image' },
    done: (answer?: PluginAnswer) => void,
  ): void
}

/**
 * Lets the user choose pictures: in the phone's own picker, else in the system's dialog. Closing
 * either without a choice rejects with an `errMsg` that contains "cancel".
 */
export async function pickImages(options: Partial<ChooseImageOptions> = {}): Promise<PickedImages> {
  const { sourceType = ['album', 'camera'] } = options
  // Zero and negative counts become 1, as does a missing one.
  const count = Math.max(1, options.count ?? 1)
  let answer: PluginAnswer | undefined
  try {
    answer = await askPlugin(count)
  } catch (error) {
    console.warn('VX-PhotoPicker call failed, fallback:', error)
    return chooseImage({ count, sourceType })
  }
  // Outside the try on purpose: a cancelled or denied choice must reach the caller and not open a
  // second dialog.
  return readAnswer(answer)
}

function askPlugin(count: number) {
  const plugin = requireNativePlugin<PhotoPickerPlugin>('VX-PhotoPicker')
  return new Promise<PluginAnswer | undefined>((resolve) => {
    // Thrown inside the promise's executor, this becomes a rejection, which pickImages catches to
    // fall back.
    if (!plugin?.pickImages) throw new Error('not available, the system chooser is used')
    plugin.pickImages({ count, mediaType: 'image' }, resolve)
  })
}

function readAnswer(answer: PluginAnswer | undefined): PickedImages {
  if (!answer) throw new Error('VX-PhotoPicker: empty response')
  // A plain object, in the form that isCancelled recognises by its errMsg.
  if (answer.status === 'cancel') throw { errMsg: 'chooseImage:cancel' }
  if (answer.status !== 'success') throw new Error(answer.message || 'VX-PhotoPicker error')
  // Success without a list of paths gives an empty choice, not an error.
  const paths: string[] = Array.isArray(answer.tempFilePaths) ? answer.tempFilePaths : []
  return { tempFilePaths: paths, tempFiles: paths.map((path) => ({ path })) }
}
