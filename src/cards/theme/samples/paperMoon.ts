import type { RoleTheme } from '../roleTheme'

/** Letters on cream paper, closed with wax. The paper dims with the palette at midnight. */
export const paperMoon: RoleTheme = {
  css: `
:root {
  --ink: #2d3350;
  --wax: #a8324a;
  --paper: color-mix(in srgb, var(--vx-c-text) 52%, #ffe6bf);
  --vx-text-fallback: #e9e2d6;
  --vx-speaker-color: #e5909f;
  --vx-dialogue-color: #f5ecdf;
  --vx-quote-color: #e7b8c0;
  --vx-form-bg: var(--paper);
  --vx-form-border: transparent;
  --vx-form-label-color: #4d4660;
  --vx-form-field-bg: rgba(45, 51, 80, 0.07);
  --vx-form-field-border: rgba(45, 51, 80, 0.2);
  --vx-form-field-color: #2d3350;
  --vx-form-placeholder-color: rgba(45, 51, 80, 0.58);
  --vx-form-option-bg: rgba(45, 51, 80, 0.05);
  --vx-form-option-border: rgba(45, 51, 80, 0.22);
  --vx-form-option-color: #2d3350;
  --vx-form-option-active-bg: rgba(168, 50, 74, 0.12);
  --vx-form-option-active-border: #a8324a;
  --vx-form-option-active-color: #7c1f34;
  --vx-form-control-border: rgba(45, 51, 80, 0.45);
  --vx-form-control-accent: #a8324a;
  --vx-form-control-check-color: #fff;
  --vx-form-submit-bg: #a8324a;
  --vx-form-submit-color: #fff6ee;
}
scene, panel:not([style*='-bg']) {
  border: 0;
  border-radius: 6rpx;
  background:
    repeating-linear-gradient(180deg, transparent 0 50rpx, rgba(70, 90, 150, 0.13) 50rpx 52rpx),
    var(--paper);
  box-shadow: 0 10rpx 30rpx rgba(0, 0, 0, 0.3);
  color: var(--ink);
  font-family: Baskerville, 'Hoefler Text', Georgia, 'Noto Serif', 'Kaiti SC', 'Songti SC', serif;
}
scene { padding: 40rpx 34rpx 34rpx 54rpx; }
scene[data-mood] { border-left: 4rpx double rgba(168, 50, 74, 0.5); }
scene d, panel d { color: var(--ink); }
scene n, panel n { color: #5a5366; }
scene speaker, panel speaker { color: var(--wax); }
scene quote, panel quote { color: #6f3a55; }
scene, form, panel:not([style*='-bg']) {
  --vx-text-fallback: #2d3350;
  --vx-speaker-color: #a8324a;
  --vx-dialogue-color: #2d3350;
  --vx-layout-text-color: #2d3350;
  --vx-layout-label-color: #a8324a;
  --vx-layout-value-color: #2d3350;
  --vx-layout-surface-bg: rgba(45, 51, 80, 0.06);
  --vx-layout-surface-border: rgba(45, 51, 80, 0.16);
}
panel:not([style*='-bg']) {
  --vx-panel-title-color: #a8324a;
  --vx-field-label-color: #a8324a;
  --vx-field-value-color: #2d3350;
  --vx-field-body-color: #5a5366;
  --vx-field-accent: rgba(168, 50, 74, 0.4);
  --vx-field-border: rgba(45, 51, 80, 0.12);
  --vx-panel-divider-color: rgba(45, 51, 80, 0.18);
  --vx-panel-subtitle-color: #6b6478;
  --vx-bar-label-color: #4d4660;
  --vx-bar-track-bg: rgba(45, 51, 80, 0.14);
  --vx-divider-label-color: #a8324a;
  --vx-divider-line-color: rgba(168, 50, 74, 0.5);
}
panel field[data-tone] { --vx-field-label-color: #a8324a; --vx-field-accent: rgba(168, 50, 74, 0.4); }
speaker {
  padding: 0;
  border: 0;
  border-bottom: 1px solid currentcolor;
  border-radius: 0;
  background: none;
  font-family: Baskerville, Georgia, 'Kaiti SC', serif;
  font-size: 30rpx;
  font-style: italic;
  font-weight: 600;
}
quote { font-family: 'Snell Roundhand', 'Apple Chancery', Georgia, 'Kaiti SC', serif; }
choice {
  border: 0;
  border-radius: 999px;
  background: radial-gradient(circle at 30% 20%, #c2506a, #8e2740 70%);
  box-shadow: inset 0 0 0 5rpx rgba(255, 255, 255, 0.08), 0 6rpx 14rpx rgba(0, 0, 0, 0.3);
  color: #fff3ea;
  font-family: Georgia, 'Noto Serif', 'Songti SC', serif;
}
choice:hover { background: radial-gradient(circle at 30% 20%, #d3617b, #9c2e49 70%); }
choice[data-tone="clue"] { background: radial-gradient(circle at 30% 20%, #5873a8, #34487a 70%); }
form { border-radius: 6rpx; }
`,
  tagConfig: {
    xmlv3: {
      featureLevel: 3,
      components: [
        {
          tag: 'keepsake',
          extends: 'card',
          description: 'Something small that came with the letter.',
          attributes: { what: 'The thing', from: 'Where it was found' },
          defaults: { what: 'A pressed flower', from: '' },
          example: '<keepsake what="A train ticket" from="Platform 2">Unused.</keepsake>',
          template: `<card padding="md" gap="xs">
  <text part="from">{from}</text>
  <heading level="4" part="what">{what}</heading>
  <view part="words"><slot/></view>
</card>`,
          css: `
:host { width: fit-content; max-width: 88%; margin: 20rpx auto; border: 10rpx solid #fbf3e4; border-radius: 4rpx; background: #d9c8ab; box-shadow: 0 8rpx 22rpx rgba(0, 0, 0, 0.34); transform: rotate(-1.4deg); }
part(from) { color: #7a4b52; font-size: 23rpx; letter-spacing: 0.1em; text-transform: uppercase; }
part(what) { color: #2d3350; font-family: Baskerville, Georgia, 'Kaiti SC', serif; }
part(words) { color: #4b4557; font-size: 28rpx; font-style: italic; }`,
        },
      ],
    },
  },
}
