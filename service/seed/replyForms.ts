/*
 * Lays extra reply settings over roles that are already in the store. The table below maps a role
 * id to the fields that role gains, and the function merges each set into the stored role and
 * writes the whole role back. The roles have to be seeded first, because the merge starts from
 * what the store returns.
 */
import { roles, type Role } from '../roles/role'
import type { Store } from '../store/store'

/** Gives some of the seeded roles replies that are more than rich text. */
export function seedReplyForms(store: Store) {
  // The form is spread last, so its fields win while the rest of the role stays as it was. The
  // non-null assertion is for the type checker only: if get returned undefined, its spread would
  // add nothing and put would receive just the form's few fields.
  for (const [id, form] of Object.entries(forms))
    store.put(roles, { ...store.get(roles, id)!, ...form })
}

/**
 * Keys are role ids and must match the seeded ones. A replyForm of 'html' comes with an htmlTheme
 * and 'card' with a theme; 'mara-detective' gains a single flag instead.
 */
const forms: Record<string, Partial<Role>> = {
  'mara-detective': { multiPass: true },
  'pixel-barista': {
    replyForm: 'html',
    htmlTheme: {
      themeId: 'theme-pixel-counter',
      style: `.px-slip {
  --hc-primary: #e0559b;
  --hc-bar-fill: linear-gradient(90deg, #6b3fa0, #e0559b);
  --hc-success: #3fc99a;
  padding: 14px;
  border: 1px dashed rgba(255, 255, 255, 0.28);
  border-radius: 14px;
  color: #f6efff;
  background: linear-gradient(160deg, #2a1a4a, #3d2250 60%, #4a2350);
}
.px-slip h3 { margin: 0 0 6px; font: 700 15px monospace; color: #6af0c0; }
.px-slip p { margin: 0 0 10px; line-height: 1.55; }`,
      componentLibs: [],
    },
  },
  'dungeon-master': {
    replyForm: 'card',
    theme: {
      css: `scene {
  padding: 12px;
  border: 1px solid rgba(198, 156, 240, 0.35);
  border-radius: 14px;
  background: linear-gradient(165deg, #251a3f, #1a1230);
}
scene[data-mood="mystery"] { background: linear-gradient(165deg, #251a3f, #1a1230); }
scene[data-mood="tense"] { background: linear-gradient(165deg, #43182c, #1c1026); }
speaker { color: #ffc45a; font-weight: 700; }
d { color: #fdf3e0; }
n { color: #cfc2e6; }
choice { border-radius: 10px; }
form { border-radius: 14px; }`,
      tagConfig: {
        xmlv3: {
          featureLevel: 4,
          components: [
            {
              tag: 'room-card',
              extends: 'card',
              description: 'A room of the dungeon, with how dangerous it is.',
              attributes: {
                name: 'Name of the room',
                danger: 'One to three diamonds',
                label: 'The word for danger',
              },
              defaults: { danger: '◆', label: 'Danger', name: '?' },
              example: '<room-card name="The Cellar" danger="◆◆">It is colder here.</room-card>',
              template: `<card><flex-layout justify="between"><heading level="4">{name}</heading><badge tone="warning">{label} {danger}</badge></flex-layout><view><slot/></view></card>`,
              css: ':host { border-color: rgba(255, 196, 90, 0.4); background: rgba(255, 196, 90, 0.07); }',
            },
          ],
        },
      },
    },
  },
}
