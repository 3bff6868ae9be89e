/*
 * Sets a picture beside a name and an optional second line. Icon and player image exclude each
 * other: the icon needs a src and no multiImageIconProps, the image a playerImageUrl and no
 * iconProps, so with both objects given neither is drawn. Above a second line the name has one
 * line; otherwise linesBesidePrices gives three lines to a size of 10.5 and two to 11 or 14, the
 * same limit by which the size was chosen.
 */
import { BodyText, Box, Flex } from '#/design-system/talvora';
import { PlayerImage } from '../players/PlayerImage';
import { Icon } from '../theme/Icon';
import { linesBesidePrices } from './fittingNameSize';
import { MarketLabelMainText } from './MarketLabelMainText';
import type { MarketLabelProps } from './runnerDetails';

/** What a row of a market is: a team or a player, with a picture and a second line where there are any. */
export function MarketLabel({
  label,
  subText,
  subTextIndicator,
  textVariant,
  fontSize,
  iconProps,
  multiImageIconProps,
  ranking,
}: MarketLabelProps) {
  // Headings are centred with an icon of 16, other labels start at the left with one of 32. A size
  // within iconProps wins over both, because the props are spread last.
  const isHeading = textVariant === 'label';
  return (
    <Flex
      height="100%"
      py="space05"
      bg="backgroundSurface"
      align="center"
      justify={isHeading ? 'center' : 'flex-start'}
    >
      {iconProps?.src && !multiImageIconProps && (
        <Box mr="space2" alignItems="center">
          <Icon width={isHeading ? 16 : 32} height={isHeading ? 16 : 32} {...iconProps} />
        </Box>
      )}
      {multiImageIconProps?.playerImageUrl && !iconProps && (
        <Box mr={14}>
          <PlayerImage additonalImageLeftValue={28} additonalImageSize={24} {...multiImageIconProps} />
        </Box>
      )}
      <Box mr="space025" flexShrink={1}>
        <MarketLabelMainText
          textVariant={textVariant}
          fontSize={fontSize}
          label={label}
          ranking={ranking}
          numberOfLines={subText ? 1 : linesBesidePrices(fontSize)}
        />
        {subText && (
          <BodyText
            size="sm"
            fontFamily="metadataMedium"
            lineHeight={12}
            color="contentSubtle"
            numberOfLines={1}
            ellipsizeMode="tail"
          >
            {subTextIndicator && (
              <BodyText size="sm" fontFamily="metadataMedium" lineHeight={12} strong>{`${subTextIndicator} `}</BodyText>
            )}
            {subText}
          </BodyText>
        )}
      </Box>
    </Flex>
  );
}
