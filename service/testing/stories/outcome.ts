import { priceOfStoryTurn } from '../../chat/settings/models'
import { currentPlayThrough, type PlayThrough } from '../../stories/playThrough'
import { storyTurns } from '../../stories/turn'
import { model, premiseId, type Device } from './Device'

/** Lets everything come to its end. Whatever failed in any conversation is asked for again. */
export async function settle(devices: Device[]) {
  for (const device of devices) {
    device.network.isOffline = false
    device.network.trouble = () => undefined
    await device.wait(100_000, 500)
    for (const { conversationId } of device.conversations) {
      await device.leave()
      await device.wait(1000)
      void device.session.switchTo(conversationId, {})
      await device.wait(20_000, 100)
      device.session.retry()
      await device.wait(20_000, 100)
    }
  }
  for (const device of devices) {
    await device.leave()
    await device.wait(1000)
  }
}

/** Compares what was said, shown and paid with what the service keeps. */
export function problemsOf(devices: Device[]): string[] {
  const { store, account, paid } = devices[0]!.service
  const turnsIn = ({ conversationId }: PlayThrough) =>
    store.list(storyTurns, { owner: conversationId }).reverse()
  const played = devices[0]!.conversations
  const turns = played.flatMap(turnsIn)
  const current = currentPlayThrough(store, account.accountId, premiseId)!
  const told = turns.map(({ input }) => input)
  const there = [...told, ...devices.map(({ composer }) => composer.value)]
  const areTabs = new Set(devices.map(({ storage }) => storage)).size === 1
  const sent = devices.flatMap((device) => device.sent)
  const problems = devices.flatMap((device) => [
    ...lossesOf(device, there, areTabs),
    ...device.said
      .filter((text) => timesIn(told, text) > timesIn(sent, text))
      .map((text) => `"${text}" was told without being sent`),
    ...differencesOf(
      device,
      turnsIn(current).map(({ input }) => input),
    ),
  ])
  const price = priceOfStoryTurn(account, model) * turns.length
  return price === paid ? problems : [...problems, `${paid} paid for ${turns.length} turns`]
}

/**
 * Each message was told as often as it was sent, or waits in a composer. What failed is shown by all
 * tabs of a browser, and whoever takes it back in two of them has it twice.
 */
const lossesOf = ({ said }: Device, there: string[], areTabs: boolean) =>
  [...new Set(said)].flatMap((text) => {
    const [found, sent] = [timesIn(there, text), said.filter((one) => one === text).length]
    return found === sent || (areTabs && found > sent)
      ? []
      : [`"${text}" was sent ${sent} times and is there ${found} times`]
  })

const timesIn = (texts: string[], text: string) => texts.join('\n').split(text).length - 1

/** A page shows the newest turns. */
const mostShown = 24

function differencesOf({ name, session: { state }, storage }: Device, told: string[]) {
  const shown = state.timeline.flatMap((entry) => (entry.author === 'reader' ? entry.text : []))
  const newest = (texts: string[]) => texts.slice(-mostShown).join('\n')
  const { state: answering } = state.answering
  return [
    ...(newest(shown) === newest(told)
      ? []
      : [`the ${name} shows another story: ${shown} | ${told}`]),
    ...(answering === 'none' ? [] : [`the ${name} is ${answering}`]),
    ...(storage.keys().length ? [`the ${name} still keeps something`] : []),
  ]
}
