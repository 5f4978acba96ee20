import { readFileSync } from 'node:fs'
import type { HttpBindings } from '@hono/node-server'
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'
import { serveStatic } from '@hono/node-server/serve-static'
import type { Hono } from 'hono'
import type { ViteDevServer } from 'vite'
import { readSettings } from '../build/settings'

export type PageServer = (app: Hono) => void

const settings = readSettings()

/** The app as `scripts/build.mjs` left it. */
export function builtPages(folder: string): PageServer {
  const html = readFileSync(`${folder}/index.html`, 'utf8')
  const forever = 'public, max-age=31536000, immutable'
  return (app) => {
    app.use(
      '/assets/*',
      serveStatic({
        root: folder,
        onFound: (_, context) => context.header('Cache-Control', forever),
      }),
    )
    app.use('/*', serveStatic({ root: folder, index: 'none' }))
    app.get('*', (context) => context.html(fillPage(html, new URL(context.req.url))))
  }
}

/** The app from its sources, with hot reload. */
export function sourcePages(vite: ViteDevServer): PageServer {
  return (app) =>
    app.get('*', async (context) => {
      const { incoming, outgoing } = context.env as HttpBindings
      const passedOn = await new Promise<boolean>((settle) => {
        outgoing.once('close', () => settle(false))
        vite.middlewares(incoming, outgoing, () => settle(true))
      })
      if (!passedOn) return RESPONSE_ALREADY_SENT
      const html = await vite.transformIndexHtml(
        context.req.path,
        readFileSync('index.html', 'utf8'),
      )
      return context.html(fillPage(html, new URL(context.req.url)))
    })
}

/**
 * Adds the settings that only the running service knows. The chat socket gets the host the page
 * was asked from, so that a phone in the same network can chat too.
 */
function fillPage(html: string, { host, protocol }: URL): string {
  const known: Record<string, string> = {}
  if (settings.APP_WS_BASE === 'ws://auto')
    known.APP_WS_BASE = `${protocol === 'https:' ? 'wss' : 'ws'}://${host}/api`
  const text = JSON.stringify(known).replaceAll('<', '\\u003c')
  return html.replace('<!--settings-->', () => `<script>window.velmoraSettings=${text}</script>`)
}
