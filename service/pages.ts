import { randomBytes } from 'node:crypto'
import { readFileSync } from 'node:fs'
import type { HttpBindings } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'
import type { Context, Hono } from 'hono'
import type { ViteDevServer } from 'vite'
import { sharedHosts } from '@/api/sharedPicture'
import { readSettings } from '../build/settings'
import { originOf } from './frame/origin'
import { describeLink } from './sharing/metaTags'
import type { Store } from './store/store'

export type PageServer = (app: Hono, store: Store) => void

const settings = readSettings()

/** Where a file is missing, a page in its place would only hide it. */
const ownFiles = /^\/(static\/|service-worker\.js$)/

/** The app as `scripts/build.mjs` left it. */
export function builtPages(folder: string): PageServer {
  // Read each time, since a build made meanwhile has other files.
  const page = () => readFileSync(`${folder}/index.html`, 'utf8')
  const files = (cacheControl: string) =>
    serveStatic({
      root: folder,
      index: 'none',
      precompressed: true,
      onFound: (_, context) => context.header('Cache-Control', cacheControl),
    })
  return (app, store) => {
    app.get('/assets/*', files('public, max-age=31536000, immutable'), (context) =>
      context.notFound(),
    )
    // As a plain file it would lack its settings.
    app.get('/index.html', (context) => context.redirect('/'))
    app.get('*', files('no-cache'), (context) => sendPage(context, store, page()))
  }
}

/** The app from its sources, with hot reload. */
export function sourcePages(vite: ViteDevServer): PageServer {
  return (app, store) =>
    app.get('*', async (context) => {
      const { incoming, outgoing } = context.env as HttpBindings
      const passedOn = await new Promise<boolean>((settle) => {
        outgoing.once('close', () => settle(false))
        vite.middlewares(incoming, outgoing, () => settle(true))
      })
      if (!passedOn) return RESPONSE_ALREADY_SENT
      const source = readFileSync('index.html', 'utf8')
      return sendPage(context, store, await vite.transformIndexHtml(context.req.path, source))
    })
}

/**
 * Adds the settings that only the running service knows: the address the page was asked from. So a
 * phone in the same network can chat too, and a link that is shared opens here.
 */
function sendPage(context: Context, store: Store, html: string) {
  if (ownFiles.test(context.req.path)) return context.notFound()
  const origin = originOf(context.req.raw)
  const known: Record<string, string> = { APP_SITE_ORIGIN: origin }
  if (settings.APP_WS_BASE === 'ws://auto')
    known.APP_WS_BASE = `${origin.replace('http', 'ws')}/api`
  const text = JSON.stringify(known).replaceAll('<', '\\u003c')
  const script = `<script>window.velmoraSettings=${text}</script>`
  const nonce = randomBytes(16).toString('base64')
  context.header('Cache-Control', 'no-cache')
  context.header('Content-Security-Policy', policyFor(nonce, origin))
  return context.html(
    describeLink(html, store, context.req.raw)
      .replace('<!--settings-->', () => script)
      .replaceAll('<script', () => `<script nonce="${nonce}"`),
  )
}

/**
 * What strangers write is purified before it is drawn. Should a script slip through, it doesn't run.
 * A picture of theirs that another host has to be asked for would tell it what its reader has said.
 */
function policyFor(nonce: string, origin: string) {
  // One that is misspelt would part or end the policy.
  const hosts = [origin, ...sharedHosts()].filter((host) => /^[\w*.:/-]+$/.test(host))
  const shown = ['img-src', 'media-src', 'font-src'].map(
    (kind) => `${kind} 'self' data: blob: ${hosts.join(' ')}`,
  )
  return [
    `script-src 'self' 'nonce-${nonce}'`,
    "object-src 'none'",
    "base-uri 'none'",
    "frame-ancestors 'self'",
    ...shown,
  ].join('; ')
}
