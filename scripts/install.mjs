// Runs before anything is installed, so it may use nothing but Node itself.
import { execFileSync, spawnSync } from 'node:child_process'
import { existsSync, lstatSync, readFileSync, writeFileSync } from 'node:fs'
import { findChromium } from './chromium.mjs'

const [major, minor] = process.versions.node.split('.').map(Number)
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`Velmora needs Node 20.19 or newer. This is ${process.version}.`)
  process.exit(1)
}

const stamp = 'node_modules/.installed-lock'
const lock = readFileSync('package-lock.json', 'utf8')

// `npm ci` would empty the folder behind a link, which belongs to another working copy.
const isLinked = lstatSync('node_modules', { throwIfNoEntry: false })?.isSymbolicLink()

if (!isLinked && (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== lock)) {
  run('npm', ['ci', '--include=dev', '--no-audit', '--no-fund'])
  writeFileSync(stamp, lock)
}

if (process.argv.includes('--browser')) {
  if (!findChromium()) installChromium()
  installFonts()
}

function run(command, args) {
  execFileSync(command, args, { stdio: 'inherit', shell: process.platform === 'win32' })
}

function canUseApt() {
  return process.getuid?.() === 0 && spawnSync('apt-get', ['--version']).status === 0
}

function apt(...packages) {
  const options = { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } }
  spawnSync('apt-get', ['update'], options)
  return spawnSync('apt-get', ['install', '-y', ...packages], options).status === 0
}

function installChromium() {
  if (canUseApt() && apt('chromium') && findChromium()) return
  spawnSync(process.execPath, ['node_modules/playwright/cli.js', 'install', 'chromium'], {
    stdio: 'inherit',
  })
  if (findChromium()) return
  console.error('The tests need Chromium. Install it, or name it in CHROMIUM_PATH.')
  process.exit(1)
}

/** Without these fonts four of the five languages are boxes on every screenshot. */
function installFonts() {
  const known = spawnSync('fc-list', [':lang=ja'], { encoding: 'utf8' }).stdout
  const emoji = spawnSync('fc-list', [':lang=und-zsye'], { encoding: 'utf8' }).stdout
  if ((known && emoji) || !canUseApt()) return
  apt('fonts-noto-cjk', 'fonts-noto-color-emoji')
}
