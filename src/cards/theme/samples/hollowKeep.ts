import type { RoleTheme } from '../roleTheme'

/** Lamplight on old stone. */
export const hollowKeep: RoleTheme = {
  css: `
:root {
  --vx-text-fallback: #e9dfd0;
  --vx-speaker-color: #f2b45c;
  --vx-dialogue-color: #fbf1de;
  --vx-narration-color: #cdbfae;
  --vx-quote-color: #9fd6bd;
  --vx-form-bg: linear-gradient(180deg, rgba(58, 41, 30, 0.72), rgba(28, 21, 20, 0.72));
  --vx-form-border: rgba(242, 180, 92, 0.28);
  --vx-form-field-bg: rgba(0, 0, 0, 0.32);
  --vx-form-control-accent: #f2b45c;
  --vx-form-submit-bg: linear-gradient(180deg, #f6c777, #c9843a);
  --vx-panel-bg: rgba(48, 36, 29, 0.62);
  --vx-panel-border-color: rgba(242, 180, 92, 0.26);
  --vx-layout-surface-bg: rgba(48, 36, 29, 0.62);
  --vx-layout-surface-border: rgba(242, 180, 92, 0.24);
}
scene {
  position: relative;
  padding: 34rpx 32rpx 30rpx;
  border: 1px solid rgba(242, 180, 92, 0.34);
  border-radius: 10rpx;
  outline: 1px solid rgba(242, 180, 92, 0.16);
  outline-offset: -12rpx;
  background:
    radial-gradient(120% 60% at 50% 0%, rgba(242, 160, 70, 0.2), transparent 70%),
    linear-gradient(180deg, #2a201c, #17120f);
  font-family: 'Iowan Old Style', Palatino, Georgia, 'Noto Serif', 'Songti SC', serif;
}
scene[data-mood="tense"] {
  background:
    radial-gradient(120% 60% at 50% 0%, rgba(214, 74, 46, 0.3), transparent 70%),
    linear-gradient(180deg, #2c1715, #150d0d);
}
scene[data-mood="mystery"] {
  background:
    radial-gradient(120% 60% at 50% 0%, rgba(94, 168, 140, 0.24), transparent 70%),
    linear-gradient(180deg, #1a2421, #0f1413);
}
speaker {
  padding: 0;
  border: 0;
  background: none;
  font-size: 25rpx;
  font-weight: 700;
  letter-spacing: 0.12em;
  text-transform: uppercase;
}
n { color: #cdbfae; font-size: 31rpx; line-height: 1.72; }
d { font-size: 34rpx; }
quote { color: #9fd6bd; }
choice {
  justify-content: flex-start;
  gap: 18rpx;
  border-radius: 8rpx;
  border-color: rgba(242, 180, 92, 0.3);
  background: linear-gradient(180deg, rgba(74, 54, 41, 0.78), rgba(40, 30, 25, 0.78));
  color: #f6e6cb;
  text-align: left;
}
choice::before { content: '◆'; color: #f2b45c; font-size: 22rpx; }
choice[data-tone="clue"]::before { color: #7fd0ae; }
choice[data-tone="risk"]::before, choice[data-tone="danger"]::before { color: #f07a58; }
panel, form { border-radius: 10rpx; }
panel-title { letter-spacing: 0.06em; }
`,
  tagConfig: {
    xmlv3: {
      featureLevel: 3,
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
          defaults: { name: '?', danger: '◆', label: 'Danger' },
          example: '<room-card name="The Cellar" danger="◆◆">It is colder here.</room-card>',
          template: `<card padding="md" gap="xs">
  <flex-layout justify="between" wrap="false">
    <heading level="4" part="name">{name}</heading>
    <badge part="danger">{label} {danger}</badge>
  </flex-layout>
  <view part="told"><slot/></view>
</card>`,
          css: `
:host { margin: 0 0 20rpx; border: 0; border-left: 6rpx solid #f2b45c; border-radius: 4rpx; background: rgba(0, 0, 0, 0.26); }
part(name) { color: #fbf1de; }
part(danger) { border-color: rgba(240, 122, 88, 0.5); background: rgba(240, 122, 88, 0.14); color: #ff9f80; white-space: nowrap; }
part(told) { color: #d8cab7; font-size: 30rpx; line-height: 1.65; }`,
        },
      ],
    },
  },
}
