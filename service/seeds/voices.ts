/*
 * Puts two groups of voices into the store: public ones spread over eight accounts, and one in
 * each of four visibilities for account 1001. Both lists go through the same local helper, which
 * turns a voice's number into its id and its age. The position in a list therefore matters: moving
 * an idea gives it another id and another creation time.
 */
import type { Gender } from '@/chat/settings'
import type { Store } from '../store/store'
import { voices, type Voice } from '../studio/voices/voice'

type Idea = [voiceName: string, gender: Gender, description: string]

/** The first ones are the newest. */
const shared: Idea[] = [
  ['Velvet Hour', 'female', 'Late-night radio: low, close, never in a hurry.'],
  ['Old Lighthouse', 'male', 'Gravel and patience. Good for keepers of secrets.'],
  ['雨宿りの声', 'female', '静かで少し湿った、雨の日の語り口。'],
  ['Copper Bell', 'neutral', 'Bright and exact, like a good clock.'],
  ['清晨的茶', 'female', '温和、干净，适合慢慢说话的人。'],
  ['Northbound', 'male', 'A train conductor who has read everything.'],
  ['새벽 라디오', 'male', '낮고 다정한 목소리예요.'],
  ['Paper Crane', 'female', 'Light, precise, a little shy.'],
  ['Harbour Fog', 'male', 'Words arrive slowly and stay.'],
  ['Marigold', 'female', 'Warm kitchen, open window.'],
  ['老茶馆', 'male', '说书人的嗓子，带一点笑意。'],
  ['Static Bloom', 'neutral', 'An android that has learnt to hum.'],
  ['月见草', 'female', '轻声，像在讲一个秘密。'],
  ['Second Violin', 'female', 'Melodic, and always half a beat late.'],
  ['Iron Ivy', 'male', 'A knight off duty.'],
  ['夜行バス', 'female', '眠たげで、やさしい。'],
  ['Cinder', 'male', 'Smoke, and one good joke.'],
  ['Glass Orchard', 'female', 'Cool and clear. Suits queens and librarians.'],
  ['Tin Whistle', 'neutral', 'Small, fearless, slightly out of tune.'],
  ['달빛 우산', 'female', '조용히 웃는 목소리예요.'],
  ['Long Division', 'male', 'A teacher who lets you find the mistake yourself.'],
  ['Saffron', 'female', 'Quick, and curious about everything.'],
  ['北方来信', 'male', '沉稳，像雪落在屋顶。'],
  ['Blue Hour', 'neutral', 'Neither day nor night.'],
  ['Thistle', 'female', 'Sharp first, kind later.'],
  ['Deep Field', 'male', 'Speaks as if from very far away.'],
]

/** One in each state. */
const own: [...Idea, Voice['visibility']][] = [
  ['Mira, whispering', 'female', 'Recorded under a blanket.', 'private'],
  ['Uncle Teo', 'male', 'He agreed, and wants to hear it.', 'waitReview'],
  ['Attic Piano', 'neutral', 'A voice with dust on its keys.', 'public'],
  ['The Neighbour', 'male', 'Through the wall.', 'rejected'],
]

const hour = 3600_000

export function seedVoices(store: Store) {
  // The number fixes id and age together: 3 gives an id that ends in 000000000003 and a creation
  // time 60 hours ago. What is in rest comes last and replaces the defaults, such as the owner or
  // the visibility.
  const add = (nth: number, [voiceName, gender, description]: Idea, rest: Partial<Voice>) =>
    store.put(voices, {
      voiceId: `5eed0000-0000-4000-8000-${String(nth).padStart(12, '0')}`,
      accountId: '1001',
      ...{ voiceName, gender, description },
      visibility: 'public',
      useCount: 0,
      createTime: new Date(Date.now() - nth * 20 * hour).toISOString(),
      ...rest,
    })

  // The owners run from 2001 to 2008, and the ninth voice belongs to 2001 again. Counting from 1
  // makes the newest voice 20 hours old.
  shared.forEach((idea, nth) => add(nth + 1, idea, { accountId: String(2001 + (nth % 8)) }))
  // Numbers from 101 on keep these ids apart from the shared ones as long as that list has no more
  // than 100 ideas. They also make these voices the oldest, the first of them by 2020 hours, or
  // about 84 days.
  own.forEach(([name, gender, description, visibility], nth) =>
    add(101 + nth, [name, gender, description], { visibility }),
  )
}
