import { expect, test } from 'vitest';
import { getTheme } from '#/config/theme/sportsbook/availableThemes';
import { colorRGB } from '../../styles/ColorRGB';
import { createStyleResolver } from '../../styles/createStyleResolver';
import type { BoxStyleProps, TextStyleProps } from './styleProps';
import { boxTable, textTable } from './stylePropTable';

const theme = getTheme('DARK');
const { backgroundColors, borderColors, textColors } = theme;

test.each<[BoxStyleProps, object]>([
  [
    { fill: true, grow: false, shrink: true },
    { flex: 1, flexShrink: 1 },
  ],
  [
    { ratio: '42%', width: '100%', minHeight: 44 },
    { flexBasis: '42%', width: '100%', minHeight: 44 },
  ],
  [
    { direction: 'row', alignChildren: 'start', alignSelf: 'end' },
    { flexDirection: 'row', alignItems: 'flex-start', alignSelf: 'flex-end' },
  ],
  [{ contentPosition: 'end', contentDistribution: 'space-between' }, { justifyContent: 'space-between' }],
  [
    { padding: 'screenEdge', marginX: 'auto', marginTop: 3 },
    { padding: theme.spacing.screenEdge, marginHorizontal: 'auto', marginTop: 3 },
  ],
  [
    { absolute: true, top: 'small', left: '50%', zIndex: 20 },
    { position: 'absolute', top: 12, left: '50%', zIndex: 20 },
  ],
  [
    { backgroundColor: 'content', borderColor: 'default' },
    { backgroundColor: backgroundColors.content, borderColor: borderColors.default },
  ],
  [
    { backgroundColor: '#0070EB', borderColor: colorRGB('content') },
    { backgroundColor: '#0070EB', borderColor: 'content' },
  ],
  [{ borderTopRadius: 'bottomSheet' }, { borderTopLeftRadius: 16, borderTopRightRadius: 16 }],
  [{ shadow: { orientation: 'up', blur: 4 } }, { boxShadow: '0px -2px 4px #0000002E' }],
  [{ shadow: { orientation: 'left', blur: 6 } }, { boxShadow: '-3px 0px 6px #0000002E' }],
  [
    { interactionEnabled: false, overflow: 'hidden' },
    { pointerEvents: 'none', overflow: 'hidden' },
  ],
])('a container takes %j', (props, style) => {
  expect(createStyleResolver(boxTable)(theme, { ...props, testID: 'kept' })).toEqual({
    style,
    rest: { testID: 'kept' },
  });
});

test.each<[TextStyleProps, object]>([
  [
    { color: 'link', fontSize: 'heading', lineHeight: 'default' },
    { color: textColors.link, fontSize: theme.fontSizes.heading, lineHeight: 17.5 },
  ],
  [
    { color: colorRGB('white'), fontSize: 11, marginLeft: 'smaller' },
    { color: 'white', fontSize: 11, marginLeft: 4 },
  ],
])('a text takes %j', (props, style) => {
  expect(createStyleResolver(textTable)(theme, props).style).toEqual(style);
});
