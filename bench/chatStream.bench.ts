/*
 * Compares streamed replies with a baseline, so that results are ratios in which the speed of the
 * computer largely cancels out. A reply goes through the chat room's socket, while its words alone
 * go into bare paragraphs in the same kind of room, in about as many pieces. Every measurement
 * opens a room and closes it again; one service and one browser serve them all until the end.
 */
import { cost, longestTask, modBlock, streamBare, streamReply } from './chatRoom'
import { cardReply, richTextReply, textsOfCard } from './replyText'
import type { Report } from './report'
import { median, startApp } from './slowPhone'

const rounds = 5
const replyLength = 65_536
const shortReply = 8_192

/** A reply that streams into the chat room: what it costs the main thread, and its longest task. */
export async function measure(report: Report) {
  const { service, browser } = await startApp()
  const url = `${service.url}/pages/chat/chat?roleId=bai-fox`
  const text = richTextReply(replyLength)
  const card = cardReply(replyLength)
  const start = text.slice(0, shortReply)

  /** How much more a reply costs than its mere words, which arrive in the same time. */
  async function overBare(reply: string, words: string) {
    // Two messages are enough here, but there must be some: the bare version clones the content
    // element of a message that already stands in the room.
    const room = await cost(browser, url, 2, (page) => streamReply(page, reply))
    const bare = await cost(browser, url, 2, (page) => streamBare(page, reply, words))
    return room / bare
  }

  const ratios = {
    text: [] as number[],
    modCard: [] as number[],
    card: [] as number[],
    longChat: [] as number[],
  }
  for (let round = 0; round < rounds; round++) {
    ratios.text.push(await overBare(text, text))
    ratios.modCard.push(await overBare(modBlock + text, text))
    ratios.card.push(await overBare(card, textsOfCard(card)))
    // The history comes as a single page, and both rooms stream the same opening of the text, so
    // the difference is in the messages already there: 2000 against 30.
    const long = await cost(browser, url, 2000, (page) => streamReply(page, start))
    const short = await cost(browser, url, 30, (page) => streamReply(page, start))
    ratios.longChat.push(long / short)
  }
  report('stream-text', round2(median(ratios.text)), 'x')
  report('stream-text-mod-card', round2(median(ratios.modCard)), 'x')
  report('stream-card', round2(median(ratios.card)), 'x')
  report('long-chat', round2(median(ratios.longChat)), 'x')

  /** How much longer the longest task gets than with the mere words. */
  async function longestOverBare(reply: string, words: string) {
    const found: number[] = []
    for (let round = 0; round < 3; round++) {
      const room = await longestTask(browser, url, (page) => streamReply(page, reply))
      const bare = await longestTask(browser, url, (page) => streamBare(page, reply, words))
      found.push(room / bare)
    }
    return median(found)
  }
  const longest = [
    await longestOverBare(text, text),
    await longestOverBare(modBlock + text, text),
    await longestOverBare(card, textsOfCard(card)),
  ]
  // The worst kind of reply decides: medians of 1.2, 1.5 and 1.1 report 1.5.
  report('stream-longest-task', round2(Math.max(...longest)), 'x')
  await browser.close()
  await service.close()
}

const round2 = (value: number) => Math.round(value * 100) / 100
