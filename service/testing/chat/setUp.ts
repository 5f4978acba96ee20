/*
 * Puts a service and a device on one shared clock and lets 200 ms pass before handing them over,
 * so that the greeting is there when a test begins. What the returned helpers send goes through
 * the device's page, and they then wait on the device for the reply; counted reads the service's
 * store instead of the page.
 */
import type { TurnRequest } from '@/chat/session'
import { turns } from '../../chat/turns/turn'
import type { Writer } from '../../chat/writer/writer'
import { TestClock, TestService, writerOf } from '../TestService'
import { Device } from './device'

/** A device on which somebody talks, and the service that answers. */
export async function setUp({ plain = false, pieces = ['Good ', 'evening.'] } = {}) {
  const clock = new TestClock()
  let write = writerOf(clock, pieces)
  // The arrow looks up write at each call, so a writer given to answerWith later serves the
  // replies begun after that. Passing write itself would tie the service to the first one.
  const service = new TestService({ clock, plain, writer: (task, pen) => write(task, pen) })
  const device = new Device(service, clock)
  await device.wait(200)
  return {
    device,
    service,
    clock,
    answerWith: (writer: Writer) => void (write = writer),
    async say(text: string, time = 1000) {
      device.page.room.setInputContent(text)
      device.page.session.send()
      await device.wait(time)
    },
    async ask(request: TurnRequest, time = 1000) {
      device.page.session.send(request)
      await device.wait(time)
    },
    /** All after the greeting. */
    shown: () => device.page.room.texts.slice(1),
    counted: () => service.store.list(turns, { owner: device.conversationId }).length,
  }
}
