/** What authors may ask for a mod, and what the platform keeps. */
const texts = {
  'mod.rules.intro':
    'These are the rules in force right now: how high an author can set a price, and what the platform takes from a sale. This page changes when the rules do.',
  'mod.rules.unavailable':
    'The rules could not be loaded just now; what you see below is the version shipped with this app.',
  'mod.rules.retry': 'Load again',
  'mod.rules.commission.title': 'Platform share',
  'mod.rules.commission.note':
    'Charged in slices: only the part above a boundary is charged at that rate — a sale never jumps a whole band.',
  'mod.rules.commission.range': '{from}–{to} points',
  'mod.rules.commission.rangeOpen': '{from} points and above',
  'mod.rules.commission.percent': '{percent}%',
  'mod.rules.commission.free': 'Nothing taken',
  'mod.rules.commission.example':
    'Example: on a {price}-point sale the platform takes {fee} points and the author receives {net}.',
  'mod.rules.plan.title': 'Price ceiling by length',
  'mod.rules.plan.note':
    'A day of access and permanent access should not cost the same, so each length has its own ceiling.',
  'mod.rules.plan.value': '{max} points',
  'mod.rules.tier.title': 'How high you can price',
  'mod.rules.tier.note':
    'A brand-new account charging a lot for its first MOD leaves buyers with nothing to go on, so the ceiling opens up as you build something.',
  'mod.rules.tier.byPlan': 'Up to each length ceiling',
  'mod.rules.tier.requirement': '{label} reaches {required}',
  'mod.rules.tier.name.t0': 'Starting out',
  'mod.rules.tier.name.t1': 'Has published work',
  'mod.rules.tier.name.t2': 'Has a sales record',
  'mod.rules.tier.laneAny': 'Meeting any one group is enough — you do not need all of them.',
  'mod.rules.tier.lane.sales': 'Sells',
  'mod.rules.tier.lane.strength': 'People play your work',
  'mod.rules.tier.lane.time': 'Keeps creating',
  'mod.author.tier.cond.account_age_days': 'Account age in days',
  'mod.author.tier.cond.distinct_paid_buyers': 'Different paying buyers',
  'mod.author.tier.cond.free_listed_mods': 'Free MODs listed',
  'mod.author.tier.cond.other_people_conversations': 'Conversations others started with your cards',
  'mod.author.tier.cond.paid_sales': 'Paid sales so far',
  'mod.author.tier.cond.published_roles': 'Published cards',
} as const

/**
 * The ja, ko and zh-Hans tables take their required keys from the type of this export, so adding,
 * renaming or removing a key here breaks their type check until they follow. Placeholders such as
 * {price}, {fee} and {net} sit inside ordinary strings, so the compiler doesn't notice when a
 * translation drops or misspells one.
 */
export default texts

/**
 * This augments the keys module rather than declaring a new one, which depends on the file being a
 * module itself through its export. The block holds types only and leaves nothing in the running
 * program.
 */
declare module '@/i18n/keys' {
  // Interfaces with the same name merge, so an area can register its texts from its own folder
  // without a shared list being edited.
  interface TextAreas {
    /**
     * Because the table is declared as const, this type carries the exact keys and the literal
     * English messages, not just string. Declaring modRules elsewhere with a different type would
     * be a compile error.
     */
    modRules: typeof texts
  }
}
