/*
 * Checks that kinds name owners that exist, and that forgetting an account removes what it owns
 * and leaves another account's things alone. Two accounts get one thing of each owned kind, in
 * memory or in a file that is set back to an older layout and reopened, and both stores must then
 * meet the same expectations.
 */
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { DatabaseSync } from '@photostructure/sqlite'
import { expect, test } from 'vitest'
import '../service'
import { accounts, createAccount } from '../frame/account'
import { allKinds } from '../store/kind'
import { Store } from '../store/store'
import { thingOf } from '../testing/strangers/thingOf'

const folder = mkdtempSync(join(tmpdir(), 'velmora-'))

const kinds = allKinds()
const owned = kinds.filter(({ owner }) => owner !== 'nobody')
const ann = '1001'
const ben = '1002'

/** Their things have the ids of each other's accounts: ids are unique within a kind only. */
function fill(dataDir: string) {
  const store = new Store(dataDir)
  for (const accountId of [ann, ben]) createAccount(store, { accountId })
  for (const kind of owned) {
    store.put(kind, thingOf(kind, ann, ben))
    store.put(kind, thingOf(kind, ben, ann))
  }
  return store
}

/** As a build wrote it that knew owners by their id alone, and of few kinds. */
function makeOlder() {
  const database = new DatabaseSync(`${folder}/velmora.db`)
  // The indexes go first, since SQLite refuses to drop a column that an index still uses.
  database.exec(`
    DROP INDEX of_owner;
    DROP INDEX taken_along;
    ALTER TABLE records DROP COLUMN owner_kind;
    ALTER TABLE records DROP COLUMN goes_with_kind;
    ALTER TABLE records DROP COLUMN goes_with;
    UPDATE records SET owner = '' WHERE owner IS NULL OR kind IN ('wallet', 'notepad', 'policyAck');
    CREATE INDEX by_owner ON records (kind, owner, time);`)
  database.close()
}

test('every kind says whose its records are', () => {
  const names = ['novel', ...kinds.map(({ name }) => name)]
  const ownerless = kinds.filter((kind) => !owned.includes(kind)).map(({ name }) => name)
  // A further kind that belongs to nobody fails here until it is listed. Sorting makes the order
  // of definition irrelevant.
  expect(ownerless.sort()).toEqual([
    'account',
    'deletedCredential',
    'deletedRole',
    'deletedStory',
    'hashKey',
    'leaving',
    'seed',
  ])
  // Only an owner given as an object with a fixed kind name can be checked against the names.
  for (const { owner, deletedWith } of kinds)
    for (const one of [owner, deletedWith])
      if (typeof one === 'object' && typeof one.kind === 'string') expect(names).toContain(one.kind)
})

test.each(['a new', 'an older'])(
  'in %s store, an account takes its own along, and no more',
  (age) => {
    let store = fill(age === 'a new' ? ':memory:' : folder)
    if (age === 'an older') {
      // Closed first, as the older layout is made through a connection of its own to the same
      // file.
      store.close()
      makeOlder()
      store = new Store(folder)
    }
    store.forget(accounts, ann)
    // Builds each thing anew just to learn its id, and gives the kinds whose record is still
    // there.
    const left = (accountId: string, id: string) =>
      owned.filter((kind) => store.get(kind, kind.id(thingOf(kind, accountId, id))))
    expect(left(ann, ben).map(({ name }) => name)).toEqual([])
    expect(left(ben, ann)).toEqual(owned)
    expect(store.list(accounts).map(({ accountId }) => accountId)).toEqual([ben])
    store.close()
  },
)
