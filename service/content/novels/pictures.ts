/*
 * Serves the novels' images as SVG drawn on request: empty places, single characters, and the
 * scenes of cgs and endings. The routes check the names in the path, find the novel's data and
 * hand it to the drawing functions. Sprites and illustrations share `figureOf`, so a character
 * looks the same in both.
 */
import type { Emotion, Illustration, Novel } from './novel'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { oneOf, text } from '../../frame/fields'
import { unknownPath } from '../../frame/texts'
import { novels } from '.'
import { looks } from '../looks'
import type { Look } from '../pictures/look'
import { drawPlace, isPlace, timeNames } from '../pictures/places'
import { drawFigure } from '../pictures/portrait'
import { randomOf } from '../random'

const notFound = () => fail(404, unknownPath)

const picture = (svg: string) =>
  new Response(svg, {
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
  })

/**
 * The suffix is part of the accepted value: 'dusk.svg' passes, 'dusk' does not. That is why
 * `nameOf` can cut four characters blindly.
 */
const files = <const Name extends string>(names: readonly Name[]) =>
  oneOf(names.map((name) => `${name}.svg` as const))
const nameOf = <Name extends string>(file: `${Name}.svg`) => file.slice(0, -4) as Name

const place = endpoint(
  'GET',
  '/pictures/places/:name/:file',
  { open: true, fields: { name: text, file: files(timeNames) } },
  ({ fields: { name, file } }) =>
    picture(drawPlace(isPlace(name) ? name : notFound(), nameOf(file))),
)

/**
 * Also the list of sprite files that can be requested; a new mood has no sprite until it is added
 * here.
 */
export const emotions = ['normal', 'smile', 'calm', 'grin', 'stern', 'shy'] as const

/** A character without a scene, which fades where the text stands. */
const sprite = endpoint(
  'GET',
  '/pictures/sprites/:name/:file',
  { open: true, fields: { name: text, file: files(emotions) } },
  ({ fields: { name, file } }) => {
    // The path names no novel, so the first one with this character wins; ids shared between
    // novels would hide the later one.
    const novel = novels.find(({ characters }) => Object.hasOwn(characters, name)) ?? notFound()
    return picture(`<svg xmlns="http://www.w3.org/2000/svg" width="840" height="1230" viewBox="20 40 560 820">
<defs><linearGradient id="fade" x2="0" y2="1"><stop offset=".86" stop-color="#fff"/><stop offset="1" stop-color="#000"/></linearGradient><mask id="end"><rect y="30" width="600" height="830" fill="url(#fade)"/></mask></defs>
<g mask="url(#end)">${figureOf(novel, name, nameOf(file))}</g></svg>`)
  },
)

function figureOf(novel: Novel, characterId: string, emotion: Emotion): string {
  // The id must belong to this novel. The sprite route has checked that, while a cast relies on
  // its author's spelling.
  const { look: lookName } = novel.characters[characterId]!
  const own = looks[lookName]
  // A copy, because `own` is the shared entry in `looks` and must keep its mood.
  const look: Look = emotion === 'normal' ? own : { ...own, mood: emotion }
  // Maps a draw to a number around zero: 0.8 gives 1.5, and 0.5 gives 0.0.
  return drawFigure(look, (randomOf(characterId)() * 5 - 2.5).toFixed(1))
}

const illustration = endpoint(
  'GET',
  '/pictures/illustrations/:projectId/:file',
  { open: true, fields: { projectId: text, file: text } },
  ({ fields: { projectId, file } }) => {
    const novel = novels.find((one) => one.projectId === projectId) ?? notFound()
    const id = file.replace(/\.svg$/, '')
    // Endings are spread last, so an ending replaces a cg of the same id.
    const all: Record<string, Omit<Illustration, 'category'>> = { ...novel.cgs, ...novel.endings }
    // Own keys only, or an id such as 'toString' would find an inherited function.
    const { place, time, cast, hasUmbrella } = Object.hasOwn(all, id) ? all[id]! : notFound()
    // SVG paints in document order, so the umbrella comes after the people to cover them.
    return picture(drawPlace(place, time, peopleOf(novel, cast) + (hasUmbrella ? umbrella : '')))
  },
)

const umbrella = `<path d="M1150 930L1010 130" stroke="#7a3048" stroke-width="14"/>
<path d="M360 250Q560 -60 1000 -40T1500 190Q1410 150 1330 200Q1230 110 1110 166Q1000 80 880 176Q760 120 660 206Q500 170 360 250Z" fill="#e0607a"/>
<path d="M1000 -40Q800 40 660 206M1000 -40Q900 50 880 176M1000 -40Q1070 50 1110 166M1000 -40Q1240 50 1330 200" fill="none" stroke="#b8405c" stroke-width="7"/>`

/** They stand side by side and close. */
function peopleOf(novel: Novel, cast: Illustration['cast']): string {
  const size = cast.length === 1 ? 1.12 : 0.94
  return cast
    .map(([characterId, emotion], index) => {
      // Centres are 430 apart around 800: two people stand at 585 and 1015, three at 370, 800 and
      // 1230.
      const middle = 800 + (index - (cast.length - 1) / 2) * 430
      // Puts the figure's point (300, 900) at (middle, 975) whatever the size. One person alone
      // gets translate(464 -33) at scale 1.12.
      const place = `translate(${Math.round(middle - 300 * size)} ${Math.round(975 - 900 * size)}) scale(${size})`
      // Several people in one picture must not wear each other's colours.
      const figure = figureOf(novel, characterId, emotion)
        .replace(/id="(\w+)"/g, `id="$1${index}"`)
        .replace(/#(\w+)\)/g, `#$1${index})`)
      return `<g transform="${place}">${figure}</g>`
    })
    .join('')
}

export const novelPictures = [place, sprite, illustration]
