/*
 * Runs the novel endpoints as a paid test service on the caller's clock, with seeded roles and a
 * desk whose turns come from `scriptedNovels`.
 */
import type { Clock } from '@/platform/clock'
import { novelEndpoints } from '../../novels'
import { openNovelDesk } from '../../novels/desk'
import { scriptedNovels } from '../../novels/writer/builtIn'
import { seedRoles } from '../../seeds/roles'
import { PaidService } from '../PaidService'

/** The visual novels of the service. */
export class TestNovels extends PaidService {
  constructor(clock: Clock) {
    super(clock, {
      endpoints: novelEndpoints,
      seed: seedRoles,
      open: (store, clock) => void openNovelDesk({ store, clock, writer: scriptedNovels(clock) }),
    })
  }
}
