/*
 * Takes orders for role pictures, tells how they stand and suggests prompts for them. An order is
 * checked here and passed to `orderDrawing`, and the task id that it returns is what the detail
 * endpoint is asked with. Whether a painter is configured decides two things: if a reference
 * picture is used, and if a model is asked for the prompt.
 */
import { randomUUID } from 'node:crypto'
import type {} from '@/studio/drawing/client'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { languages, type Text } from '../../frame/language'
import { number, optional, text } from '../../frame/fields'
import { badFields } from '../../frame/texts'
import { inTurn } from '../../model/inTurn'
import type { Store } from '../../store/store'
import { picturesIn } from '../../uploads/keepPictures'
import { noFile } from '../../uploads/texts'
import { uploads } from '../../uploads/upload'
import { rolePictures } from '../drawing/drawingTask'
import { picturesFor, stateOfPicture } from '../drawing/collection'
import { drawingFailed } from '../drawing/texts'
import { whatIsSeen } from './moment'
import { orderDrawing } from './orders'
import { configuredPainter } from './painter'

const longestPrompt = 1000

/**
 * Both paths share one handler, so a reference picture is taken on either of them.
 */
const order = (path: '/ai/flux/task/create' | '/ai/flux/img2img') =>
  endpoint(
    'POST',
    path,
    {
      account: 'required',
      fields: {
        prompt: text,
        width: optional(number),
        height: optional(number),
        seed: optional(number),
        imageUrl: optional(text),
        denoise: optional(number),
      },
    },
    ({ fields, account: { accountId }, store }) => {
      const { prompt, width = 512, height = 910, seed, imageUrl, denoise = 1 } = fields
      const isDrawable = [width, height].every((side) => side >= 1 && side <= 2048)
      if (!prompt.trim() || prompt.length > longestPrompt || !isDrawable) fail(400, badFields)
      const taskId = randomUUID()
      // Without a painter the address is ignored and not even checked, so the order still goes
      // through. With one, a file of somebody else ends the order before anything is stored.
      const reference =
        imageUrl && configuredPainter()
          ? { fileId: ownFile(store, accountId, imageUrl), denoise }
          : undefined
      // A seed of 0 counts as none.
      const wish = { prompt, width, height, seed: seed || undefined, reference }
      orderDrawing(store, rolePictures, { taskId, accountId, ...wish, createdAt: Date.now() })
      return Response.json({ taskId })
    },
  )

/** The file behind an address. Nobody sees a picture of others by having one drawn after it. */
function ownFile(store: Store, accountId: string, imageUrl: string): string {
  const [fileId = ''] = picturesIn({ imageUrl })
  // A file of others and one that doesn’t exist give the same 404.
  return store.ownerOf(uploads, fileId) === accountId ? fileId : fail(404, noFile)
}

const detail = endpoint(
  'GET',
  '/ai/flux/task/detail',
  { account: 'required', fields: { taskId: text } },
  ({ fields: { taskId }, account, store, language, origin }) => {
    const task = store.get(rolePictures, taskId)
    // The optional chaining lets a missing task fail this comparison too.
    if (task?.accountId !== account.accountId) return fail(404, badFields)
    const taskParam = JSON.stringify({ originPrompt: task.prompt })
    // An `ordered` task is `RUNNING`, a `drawn` one `SUCCESS`, and a `failed` one `ERROR`. One
    // without a state is done at once, unless its prompt asks for a failure. On success the paths
    // are joined by commas: three from the collection, one from a painter.
    const state = stateOfPicture(task)
    return {
      taskId,
      taskState: state,
      resultImgPath:
        state === 'SUCCESS'
          ? picturesFor(task)
              .map((path) => origin + path)
              .join()
          : '',
      taskErrMsg: state === 'ERROR' ? drawingFailed[language] : '',
      taskParam,
      dispatchType: 'FLUX',
    }
  },
)

/**
 * Added to a suggestion that no model has written.
 */
const manner: Text = {
  en: 'Half-length portrait, looking at the viewer. Soft evening light, a calm background with depth, fine details in face and clothes.',
  'zh-Hans': '半身像，看向镜头。柔和的暮光，有层次的安静背景，面部与衣着细节精致。',
  'zh-Hant': '半身像，看向鏡頭。柔和的暮光，有層次的安靜背景，臉部與衣著細節精緻。',
  ja: '上半身の肖像、こちらを見ている。柔らかな夕方の光、奥行きのある静かな背景、顔と服の細部まで丁寧に。',
  ko: '상반신 초상, 정면을 바라봄. 부드러운 저녁 빛, 깊이 있는 차분한 배경, 얼굴과 옷의 섬세한 묘사.',
}

const suggest = endpoint(
  'POST',
  '/ai/character/generateSDPrompt',
  {
    account: 'required',
    fields: { roleName: text, roleDetailDesc: text, language: optional(text) },
  },
  async ({ fields: { roleName, roleDetailDesc, ...wish }, language, ...call }) => {
    // A language that isn’t in the list is no error: the one of the request is used instead.
    const spoken = languages.find((one) => one === wish.language) ?? language
    // Blank parts are left out first, so a name alone gives `Ann` and not `Ann. `.
    const about = [roleName, roleDetailDesc].filter((part) => part.trim()).join('. ')
    // Without a picture server, pictures come from a collection whatever the prompt says, so no
    // model is asked for a better one.
    const seen =
      about &&
      configuredPainter() &&
      (await inTurn(call, (signal) => whatIsSeen(about, spoken, signal)))
    // Falls back when there is nothing to describe, no painter, or an empty answer. At most 700
    // characters of the description are used, which with the manner stays below `longestPrompt`.
    return { prompt: seen || `${about.slice(0, 700)}\n${manner[spoken]}`.trim() }
  },
)

export const rolePictureEndpoints = [
  order('/ai/flux/task/create'),
  order('/ai/flux/img2img'),
  detail,
  suggest,
]
