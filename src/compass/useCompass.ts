/*
 * Holds the state of the compass: the chosen span and category, five separately loaded answers,
 * and the suggestions worked out from them. At creation it asks just for the category names; the
 * figures wait for loadAll, setSpan or choose. Once the author's cards are there, a watcher
 * fetches hot tags per category, and the computed suggestions follow as these arrive.
 */
import { computed, reactive, ref, watch } from 'vue'
import { useLogin } from '@/account'
import { locale } from '@/i18n'
import { onReconnect } from '@/platform/pages'
import {
  loadBrief,
  loadCategories,
  loadOwnCards,
  loadTags,
  loadTrending,
  loadWeeks,
  type Category,
  type Span,
  type TagRow,
} from './client'
import { categoriesOf, hasHotTags, openMarkets, opportunities, tagGaps } from './suggestions'
import { useAsked } from './useAsked'

const ownCategories = 4
const otherCategories = 2

/** All that the compass knows. Each piece loads, fails and is asked again by itself. */
export function useCompass() {
  const { hasLogin } = useLogin()
  const span = ref<Span>({ period: 'last30d' })
  const category = ref('')

  const brief = useAsked(loadBrief)
  const trending = useAsked(loadTrending)
  const cards = useAsked(loadOwnCards)
  const tags = useAsked(loadTags)
  const weeks = useAsked(loadWeeks)

  /** What readers like in the author's categories, and in those that they might try. */
  const hotTags = reactive(new Map<string, TagRow[]>())
  // The categories asked for in this round. loadAll puts a new set in its place, so the set itself
  // also tells one round from another.
  let asked = new Set<string>()

  async function loadHotTags(name: string, limit: number) {
    if (asked.has(name)) return
    // add returns the set, which is kept to recognise the round after the wait.
    const known = asked.add(name)
    const rows = await loadTags(span.value, name, limit).catch(() => undefined)
    // Rows of an earlier round may belong to another span, so they are dropped. After a failure
    // the name stays in the set and waits for the next loadAll.
    if (rows && asked === known) hotTags.set(name, rows)
  }

  const own = computed(() => cards.value.value?.cards)
  const markets = computed(() => trending.value.value ?? [])
  // Cards and markets come in either order. If the cards are first, their categories load at once
  // and the open markets follow on the next run, where the set of asked names prevents double
  // requests.
  watch([own, markets], ([own, markets]) => {
    if (!own) return
    for (const name of categoriesOf(own).slice(0, ownCategories)) void loadHotTags(name, 20)
    for (const row of openMarkets(markets, own).slice(0, otherCategories))
      void loadHotTags(row.category, 10)
  })

  const pieces = [brief, trending, cards, tags, weeks]

  /** Answers whether the tags of the chosen category came. */
  function loadAll() {
    hotTags.clear()
    asked = new Set()
    void trending.run(span.value)
    // The brief and the cards are the author's own, so they are asked for only with a login.
    if (hasLogin.value) {
      void brief.run(span.value)
      void cards.run(span.value)
    }
    return category.value ? choose(category.value) : Promise.resolve(false)
  }

  function setSpan(chosen: Span) {
    span.value = chosen
    // The span is set before this because loadAll reads it. The weeks stay, as their request takes
    // no span.
    for (const piece of [brief, trending, cards, tags]) piece.clear()
    return loadAll()
  }

  function choose(name: string) {
    // Choosing the same category again keeps its old figures in view while new ones load.
    if (name !== category.value) for (const piece of [tags, weeks]) piece.clear()
    category.value = name
    void weeks.run(name)
    return tags.run(span.value, name, 15)
  }

  const categories = ref(new Map<string, Category>())
  async function nameCategories() {
    const list = await loadCategories().catch(() => undefined)
    // A failed request leaves the map as it was; while it is empty, a reconnect asks again.
    if (list) categories.value = new Map(list.map((one) => [one.key, one]))
  }
  void nameCategories()

  const rowOf = (key: string) => markets.value.find((row) => row.category === key)

  /** The service's own name goes first, wherever it gives one. */
  function nameOf(key = '', given = rowOf(key)?.categoryName): string {
    const known = categories.value.get(key)
    if (given || !known) return given || key
    // An empty English name falls back on the Chinese one.
    return locale.value.startsWith('zh') ? known.zhHant : known.english || known.zhHant
  }

  onReconnect(() => {
    if (!categories.value.size) void nameCategories()
    // retry repeats the arguments last given, so a piece comes back for the span and category it
    // was asked for.
    for (const piece of pieces) if (piece.state.value === 'failed') void piece.retry()
  })

  return {
    hasLogin,
    span,
    category,
    brief,
    trending,
    cards,
    tags,
    weeks,
    hotTags,
    gaps: computed(() => tagGaps(own.value ?? [], hotTags)),
    hasHotTags: computed(() => hasHotTags(own.value ?? [], hotTags)),
    chances: computed(() => opportunities(markets.value, own.value ?? [], hotTags)),
    loadAll,
    setSpan,
    choose,
    nameOf,
  }
}

export type Compass = ReturnType<typeof useCompass>
