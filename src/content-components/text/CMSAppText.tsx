/*
 * Draws portable text in a padded, full-width box. Colour names are looked up in the surrounding
 * theme first, and the resulting text colour is built into the component map that the renderer
 * uses for each part of the text.
 */
import { PortableText, type PortableTextBlock } from '@portabletext/react';
import type { ColorToken, SpaceToken } from '#/config/theme/tokens/themeTypes';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { Box } from '#/design-system/talvora';
import { useExtendedTheme } from '../theme/useExtendedTheme';
import { getPortableTextComponentsMap } from './getPortableTextComponentsMap';

interface CMSAppTextProps {
  text: PortableTextBlock[];
  textColor?: ColorToken;
  backgroundColor?: ColorToken;
  paddingX?: SpaceToken;
  paddingY?: SpaceToken;
}

/** A text that editors have written, with its headings, lists and emphases. */
export function CMSAppText({
  text,
  textColor = 'contentDefault',
  backgroundColor = 'backgroundTransparent',
  paddingX = 'space3',
  paddingY = 'space3',
}: CMSAppTextProps) {
  const { colors } = useExtendedTheme();
  // A name that the surrounding theme doesn't have gives `undefined`; the default role then takes
  // over, so the text keeps a colour.
  const color = colors[textColor] ?? colors.contentDefault;
  const ground = colors[backgroundColor] ?? colors.backgroundTransparent;
  return (
    <Box width="100%" justifyContent="center" gap="space2" px={paddingX} py={paddingY} bg={colorRGB(ground)}>
      <PortableText value={text} components={getPortableTextComponentsMap(colorRGB(color))} />
    </Box>
  );
}
