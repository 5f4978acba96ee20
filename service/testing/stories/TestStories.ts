/*
 * Puts the story endpoints and the built-in writer on the paid test service, with ids that count
 * up from 1.
 */
import type { Clock } from '@/platform/clock'
import { seedStories } from '../../seeds/stories'
import { openStories, storyEndpoints } from '../../stories'
import { builtInStoryWriter } from '../../stories/writer/builtIn'
import { PaidService } from '../PaidService'

/** The interactive stories of the service. */
export class TestStories extends PaidService {
  constructor(clock: Clock) {
    // Counted outside `open`, so opening again on the same service gives no id twice.
    let lastId = 0
    const newId = () => `id-${++lastId}`
    super(clock, {
      endpoints: storyEndpoints,
      seed: seedStories,
      open: (store, clock) =>
        void openStories({ store, clock, newId, writer: builtInStoryWriter(clock) }),
    })
  }
}
