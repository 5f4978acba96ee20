/*
 * Builds the clothes of a portrait as strings of SVG, one function for each garment, from a main
 * colour and an accent. The drawings share a sheet 600 wide with its middle at x = 300 and run
 * down to y = 900. Whatever comes later in a string covers what came before, so the order of the
 * paths is the order of the layers. Gradients are found by id in the picture around the fragment,
 * except `steel`, which `armor` brings along.
 */
import { darker, lighter, mix } from './colour'
import type { GarmentName } from './look'

/**
 * Both colours are written into attributes and also handed to the colour helpers, so they must be
 * in a form those helpers can read.
 */
type Draw = (colour: string, accent: string) => string

/**
 * Mirrored about x = 300: the hem runs from 24 to 576 and the neck opens from 246 to 354 at y =
 * 566. The collars below are fitted to that opening, so moving it means moving them too.
 */
const body =
  'M24 900C30 748 62 664 150 624C196 604 228 596 246 566L354 566C372 596 404 604 450 624C538 664 570 748 576 900Z'
const torso = `<path d="${body}" fill="url(#cloth)"/>`
/**
 * Creases rising from the hem, in a darker tone of the colour passed in, which need not be the
 * garment's own. They come straight after the body so that collars and lapels cover them. Without
 * a fill of none, SVG would fill these open curves with black.
 */
const folds = (colour: string) =>
  `<path d="M118 900Q116 800 146 720M482 900Q484 800 454 720M210 900Q226 830 218 760M392 900Q374 830 382 760" stroke="${darker(colour, 0.5)}" stroke-width="5" opacity=".35" fill="none" stroke-linecap="round"/>`

