/*
 * Holds gallery replies for the game side of a role-play: dice, checks, announcements, fights and
 * loot.
 */
import type { CardSample } from './sample'

/**
 * The first roll is complete, 17 + 3 = 20 against a dc of 15; the second failed and has no total,
 * and the third names no outcome. The active check has no roll yet. One announcement has no type,
 * some actions lack a target or a text, and one damage tag heals instead. The loot goes from an
 * item without a rarity to one without a type, stats or description.
 */
const samples: CardSample[] = [
  {
    name: 'Dice and checks',
    markup: `<roll dice="1d20+3" result="17" total="20" skill="Stealth" dc="15" success="true"/> <roll dice="2d6" result="4" success="false"/> <roll dice="1d8" result="5"/>
<check skill="Insight" dc="14" roll="16" success="true"/> <check type="active" skill="Pick the lock of the second cellar door" dc="18"/>
<announcement type="levelup">Ash reaches level 4.</announcement>
<announcement type="death">The lantern goes out.</announcement>
<announcement type="warn">Somebody has counted the <strong>keys</strong>.</announcement>
<announcement>The tavern closes in an hour.</announcement>`,
  },
  {
    name: 'A fight',
    markup: `<action type="attack" by="Ash" target="Cellar rat" skill="Low sweep">The rat had expected cheese.</action> <damage amount="12"/>
<action type="defend" by="Mira"/> <action type="item" by="Ash" target="Mira">Half a flask, the better half.</action> <damage type="heal" amount="8"/>
<action type="skill" by="Mira" skill="Third bell"/> <action type="cast" by="Nobody"/>
<turn next="Cellar rat"/>`,
  },
  {
    name: 'Loot',
    markup: `<loot><item name="Tin spoon" type="misc"><desc>It remembers soup.</desc></item><item name="Harbour key" type="key" rarity="rare"><stat name="Doors" value="1"/></item><item name="Coat of the last ferryman" type="armor" rarity="epic"><stat name="Armor" value="+4"/><stat name="Rain" value="none"/><desc>The pockets are full of fare.</desc></item><item name="Third bell" type="weapon" rarity="legendary"><stat name="Damage" value="1d12"/></item><item name="Something else" rarity="mythic"/></loot>`,
  },
]

export default samples
