/*
 * Takes pictures in at two addresses and sends stored files out at two others. Each pair shares
 * one builder, so both addresses of a pair behave alike. What keepUpload answers is put behind the
 * call's origin to make the url.
 */
import type {} from '@/api/upload'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { file, text } from '../frame/fields'
import { sendFile } from '../frame/sendFile'
import { noFile } from './texts'
import { readUpload } from './readUpload'
import { keepUpload } from './upload'

const putFile = (path: '/ai/character/cos/putFile' | '/cos/putFile') =>
  endpoint(
    'POST',
    path,
    { account: 'evenBanned', fields: { image: file } },
    async ({ fields: { image }, ...call }) => ({
      url: call.origin + (await keepUpload(call, image, 'image')),
    }),
  )

/** Whatever an address calls a file, it is sent as what it was stored as. */
const read = (path: '/uploads/:file' | '/pictures/drawn/:file') =>
  endpoint('GET', path, { open: true, fields: { file: text } }, ({ fields, store, request }) => {
    // An id may come with .svg behind it: 'abc.svg' is looked up as 'abc'.
    const { format, bytes } =
      readUpload(store, fields.file.replace(/\.svg$/, '')) ?? fail(404, noFile)
    // Browsers may keep this for 365 days without asking again, so the bytes behind an id must
    // never change.
    return sendFile(request, bytes, {
      'content-type': format,
      'cache-control': 'public, max-age=31536000, immutable',
      'x-content-type-options': 'nosniff',
    })
  })

export const uploadEndpoints = [
  putFile('/ai/character/cos/putFile'),
  putFile('/cos/putFile'),
  read('/uploads/:file'),
  read('/pictures/drawn/:file'),
]