/** What is worn, over the neck and under the hair in front. `#cloth` is the garment's gradient. */
export const garments: Record<GarmentName, Draw> = {
  // The two sides cross, and the one starting at x = 366 is painted last, so it lies on top.
  // Swapping the accent paths would close the robe the other way.
  robe: (colour, accent) => `${torso}${folds(colour)}
<path d="M238 556L272 560L388 900H300Z" fill="${lighter(colour, 0.82)}"/>
<path d="M362 556L328 560L212 900H300L392 640Z" fill="${lighter(colour, 0.9)}"/>
<path d="M234 560L214 578L322 900H382Z" fill="${accent}"/>
<path d="M366 560L386 578L262 900H180Z" fill="${mix(accent, colour, 0.14)}"/>
<path d="M386 578L262 900M214 578L306 852" stroke="${lighter(accent, 0.5)}" stroke-width="4" opacity=".7"/>`,
  // Shirt, tie, collar and lapels go on in that order: the collar has to hide the upper edges of
  // the knot. Shirt and collar keep their own whites whatever the colours are.
  suit: (colour, accent) => `${torso}${folds(colour)}
<path d="M248 560L300 640L352 560L372 590L322 900H278L228 590Z" fill="#f3f0f6"/>
<path d="M286 640H314L322 668L336 900H264L278 668Z" fill="${accent}"/><path d="M284 636L300 626L316 636L312 668H288Z" fill="${darker(accent, 0.25)}"/>
<path d="M248 556L226 584L268 650L300 634ZM352 556L374 584L332 650L300 634Z" fill="#fff"/>
<path d="M226 584L178 620L196 700L178 716L278 900L258 700ZM374 584L422 620L404 700L422 716L322 900L342 700Z" fill="${lighter(colour, 0.1)}" stroke="${darker(colour, 0.4)}" stroke-width="3"/>`,
  // The body is a fixed off-white with fixed creases, so `colour` shows only in the wide collar
  // and `accent` only in the scarf and its knot.
  sailor: (colour, accent) => `<path d="${body}" fill="#f4f1f8"/>${folds('#a9a3c0')}
<path d="M236 564L150 622Q120 700 150 760L292 700L300 690L308 700L450 760Q480 700 450 622L364 564L300 680Z" fill="${colour}"/>
<path d="M168 636Q148 694 166 738L284 690M432 636Q452 694 434 738L316 690" stroke="#fff" stroke-width="5" fill="none"/>
<path d="M300 690L226 664L232 742ZM300 690L374 664L368 742ZM290 694L262 812L300 786L338 812L310 694Z" fill="${accent}"/><circle cx="300" cy="694" r="15" fill="${darker(accent, 0.25)}"/>`,
  // Needs `#skin` from the surrounding picture besides `#cloth`, because the neck is painted again
  // inside the dark opening of the hood.
  hoodie: (colour, accent) => `${torso}${folds(colour)}
<path d="M236 540Q300 590 364 540Q408 560 398 612Q360 690 300 716Q240 690 202 612Q192 560 236 540Z" fill="${lighter(colour, 0.16)}"/>
<path d="M246 556Q300 604 354 556Q352 630 300 672Q248 630 246 556Z" fill="${darker(colour, 0.5)}"/><path d="M258 566Q300 604 342 566Q336 610 300 626Q264 610 258 566Z" fill="url(#skin)"/>
<path d="M264 684V790M336 684V772" stroke="${accent}" stroke-width="8" stroke-linecap="round"/>`,
  // The collar begins at y = 520, above the body's edge at 566, and so covers part of the neck.
  // The chain sags to y = 718, halfway between its ends at 660 and its control point at 776, which
  // falls inside the pendant from 704 to 744.
  knit: (colour, accent) => `${torso}${folds(colour)}
<path d="M240 520Q300 546 360 520L368 594Q300 634 232 594Z" fill="${lighter(colour, 0.14)}"/>
<path d="M258 530V604M279 536V612M300 538V614M321 536V612M342 530V604" stroke="${darker(colour, 0.3)}" stroke-width="4" opacity=".5"/>
<path d="M236 660Q300 776 364 660" fill="none" stroke="${accent}" stroke-width="4"/><path d="M300 704L312 722L300 744L288 722Z" fill="${accent}"/>`,
  // `steel` is defined after the shoulder plates that use it, which SVG allows. Its id counts for
  // the whole picture, so nothing else there may be called `steel`.
  armor: (colour, accent) => `${torso}
<path d="M236 552Q300 586 364 552L378 610Q300 660 222 610Z" fill="${lighter(colour, 0.36)}" stroke="${accent}" stroke-width="4"/>
<path d="M222 622Q300 676 378 622L408 900H192Z" fill="${lighter(colour, 0.2)}"/><path d="M300 660V900" stroke="${darker(colour, 0.4)}" stroke-width="4"/>
<path d="M300 700L330 746L300 806L270 746Z" fill="${accent}"/>
<path d="M196 606C96 604 30 690 34 796C92 810 164 778 200 716ZM404 606C504 604 570 690 566 796C508 810 436 778 400 716Z" fill="url(#steel)" stroke="${accent}" stroke-width="5"/>
<path d="M64 756Q136 760 184 694M536 756Q464 760 416 694" stroke="${darker(colour, 0.4)}" stroke-width="4" fill="none" opacity=".6"/>
<linearGradient id="steel" x2=".4" y2="1"><stop stop-color="${lighter(colour, 0.7)}"/><stop offset=".5" stop-color="${colour}"/><stop offset="1" stop-color="${darker(colour, 0.5)}"/></linearGradient>`,
  // The clasp comes last, since its circle of radius 20 around (300, 704) hides the points where
  // both sides meet.
  cloak: (colour, accent) => `${torso}${folds(colour)}
<path d="M240 560L300 700L360 560L340 900H260Z" fill="${darker(colour, 0.62)}"/>
<path d="M246 540C196 520 168 560 176 610L290 706L300 690ZM354 540C404 520 432 560 424 610L310 706L300 690Z" fill="${lighter(colour, 0.14)}" stroke="${accent}" stroke-width="4"/>
<circle cx="300" cy="704" r="20" fill="${accent}"/><circle cx="300" cy="704" r="11" fill="${lighter(accent, 0.6)}"/>`,
  // The fronts leave a gap from x = 264 to 336 at y = 720, narrowing to 270 to 330 at the hem, and
  // the accent layer beneath shows through it.
  coat: (colour, accent) => `${torso}${folds(colour)}
<path d="M246 558L300 700L354 558L372 592L330 900H270L228 592Z" fill="${accent}"/><path d="M258 600L300 700L342 600Q300 640 258 600Z" fill="${darker(accent, 0.3)}"/>
<path d="M244 546L190 596L206 676L176 700L270 900L264 720L300 700ZM356 546L410 596L394 676L424 700L330 900L336 720L300 700Z" fill="${lighter(colour, 0.2)}" stroke="${darker(colour, 0.3)}" stroke-width="3"/>`,
  // The outline is first filled with a pale tone, and the cloth gradient starts only with the
  // second path, from about y = 700 down.
  dress: (
    colour,
    accent,
  ) => `<path d="${body}" fill="${lighter(colour, 0.72)}"/>${folds(lighter(colour, 0.4))}
<path d="M100 900Q96 800 128 726Q210 676 270 716L300 736L330 716Q390 676 472 726Q504 800 500 900Z" fill="url(#cloth)"/>
<path d="M128 726Q210 676 270 716L300 736L330 716Q390 676 472 726" fill="none" stroke="${accent}" stroke-width="7"/>
<path d="M238 548Q300 580 362 548L372 600Q300 640 228 600Z" fill="${lighter(colour, 0.86)}"/>
<path d="M300 628L252 596L256 654ZM300 628L348 596L344 654ZM294 630L272 706L300 690L328 706L306 630Z" fill="${accent}"/><circle cx="300" cy="628" r="11" fill="${darker(accent, 0.25)}"/>`,
  // The accent layer reaches 16 units under each front at the hem, so no body shows beside the
  // dashed zip lines at x = 250 and 350.
  jacket: (colour, accent) => `${torso}${folds(colour)}
<path d="M246 560L300 640L354 560L366 900H234Z" fill="${accent}"/><path d="M250 572Q300 626 350 572L346 600Q300 644 254 600Z" fill="${darker(accent, 0.2)}"/>
<path d="M244 534L196 566L214 650L250 690L250 900H216L190 700ZM356 534L404 566L386 650L350 690L350 900H384L410 700Z" fill="${lighter(colour, 0.2)}"/>
<path d="M250 690V900M350 690V900" stroke="#d9d4e4" stroke-width="5" stroke-dasharray="5 5"/>`,
  // No `folds` here: the panels are stiff, and the accent lines are open paths drawn in one stroke
  // style.
  tech: (colour, accent) => `${torso}
<path d="M238 530Q300 556 362 530L372 600Q300 644 228 600Z" fill="${lighter(colour, 0.12)}"/>
<path d="M228 602Q300 646 372 602L424 660L388 900H212L176 660Z" fill="${darker(colour, 0.3)}"/>
<path d="M236 574Q300 612 364 574M186 664L226 712V900M414 664L374 712V900M92 716L150 690M508 716L450 690M60 812H140M540 812H460" fill="none" stroke="${accent}" stroke-width="6" stroke-linecap="round"/>
<circle cx="300" cy="722" r="26" fill="${darker(colour, 0.5)}" stroke="${accent}" stroke-width="6"/><circle cx="300" cy="722" r="10" fill="${lighter(accent, 0.6)}"/>`,
}
