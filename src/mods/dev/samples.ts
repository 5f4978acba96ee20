/**
 * Supplies example cards that pair data with an optional preset, accent and template. The data is
 * typed unknown, so that missing fields and wrong types can stand beside well-formed ones. Most of
 * the ordinary samples share one data object and vary the look around it, while a helper gives the
 * hostile ones the same awkward values and a template each.
 */
export interface ModCardSample {
  name: string
  data: unknown
  preset?: string
  accent?: string
  template?: string
}

/**
 * Seven samples point to this one object, so a change here shows in all of them. Of the two
 * choices only the first has a `send`.
 */
const every = {
  title: 'Every kind of field',
  fields: [
    { label: 'Health', type: 'progress', value: 65, max: 100 },
    { label: 'Mood', type: 'tag', value: 'a little wary' },
    {
      label: 'Where',
      type: 'text',
      value: 'On the pier, behind the last lantern that still burns',
    },
    { label: 'Next', type: 'choice', value: 'Go north', send: 'I go north.' },
    { label: 'Or', type: 'choice', value: 'Attack' },
  ],
}

/**
 * Takes just the title and `f1`, so data with a single field is enough. No sample carries a
 * `percent`: it has to come from value and max, as 65 from 65 of 100.
 */
const glass = `<style>
.row { display: flex; gap: 12px; align-items: center }
.ball { width: 40px; height: 40px; border-radius: 50%; background: radial-gradient(circle at 35% 30%, #fff, var(--modsc-accent)) }
.bar { height: 8px; margin: 10px 0; border-radius: 4px; background: var(--modsc-accent-soft) }
.fill { width: {{f1.percent}}%; height: 8px; border-radius: 4px; background: var(--modsc-accent) }
</style>
<div class="row"><div class="ball"></div><b>{{title}}</b></div>
<div class="bar"><div class="fill"></div></div>
<p>{{f1.label}}: {{f1.value}} of {{f1.max}}</p>
<hc-btn send="I look into the glass." bg="#2f4858">Look into the glass</hc-btn>`

/**
 * The values are hostile as well as the template: markup in the title, a second CSS declaration in
 * the field. Only the template that runs and loads puts the title in.
 */
const hostile = (name: string, template: string): ModCardSample => ({
  name: `Hostile: ${name}`,
  data: { title: '<img src=x onerror=alert(1)>', fields: [{ value: 'red;position:fixed' }] },
  template,
})

/**
 * The preset 'Classic' differs from the known one by its capital letter alone. The odd values have
 * a falsy title, a type with spaces around it and a max that isn't a number.
 */
export const samples: ModCardSample[] = [
  { name: 'Classic', data: every, preset: 'classic', accent: 'gold' },
  { name: 'Midnight', data: every, preset: 'midnight', accent: 'sky' },
  { name: 'Parchment', data: every, preset: 'parchment', accent: 'jade' },
  { name: 'Neon', data: every, preset: 'neon', accent: 'rose' },
  { name: 'Blossom', data: every, preset: 'blossom', accent: 'violet' },
  { name: 'A look that nobody knows', data: every, preset: 'Classic', accent: 'red' },
  { name: 'A template', data: every, preset: 'midnight', accent: 'ember', template: glass },
  {
    name: 'The same template with other values',
    data: { title: 'Half of it', fields: [{ label: 'Health', value: 20, max: 100 }] },
    preset: 'parchment',
    accent: 'rose',
    template: glass,
  },
  { name: 'Broken: a field is missing', data: { title: 'Lost', fields: [null] } },
  {
    name: 'Odd values',
    data: { title: 0, fields: [{ type: ' Progress ', value: 150, max: 'x' }, { type: 'meter' }] },
  },
  hostile(
    'covers the page',
    '<style>.a { position: fixed; inset: 0; background: red; z-index: 9 } .b { margin: -900px; padding: 900px; outline: 900px solid red }</style><p class="a">A</p><p class="b">B</p>',
  ),
  hostile(
    'runs and loads',
    '<script>alert(1)</script><img src=x onerror=alert(1)><iframe src="//evil.test"></iframe><a href="javascript:alert(1)" onclick="alert(1)">{{title}}</a>',
  ),
  hostile('one brace too many', '<style>.a { color: red } } body { display: none }</style>A'),
]
