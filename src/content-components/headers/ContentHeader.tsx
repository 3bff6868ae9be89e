import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import { Box, HeaderText } from '#/design-system/talvora';

export const ContentHeaderVariant = { DEFAULT: 'DEFAULT', COMPETITION: 'COMPETITION' } as const;
export type ContentHeaderVariant = (typeof ContentHeaderVariant)[keyof typeof ContentHeaderVariant];

interface ContentHeaderProps {
  title: string;
  variant?: ContentHeaderVariant;
  includeBottomBorder?: boolean;
  borderColor?: ColorToken;
  borderWidth?: number;
}

/** The title of a page's section, or the smaller one of a competition in it. */
export function ContentHeader({
  title,
  variant = ContentHeaderVariant.DEFAULT,
  includeBottomBorder = false,
  borderColor = 'borderSubtle',
  borderWidth = 1,
}: ContentHeaderProps) {
  const isCompetition = variant === ContentHeaderVariant.COMPETITION;
  return (
    <>
      <Box
        width="100%"
        px="space4"
        py={isCompetition ? 'space3' : 'space4'}
        bg={isCompetition ? 'backgroundAccent' : 'backgroundSurface'}
      >
        <HeaderText size={isCompetition ? 'sm' : 'lg'} color="contentStrong" accessibilityRole="header">
          {title}
        </HeaderText>
      </Box>
      {includeBottomBorder && (
        <Box
          width="100%"
          borderBottomWidth={borderWidth}
          borderColor={borderColor}
          testID="content-header-bottom-border"
        />
      )}
    </>
  );
}
