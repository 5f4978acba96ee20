import type { RoleTheme } from '../roleTheme'

/** A terminal by the sea that still receives. */
export const signalSeven: RoleTheme = {
  css: `
@keyframes cursor { 50% { opacity: 0 } }
:root {
  --cyan: #5ef2e0;
  --pink: #ff6fb5;
  --vx-text-fallback: #c9f3ee;
  --vx-speaker-color: #ff6fb5;
  --vx-dialogue-color: #e2fffb;
  --vx-quote-color: #f6e27a;
  --vx-form-bg: rgba(4, 22, 28, 0.82);
  --vx-form-border: rgba(94, 242, 224, 0.34);
  --vx-form-label-color: #5ef2e0;
  --vx-form-field-bg: rgba(94, 242, 224, 0.06);
  --vx-form-field-border: rgba(94, 242, 224, 0.26);
  --vx-form-option-bg: transparent;
  --vx-form-option-border: rgba(94, 242, 224, 0.28);
  --vx-form-option-active-bg: rgba(94, 242, 224, 0.16);
  --vx-form-option-active-border: #5ef2e0;
  --vx-form-option-active-color: #e2fffb;
  --vx-form-control-accent: #5ef2e0;
  --vx-form-submit-bg: #5ef2e0;
  --vx-form-submit-color: #03211f;
  --vx-panel-bg: rgba(4, 22, 28, 0.82);
  --vx-panel-border-color: rgba(94, 242, 224, 0.3);
  --vx-panel-title-color: #5ef2e0;
  --vx-field-label-color: #5ef2e0;
  --vx-field-accent: rgba(94, 242, 224, 0.45);
  --vx-layout-surface-bg: rgba(4, 22, 28, 0.82);
  --vx-layout-surface-border: rgba(94, 242, 224, 0.26);
  --vx-divider-label-color: #ff6fb5;
  --vx-divider-line-color: rgba(255, 111, 181, 0.6);
}
scene, panel, form { border-radius: 0; }
scene {
  padding: 30rpx;
  border: 1px solid rgba(94, 242, 224, 0.3);
  border-top: 6rpx solid var(--cyan);
  background:
    repeating-linear-gradient(180deg, rgba(94, 242, 224, 0.045) 0 2rpx, transparent 2rpx 8rpx),
    linear-gradient(160deg, #06222a, #0b0f1e 70%);
}
scene[data-mood="tense"] { border-top-color: var(--pink); }
speaker, d, n, quote, choice, panel, form, scene {
  font-family: 'JetBrains Mono', 'SF Mono', Menlo, Consolas, 'Noto Sans Mono', 'Noto Sans Mono CJK SC', monospace;
}
speaker {
  padding: 2rpx 14rpx;
  border: 0;
  border-radius: 0;
  background: var(--pink);
  color: #23061a;
  font-size: 24rpx;
  font-weight: 700;
  letter-spacing: 0.06em;
}
d { color: #e2fffb; font-size: 30rpx; }
n { color: #86b9b8; font-size: 27rpx; }
n::before { content: '> '; color: var(--cyan); }
quote { color: #f6e27a; font-size: 27rpx; font-style: normal; }
choice {
  justify-content: flex-start;
  border: 1px solid rgba(94, 242, 224, 0.5);
  border-radius: 0;
  background: rgba(94, 242, 224, 0.07);
  color: #5ef2e0;
  font-size: 26rpx;
  text-align: left;
}
choice:hover { background: rgba(94, 242, 224, 0.2); }
choice[data-tone="danger"], choice[data-tone="risk"] { border-color: var(--pink); background: rgba(255, 111, 181, 0.1); color: #ff9dcc; }
@media (prefers-reduced-motion: no-preference) {
  scene d:last-child::after { content: ' ▌'; color: var(--cyan); animation: cursor 1.1s steps(1) infinite; }
}
`,
  tagConfig: {
    xmlv3: {
      featureLevel: 3,
      components: [
        {
          tag: 'readout',
          extends: 'card',
          description: 'What an instrument shows.',
          attributes: { unit: 'Name of the instrument', value: 'What it reads', state: 'A word' },
          defaults: { unit: 'SENSOR', value: '--', state: 'idle' },
          example: '<readout unit="TIDE" value="4.2 m" state="rising">Above the steps.</readout>',
          template: `<card padding="sm" gap="xs">
  <flex-layout justify="between" wrap="false"><text part="unit">{unit}</text><text part="state">[{state}]</text></flex-layout>
  <heading level="1" part="value">{value}</heading>
  <view part="note"><slot/></view>
</card>`,
          css: `
:host { border: 1px dashed rgba(94, 242, 224, 0.5); border-radius: 0; background: #03151a; font-family: Menlo, Consolas, 'Noto Sans Mono', monospace; }
part(unit) { color: #86b9b8; font-size: 24rpx; letter-spacing: 0.14em; }
part(state) { color: #ff6fb5; font-size: 24rpx; }
part(value) { color: #5ef2e0; font-variant-numeric: tabular-nums; text-shadow: 0 0 24rpx rgba(94, 242, 224, 0.55); }
part(note) { color: #a9d8d3; font-size: 26rpx; }`,
        },
      ],
    },
  },
}
