/*
 * Holds one gallery reply made of tags that belong to role themes, each with attributes and words
 * of its own.
 */
import type { CardSample } from './sample'

const samples: CardSample[] = [
  {
    name: 'Components of a role',
    markup: `<n>Each of these belongs to one of the themes above. Without it, only its words are left.</n>
<room-card name="The Cellar of Second Thoughts" danger="◆◆">It is colder here, and somebody has swept.</room-card>
<keepsake what="A train ticket" from="Platform 2">Unused. I kept it for both of us.</keepsake>
<readout unit="TIDE" value="4.2 m" state="rising">Above the steps. It should not be.</readout>`,
  },
]

export default samples
