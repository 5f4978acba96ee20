import { fileURLToPath } from 'node:url'
import vue from '@vitejs/plugin-vue'
import { defineConfig } from 'vite'
import { rpx } from './build/rpx.ts'
import { readSettings } from './build/settings.ts'
import { taiwanDictionary } from './build/taiwanDictionary.ts'
import { traditionalTexts } from './build/traditionalTexts.ts'

export default defineConfig(({ isSsrBuild }) => ({
  plugins: [vue(), traditionalTexts(), taiwanDictionary()],
  resolve: { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } },
  define: { __BUILD_SETTINGS__: JSON.stringify(readSettings()) },
  css: { postcss: { plugins: [rpx()] } },
  build: isSsrBuild
    ? { outDir: 'dist/service', target: 'node20' }
    : { outDir: 'dist/app', target: 'es2022', assetsInlineLimit: 2048 },
}))
