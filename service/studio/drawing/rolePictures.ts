/*
 * Takes orders for role pictures, tells how they stand and hands out the pictures. An order only
 * stores a task: its state is worked out from the clock and the prompt at each request, and the
 * SVG is drawn when `drawnPicture` is called. A variation is the task id, with `~2` or `~3` after
 * it for the further versions. `versionsOf` adds that ending and `taskIdOf` takes it off, so the
 * two must agree.
 */
import { randomUUID } from 'node:crypto'
import type {} from '@/studio/drawing/client'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { languages, type Text } from '../../frame/language'
import { number, optional, text } from '../../frame/fields'
import { badFields } from '../../frame/texts'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'
import { drawIllustration } from './draw'
import type { DrawingTask } from './drawingTask'
import { drawingFailed } from './texts'

/** Pictures that authors have drawn for a role. */
export const rolePictures = defineKind<DrawingTask>({
  name: 'rolePicture',
  id: ({ taskId }) => taskId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})
/**
 * In milliseconds, counted from `createdAt`.
 */
const drawingTime = 6000
const longestPrompt = 1000

const order = (path: '/ai/flux/task/create' | '/ai/flux/img2img') =>
  endpoint(
    'POST',
    path,
    {
      account: 'required',
      fields: { prompt: text, width: optional(number), height: optional(number) },
    },
    ({ fields: { prompt, width = 512, height = 910 }, account: { accountId }, store }) => {
      // Both sides must be from 1 to 2048. `NaN` fails both comparisons, so it is refused too.
      const isDrawable = [width, height].every((side) => side >= 1 && side <= 2048)
      if (!prompt.trim() || prompt.length > longestPrompt || !isDrawable) fail(400, badFields)
      const taskId = randomUUID()
      store.put(rolePictures, { taskId, accountId, prompt, width, height, createdAt: Date.now() })
      return Response.json({ taskId })
    },
  )

const detail = endpoint(
  'GET',
  '/ai/flux/task/detail',
  { account: 'required', fields: { taskId: text } },
  ({ fields: { taskId }, account, store, language, origin }) => {
    const task = store.get(rolePictures, taskId)
    // A task that doesn’t exist and one of another account get the same answer, so nobody learns
    // which ids are taken.
    if (task?.accountId !== account.accountId) return fail(404, badFields)
    const taskParam = JSON.stringify({ originPrompt: task.prompt })
    const state = stateOf(task)
    return {
      taskId,
      taskState: state,
      resultImgPath:
        state === 'SUCCESS'
          ? versionsOf(taskId)
              .map((path) => origin + path)
              .join()
          : '',
      taskErrMsg: state === 'ERROR' ? drawingFailed[language] : '',
      taskParam,
      dispatchType: 'FLUX',
    }
  },
)

export const addressOfPicture = (taskId: string) => `/pictures/drawn/${taskId}.svg`

/** Each wish is drawn in a few ways. */
const versionsOf = (taskId: string) =>
  ['', '~2', '~3'].map((version) => addressOfPicture(taskId + version))

/**
 * A task made at 1000 is `RUNNING` up to 6999 and has its end from 7000 on. Nothing is written
 * when that happens, so no timer is lost on a restart.
 */
export const stateOf = ({ createdAt, prompt }: DrawingTask) =>
  Date.now() - createdAt < drawingTime ? 'RUNNING' : endOf(prompt)

/** People and tests see a failure by asking for it. */
const endOf = (prompt: string) => (prompt.includes('[fail]') ? 'ERROR' : 'SUCCESS')

/**
 * `abc~2` becomes `abc`, and an id without an ending stays as it is. A UUID has no `~`, so the cut
 * can’t fall inside it.
 */
const taskIdOf = (variation: string) => variation.replace(/~.*/, '')

/** The account that had the picture drawn. */
export const drawnBy = (store: Store, variation: string) =>
  store.ownerOf(rolePictures, taskIdOf(variation))

/** The picture, like one that was sent. */
export function drawnPicture(store: Store, variation: string) {
  const task = store.get(rolePictures, taskIdOf(variation))
  if (!task) return undefined
  // The variation includes the task id, so two orders of the same prompt don’t feed the same text
  // to the random choices.
  const content = Buffer.from(drawIllustration({ ...task, variation })).toString('base64')
  return { accountId: task.accountId, format: 'image/svg+xml', content } as const
}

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
  ({ fields: { roleName, roleDetailDesc, ...wish }, language }) => {
    const spoken = languages.find((one) => one === wish.language) ?? language
    const about = [roleName, roleDetailDesc].filter((part) => part.trim()).join('. ')
    // The cut at 700 leaves room for the manner, so that the whole stays under `longestPrompt`
    // when it is sent back as an order. When both texts are blank, `trim` takes off the leading
    // line break.
    return { prompt: `${about.slice(0, 700)}\n${manner[spoken]}`.trim() }
  },
)

export const rolePictureEndpoints = [
  order('/ai/flux/task/create'),
  order('/ai/flux/img2img'),
  detail,
  suggest,
]
