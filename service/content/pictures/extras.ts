/*
 * Holds the accessories a portrait can wear, each as functions that turn a look into a piece of
 * SVG. The pieces share the coordinates of the face, which is centred on x = 300, so they fit only
 * when placed in the same drawing without a shift of their own. Colours come from the look's hair,
 * skin and clothes where an extra should match its wearer, and are fixed otherwise. Paired things
 * are drawn once on the left and mirrored.
 */
import { darker, lighter, mix } from './colour'
import { skinOf } from './face'
import type { ExtraName, Look } from './look'

/**
 * Both layers are optional and an extra fills the one it needs, so whoever draws it has to expect
 * either to be absent.
 */
interface Extra {
  /** Behind the hair in front. */
  back?: (look: Look) => string
  /** Over everything. */
  front?: (look: Look) => string
}

/**
 * The mirror maps x to 600 - x, so a point at 204 appears again at 396. Draw only the left half;
 * anything on the middle line would be painted twice.
 */
const twice = (drawing: string) =>
  `${drawing}<g transform="translate(600) scale(-1 1)">${drawing}</g>`
/**
 * The third hair colour, the same one drawEye uses for brows and lashes, so ears and beard match
 * them.
 */
const hairOf = (look: Look) => look.hair[2]
const accentOf = (look: Look) => look.wear[2]

/**
 * The inner ear is the hair colour moved 62 percent towards pink, so it still follows the hair, be
 * it dark or light.
 */
const furEar = (look: Look, ear: string, inner: string) =>
  twice(
    `<path d="${ear}" fill="${hairOf(look)}"/><path d="${inner}" fill="${mix(hairOf(look), '#ffb3b8', 0.62)}"/>`,
  )

/**
 * Typed by ExtraName, so a name added there doesn't compile until it is drawn here.
 */
