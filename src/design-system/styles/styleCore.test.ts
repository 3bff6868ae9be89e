/*
 * Checks the look-ups of the style core without drawing a component, against literal token names
 * or the very rows of `tokenMaps`. The cases run from type style names and fallback rows, through
 * the order of interaction states, to whole component looks and the small helpers.
 */
import { describe, expect, test } from 'vitest';
import { resolveInteractionState } from './interactionState';
import { styleResolvers } from './styleResolvers';
import { styleUtils } from './styleUtils';
import { tokenMappers } from './tokenMappers';
import { tokenMaps } from './tokenMaps';

test('names type styles by size, weight and decoration', () => {
  const { typographyBody, typographyHeader, typographyMeta, typographyButton } = tokenMappers;
  expect(typographyBody()).toBe('bodyMediumRegular');
  expect(typographyBody({ size: 'sm', strong: true, strikethrough: true })).toBe('bodySmallStrongStrikethrough');
  expect(typographyBody({ size: ['sm', 'lg'] })).toEqual(['bodySmallRegular', 'bodyLargeRegular']);
  // `toBe` fails on an array, so this holds a list of one to giving a plain name.
  expect(typographyBody({ size: ['xl'] })).toBe('bodyXLargeRegular');
  expect(typographyButton({ size: 'sm', strong: true })).toBe('buttonSmallStrong');
  expect(typographyHeader({ size: 'xxl' })).toBe('headingXxLarge');
  expect(typographyMeta()).toBe('metadataMedium');
});

test('falls back to a row that exists', () => {
  // There is no `xl` checkbox, so the `md` row answers; `toBe` asks for the same object, not an
  // equal copy.
  expect(tokenMappers.checkbox('xl')).toBe(tokenMaps.checkbox.md);
  expect(tokenMappers.input('focused')).toBe(tokenMaps.input.base);
  expect(tokenMappers.toast()).toBe(tokenMaps.toast.neutral);
  expect(tokenMappers.progressBar()).toBe(tokenMaps.progressBar.positive);
});

// The first three rows set the winning flag together with the next weaker one, so exchanging those
// checks in `resolveInteractionState` fails here.
test.each([
  [{ disabled: true, loading: true }, 'disabled'],
  [{ loading: true, active: true }, 'loading'],
  [{ active: true, hover: true, focus: true }, 'active'],
  [{ hover: true, focus: true }, 'hoverFocus'],
  [{ focus: true }, 'focus'],
  [{}, 'base'],
])('%j shows as %s', (interaction, state) => {
  expect(resolveInteractionState(interaction)).toBe(state);
});

describe('looks of components', () => {
  test('a pressed button takes the pressed colours of its variant; overrides win', () => {
    const look = styleResolvers.button({ variant: 'tertiary', active: true }, { contentColour: 'coreRed' });
    expect(look).toMatchObject({ colour: 'componentButtonTertiaryBackgroundActive', contentColour: 'coreRed' });
  });

  test('an insight is drawn in the warning colours', () => {
    // `toMatchObject` passes over the other fields of the look, such as its height of 18.
    expect(styleResolvers.tag({ intent: 'insight', variant: 'outline' })).toMatchObject({
      colour: 'systemWarningBackgroundSubtle',
      contentColour: 'systemWarningContentOnSubtle',
      borderColor: 'systemWarningBackgroundDefault',
    });
  });
});

test('converts flex values and picks what is set', () => {
  expect(styleUtils.convertFlexValue(['start', 'center', 'end'])).toEqual(['flex-start', 'center', 'flex-end']);
  expect(styleUtils.convertFlexValue(undefined)).toBe('');
  // 0 is falsy but set, so the fallback of 5 stays unused.
  expect(styleUtils.getFallbackValue([null, undefined, 0], 5)).toBe(0);
  // Plain objects inherit `toString`, so an unguarded look-up would return a function instead of
  // nothing.
  expect(styleUtils.getIconSize('toString')).toBeUndefined();
});
