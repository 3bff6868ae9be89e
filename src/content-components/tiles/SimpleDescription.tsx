import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import type { RawColor } from '#/design-system/styles/ColorRGB';
import { BodyText, Box, HeaderText } from '#/design-system/talvora';

interface SimpleDescriptionProps {
  heading: string;
  subheading?: string;
  body: string;
  backgroundColor?: ColorToken | RawColor;
}

export const SimpleDescription = ({
  heading,
  subheading,
  body,
  backgroundColor = 'backgroundSurface',
}: SimpleDescriptionProps) => (
  <Box width="100%" p="space4" bg={backgroundColor}>
    <HeaderText size="sm" color="contentStrong" mb="space2">
      {heading}
    </HeaderText>
    {!!subheading && (
      <HeaderText size="md" fontWeight="bodyMediumStrong" testID="subheading">
        {subheading}
      </HeaderText>
    )}
    <BodyText size="md" color="contentDefault">
      {body}
    </BodyText>
  </Box>
);