export const extras: Record<ExtraName, Extra> = {
  glasses: {
    // The lenses are centred on x = 247 and 353, where drawFace puts the eyes: 206 plus half of 82
    // is 247. Moving the eyes means moving these too.
    front: () =>
      `<g fill="#ffffff18" stroke="#2a2233" stroke-width="5"><rect x="206" y="334" width="82" height="60" rx="24"/><rect x="312" y="334" width="82" height="60" rx="24"/><path d="M288 356Q300 348 312 356M206 356L186 350M394 356L414 350" fill="none"/></g><path d="M222 384L248 342M328 384L354 342" stroke="#fff" stroke-width="6" opacity=".28"/>`,
  },
  elfEars: {
    // The roots reach in to x = 208, past the face's edge at 196, so no gap opens between ear and
    // cheek.
    back: (look) =>
      twice(
        `<path d="M204 340C160 322 118 292 88 250C96 326 138 398 208 404Z" fill="${skinOf(look)}"/><path d="M196 354C164 338 136 314 112 286C126 334 156 372 198 382Z" fill="${darker(skinOf(look), 0.22)}" opacity=".7"/>`,
      ),
  },
  horns: {
    front: () =>
      twice(
        '<path d="M214 214C176 196 150 150 166 90C190 126 222 146 258 180Q232 190 214 214Z" fill="#3b2c42"/><path d="M176 116Q190 150 236 184" stroke="#8f7a92" stroke-width="5" fill="none" opacity=".7"/>',
      ),
  },
  catEars: {
    front: (look) =>
      furEar(
        look,
        'M186 250C160 190 160 130 176 92C220 112 256 142 274 178Z',
        'M194 222C180 180 180 146 188 120C214 136 236 154 248 178Z',
      ),
  },
  foxEars: {
    front: (look) =>
      furEar(
        look,
        'M180 254C142 180 136 104 150 50C208 86 256 130 276 176Z',
        'M190 220C168 170 162 122 166 88C204 116 234 146 250 176Z',
      ),
  },
  halo: {
    // The wide faint ring under the narrow bright one makes the glow without a filter.
    back: () =>
      '<ellipse cx="300" cy="122" rx="112" ry="26" fill="none" stroke="#ffe9a8" stroke-width="22" opacity=".24"/><ellipse cx="300" cy="122" rx="112" ry="26" fill="none" stroke="#fff3cf" stroke-width="8"/>',
  },
  crown: {
    // The gradient may follow the paths that use it, since SVG finds it by id. That id must stay
    // unique in the finished picture.
    front: () =>
      '<path d="M206 208L194 118L246 162L300 92L354 162L406 118L394 208Q300 172 206 208Z" fill="url(#gold)"/><path d="M206 208Q300 172 394 208L391 226Q300 190 209 226Z" fill="#c98b2c"/><circle cx="300" cy="158" r="11" fill="#e0405e"/><circle cx="300" cy="90" r="8" fill="#fff2c4"/><linearGradient id="gold" x2=".3" y2="1"><stop stop-color="#fff0b8"/><stop offset="1" stop-color="#e0a53a"/></linearGradient>',
  },
  flower: {
    front: (look) => {
      // Five petals at 72 degree steps. Each is centred 19 above the origin and 19 high from its
      // middle, so they all meet in the centre.
      const petals = [0, 72, 144, 216, 288]
        .map((turn) => `<ellipse cy="-19" rx="14" ry="19" transform="rotate(${turn})"/>`)
        .join('')
      const colour = lighter(accentOf(look), 0.25)
      // The same petals serve both flowers. The second is shrunk to 0.6 and lightened once more
      // from the already lightened accent.
      return `<g transform="translate(404 256) rotate(14)" fill="${colour}">${petals}<circle r="9" fill="#ffe08a"/></g><g transform="translate(428 304) scale(.6)" fill="${lighter(colour, 0.4)}">${petals}<circle r="9" fill="#ffe08a"/></g>`
    },
  },
  headphones: {
    // The band already spans both sides, so only the ear cups go through twice: one from x = 146
    // to 196, its mirror from 404 to 454.
    front: (look) =>
      `<path d="M176 330C164 196 232 142 300 142C368 142 436 196 424 330" fill="none" stroke="#231d30" stroke-width="20"/><path d="M196 250C212 182 256 158 300 158" fill="none" stroke="#fff" stroke-width="5" opacity=".3"/>${twice(`<rect x="146" y="306" width="50" height="92" rx="24" fill="#2e2640"/><rect x="140" y="322" width="18" height="60" rx="9" fill="${accentOf(look)}"/>`)}`,
  },
  witchHat: {
    front: (look) => {
      const [, cloth, accent] = look.wear
      // Crown, fold and brim are all derived from this one darkened cloth colour; only the ribbon
      // takes the accent.
      const hat = darker(cloth, 0.35)
      return `<path d="M204 214C236 130 258 62 352 10C346 60 372 130 398 214Z" fill="${hat}"/><path d="M352 10C318 54 300 120 296 200L398 214C372 130 346 60 352 10Z" fill="${darker(hat, 0.35)}" opacity=".6"/><path d="M208 200Q300 164 392 200L400 228Q300 190 198 228Z" fill="${accent}"/><path d="M84 252C120 196 210 184 300 184C390 184 480 196 516 252C440 224 380 216 300 216C220 216 160 224 84 252Z" fill="${lighter(hat, 0.08)}"/>`
    },
  },
  eyepatch: {
    // Not mirrored: the patch covers just the eye at x = 353, and the strap runs across the
    // forehead to it.
    front: () =>
      '<path d="M186 268L420 372" stroke="#1d1824" stroke-width="8"/><path d="M310 338Q352 324 394 344Q396 396 354 402Q312 396 310 338Z" fill="#221c2c"/><path d="M322 348Q352 338 382 352" stroke="#fff" stroke-width="3" fill="none" opacity=".25"/>',
  },
  scar: {
    front: () =>
      '<path d="M362 300L342 424M338 326L366 334M334 400L360 406" stroke="#b4505c" stroke-width="5" stroke-linecap="round" opacity=".75" fill="none"/>',
  },
  beard: {
    // Kept in the back layer so that front hair falls over it.
    back: (look) =>
      `<path d="M200 380C206 420 226 416 246 412Q272 408 300 418Q328 408 354 412C374 416 394 420 400 380C406 446 372 506 300 516C228 506 194 446 200 380Z" fill="${hairOf(look)}"/><path d="M276 432Q300 446 324 432Q300 458 276 432Z" fill="#7c2f38"/>`,
  },
  earrings: {
    front: (look) =>
      twice(
        `<path d="M194 400V428" stroke="#f2cf7e" stroke-width="4"/><path d="M194 424L204 446L194 470L184 446Z" fill="${accentOf(look)}"/>`,
      ),
  },
  hairpin: {
    front: (look) =>
      `<path d="M382 150L486 92" stroke="#f2cf7e" stroke-width="8" stroke-linecap="round"/><circle cx="386" cy="150" r="15" fill="${accentOf(look)}"/><path d="M472 102V168M456 112V160" stroke="#f2cf7e" stroke-width="3"/><circle cx="472" cy="174" r="7" fill="${accentOf(look)}"/><circle cx="456" cy="166" r="6" fill="#fff3d0"/>`,
  },
  freckles: {
    // The height alternates by index: 398, 407, 398 on the left cheek, then 407, 398, 407 on the
    // right, so the two sides don't mirror each other.
    front: (look) =>
      `<g fill="${darker(skinOf(look), 0.4)}" opacity=".6">${[226, 240, 254, 346, 360, 374].map((x, index) => `<circle cx="${x}" cy="${398 + (index % 2) * 9}" r="2.8"/>`).join('')}</g>`,
  },
  visor: {
    // Half transparent, so the eyes stay visible through it.
    front: (look) =>
      `<path d="M186 330Q300 304 414 330L408 388Q356 404 316 390Q300 382 284 390Q244 404 192 388Z" fill="${accentOf(look)}" opacity=".5"/><path d="M186 330Q300 304 414 330L412 346Q300 320 188 346Z" fill="#fff" opacity=".45"/><path d="M214 380L246 336M330 384L364 334" stroke="#fff" stroke-width="8" opacity=".35"/>`,
  },
  beret: {
    front: (look) =>
      `<path d="M178 250C150 180 210 116 318 122C420 126 462 178 428 238C352 196 250 200 178 250Z" fill="${accentOf(look)}"/><path d="M178 250C250 200 352 196 428 238L424 256C350 216 254 220 186 266Z" fill="${darker(accentOf(look), 0.35)}"/><path d="M322 124L330 104" stroke="${darker(accentOf(look), 0.2)}" stroke-width="8" stroke-linecap="round"/>`,
  },
}
