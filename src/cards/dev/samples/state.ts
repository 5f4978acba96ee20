/*
 * Holds one gallery reply whose state block describes scene, status, battle, inventory and
 * pictures at once, as JSON.
 */
import type { CardSample } from './sample'

/**
 * The numbers and names include edge cases: the ferryman has 90 hp of 80, more than his maximum,
 * and only Ash has mp and buffs. The helmet slot is an empty string, two of the three items have
 * no count, and one id is a whole phrase.
 */
const samples: CardSample[] = [
  {
    name: 'What is known of the role-play',
    markup: `<n>The rats regroup. Mira counts what is left.</n>
<state>{
  "scene": { "time": "23:40", "location": "Cellar of the Third Bell", "round": 3, "mood": "tense" },
  "status": [{ "key": "nerve", "icon": "🕯️", "label": "Nerve", "current": 72, "max": 100 }],
  "battle": { "active": true, "turn": 3, "current": "Ash", "combatants": {
    "Ash": { "hp": 18, "max_hp": 24, "mp": 6, "buffs": ["steady", "lantern-blessed"] },
    "The last ferryman of the Hollow Point crossing": { "hp": 90, "max_hp": 80 },
    "Cellar rat": { "hp": 1, "max_hp": 7 } } },
  "inventory": { "gold": 48, "capacity": { "used": 7, "max": 8 },
    "equipped": { "weapon": "third-bell", "helmet": "" },
    "items": [{ "id": "third-bell" }, { "id": "tin-spoon", "count": 5 }, { "id": "half a map, wrapped in somebody's wedding photograph" }] },
  "vn": { "unlockedCGs": [
    { "seq": 1, "url": "/static/logo.svg", "prompt": "A lighthouse at the edge of a paper sea" },
    { "seq": 2, "url": "/static/logo.svg", "prompt": "After the storm" },
    { "seq": 3, "url": "/static/logo.svg", "prompt": "The third bell" }] }
}</state>`,
  },
]

export default samples
