import { StyleSheet } from 'react-native';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { Box, ButtonText, Image, Touchable } from '#/design-system/talvora';

export const CTA_BANNER_BUTTON_HEIGHT = 34;
export const CTA_BANNER_BUTTON_MAX_WIDTH = 120;

interface CTABannerProps {
  imageUrl: string;
  /** What a banner without button says to a screen reader. */
  title?: string;
  button: boolean;
  buttonText: string;
  /** Green for anything but "blue". */
  buttonColor?: string;
  onInteraction: () => void;
  testID: string;
}

const Picture = ({ imageUrl }: { imageUrl: string }) => (
  <Image src={imageUrl} resizeMode="cover" style={StyleSheet.absoluteFill} />
);

/** A picture that leads somewhere, by itself or with a button; as large as its place. */
export function CTABanner({ imageUrl, title, button, buttonText, buttonColor, onInteraction, testID }: CTABannerProps) {
  const size = { width: '100%', height: '100%', overflow: 'hidden', testID } as const;
  if (!button) {
    return (
      <Touchable
        {...size}
        accessibilityRole="button"
        accessibilityLabel={title || 'Banner'}
        onPress={() => onInteraction()}
      >
        <Picture imageUrl={imageUrl} />
      </Touchable>
    );
  }
  return (
    <Box {...size} alignItems="flex-end" justifyContent="center" px="space4">
      <Picture imageUrl={imageUrl} />
      {buttonText !== '' && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={buttonText}
          height={CTA_BANNER_BUTTON_HEIGHT}
          maxWidth={CTA_BANNER_BUTTON_MAX_WIDTH}
          justifyContent="center"
          px="space4"
          borderRadius="borderRadius010"
          // The blue of links, in the shade that carries white in both modes.
          bg={buttonColor === 'blue' ? 'coreBlueD1' : 'coreGreen'}
          hitSlop={touchSlop(CTA_BANNER_BUTTON_HEIGHT)}
          onPress={() => onInteraction()}
        >
          <ButtonText size="lg" color="coreWhite" numberOfLines={1} ellipsizeMode="tail">
            {buttonText}
          </ButtonText>
        </Touchable>
      )}
    </Box>
  );
}
