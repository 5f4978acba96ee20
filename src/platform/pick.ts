export interface PickedImages {
  tempFilePaths: string[]
  tempFiles: { path: string; size?: number; type?: string }[]
}

export interface ChooseImageOptions {
  count: number
  sourceType: ('album' | 'camera')[]
}

/** What a chooser rejects with when the user closes it without a choice. Show nothing then. */
export function isCancelled(failure: unknown): boolean {
  return String((failure as { errMsg?: unknown } | undefined)?.errMsg).includes('cancel')
}

/**
 * Lets the user choose pictures in the system's own dialog. That one knows either a single picture
 * or any number, so more than `count` may come.
 */
export async function chooseImage(options: ChooseImageOptions): Promise<PickedImages> {
  const { count, sourceType } = options
  const files = await openDialog('chooseImage', (input) => {
    input.accept = 'image/*'
    input.multiple = count > 1
    if (!sourceType.includes('album')) input.capture = 'environment'
  })
  const tempFiles = files.map((file) => ({
    path: fileAddress(file),
    size: file.size,
    type: file.type,
  }))
  return { tempFilePaths: tempFiles.map((file) => file.path), tempFiles }
}

/** Lets the user choose one file with one of the extensions, written without a dot. */
export async function chooseFile(extensions: string[]): Promise<File> {
  const [file] = await openDialog('chooseFile', (input) => {
    input.accept = extensions.map((extension) => `.${extension}`).join(',')
  })
  return file!
}

/** An address under which the page can show and upload a file. It ends with the file's name. */
export function fileAddress(file: File): string {
  return `${URL.createObjectURL(file)}#${encodeURIComponent(file.name)}`
}

async function openDialog(operation: string, prepare: (input: HTMLInputElement) => void) {
  const input = document.createElement('input')
  input.type = 'file'
  input.hidden = true
  prepare(input)
  // In the page, because some browsers forget a detached one while its dialog is open.
  document.body.append(input)
  try {
    return await new Promise<File[]>((resolve, reject) => {
      input.onchange = () => resolve([...(input.files ?? [])])
      input.oncancel = () => reject({ errMsg: `${operation}:cancel` })
      input.click()
    })
  } finally {
    input.remove()
  }
}
