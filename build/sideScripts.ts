/*
 * Bundles a few small scripts apart from the app and serves them at fixed addresses. In
 * development a request for one of them is answered with a fresh bundle; in a build each becomes
 * an asset of the client. Both ways go through `bundle`, which runs a separate Vite build in
 * memory.
 */
import { build, type Plugin } from 'vite'
import { browsers } from './browsers.ts'
import { readSettings } from './settings.js'

/** Plain scripts beside the app, by their address. The page loads the first two, and they the others. */
const scripts: Record<string, string> = {
  'static/js/seo.js': 'src/web/seo/main.ts',
  'static/js/service-worker-register.js': 'src/web/install/main.ts',
  'static/js/seo-head.js': 'src/web/seo/describe.ts',
  'static/js/install-card.js': 'src/web/install/installCard.ts',
}

/**
 * Depends on the order of `scripts`: an entry put before the first two would take a place in the
 * page.
 */
const tags = Object.keys(scripts)
  .slice(0, 2)
  .map((file) => `<script defer src="/${file}"></script>`)
  .join('\n    ')

export function sideScripts(): Plugin {
  return {
    name: 'side-scripts',
    // They run in this order, and before the app.
    transformIndexHtml: {
      order: 'post',
      // A function as replacement keeps any `$` in the tags from being read as a pattern.
      handler: (html) => html.replace('<!--side scripts-->', () => tags),
    },
    configureServer(server) {
      server.middlewares.use((request, response, next) => {
        // Drops the leading slash and the query, so `/static/js/seo.js?v=2` finds
        // `static/js/seo.js`.
        const entry = scripts[request.url?.slice(1).split('?')[0] ?? '']
        if (!entry) return next()
        // A failed bundle goes to `next` as an error, so the request doesn't hang.
        bundle(entry).then((code) => {
          response.setHeader('content-type', 'text/javascript')
          response.end(code)
        }, next)
      })
    },
    async generateBundle() {
      // Neither the service nor the tests have a page.
      if (this.environment.name !== 'client') return
      for (const [fileName, entry] of Object.entries(scripts))
        this.emitFile({ type: 'asset', fileName, source: await bundle(entry) })
    },
  }
}

async function bundle(entry: string): Promise<string> {
  const { APP_SITE_ORIGIN: siteOrigin = '', APP_PREVIEW_PICTURES = '' } = readSettings()
  // Splitting an empty setting gives one empty name, which the filter removes.
  const previewPictures = APP_PREVIEW_PICTURES.split(',').filter(Boolean)
  const result = await build({
    configFile: false,
    logLevel: 'warn',
    publicDir: false,
    resolve: { alias: { '@': `${process.cwd()}/src` } },
    define: {
      __WEB_SETTINGS__: JSON.stringify({
        siteOrigin: siteOrigin.replace(/\/+$/, ''),
        previewPictures,
      }),
    },
    build: {
      write: false,
      target: browsers,
      lib: { entry, formats: ['iife'], name: 'side', fileName: 'side' },
    },
  })
  // Vite may return one result or a list; a watcher would have no `output`.
  const [output] = [result].flat()
  if (!output || !('output' in output)) throw new Error(`${entry} gave no script`)
  return output.output[0].code
}
