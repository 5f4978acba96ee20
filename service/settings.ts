import { existsSync } from 'node:fs'
import { homedir } from 'node:os'
import { resolve } from 'node:path'
import { CannotStart } from './store/cannotStart'

interface Rule {
  names: string[]
  isMet: (value: string) => boolean
  /** What whoever has set it otherwise should know. */
  help: string
  /** Without it, the service would be elsewhere than it is looked for. */
  isVital?: true
}

const rules: Rule[] = [
  {
    names: ['PORT'],
    isMet: (value) => /^\d+$/.test(value) && Number(value) < 65_536,
    help: 'It has to be a number up to 65535.',
    isVital: true,
  },
  {
    names: ['DATA_DIR'],
    // Only a shell knows these signs. A folder that is called "~" costs its host a home: `rm -r ~`.
    isMet: (value) => !/^[~$]/.test(value),
    // Earlier builds made that folder within the project.
    get help() {
      const folder = resolve(process.env.DATA_DIR!)
      return existsSync(folder)
        ? `Your records are in ${folder}: write that.`
        : `Write the whole path, such as ${homedir()}/velmora.`
    },
    isVital: true,
  },
  {
    names: ['CREDITS', 'MODERATION', 'ADULT_CONTENT', 'VELMORA_DEV'],
    isMet: (value) => /^(?:[01]|off|no|none|false|disabled)$/i.test(value),
    help: 'Only 1 switches it on.',
  },
  {
    names: ['MODEL_CONTEXT'],
    isMet: (value) => /^\d+$/.test(value),
    help: 'It has to be a plain number of tokens, such as 8192.',
  },
  {
    names: ['PICTURES_SIZE'],
    isMet: (value) => /^\d{2,}(?:x\d+)?$/.test(value),
    help: 'It has to be a number of dots, such as 512.',
  },
  {
    names: ['ADMINS'],
    isMet: (value) => value.includes('@'),
    help: 'It has to name addresses, such as ann@friends.example.',
  },
  {
    names: ['DISCORD_URL', 'TELEGRAM_URL', 'LINE_URL'],
    isMet: (value) => /:\/\/|\.\w/.test(value),
    help: 'It has to be an address, such as https://discord.gg/velmora.',
  },
]

/** Names each setting that can’t be meant so, and takes it for not set. Spaces around them mean nothing. */
export function checkSettings() {
  for (const rule of rules)
    for (const name of rule.names) {
      const value = process.env[name]?.trim()
      if (value === undefined) continue
      process.env[name] = value
      if (!value || rule.isMet(value)) continue
      if (rule.isVital) throw new CannotStart(`${name}=${value} can’t be used. ${rule.help}`)
      console.warn(`${name}=${value} counts as not set. ${rule.help}`)
      delete process.env[name]
    }
}
