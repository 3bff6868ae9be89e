import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { CloseButton } from '#/design-system/sportsbook/buttons/CloseButton';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { QVProModalContent } from '../../model/membershipContent';

const CLOSE_CONTROL_SIZE = 44;

interface QVProModalProps {
  backgroundImage?: QVProModalContent['backgroundImage'];
  /** Above the text. */
  header: ReactNode;
  close(): void;
  children: ReactNode;
}

/** The panel in which the paid membership speaks to the customer. It closes by its own control only. */
export function QVProModal({ backgroundImage, header, close, children }: QVProModalProps) {
  const { spacing } = useStyleTheme();
  const { top, bottom } = useSafeInsets();
  return (
    <Column
      marginX="base"
      marginTop={top + spacing.larger}
      marginBottom={bottom + spacing.larger}
      shrink
      overflow="hidden"
      backgroundColor="qvProInterstitial"
      borderWidth={1}
      borderColor="qvPro"
      borderRadius="bottomSheet"
    >
      <Image src={backgroundImage?.url} resizeMode="cover" style={StyleSheet.absoluteFill} aria-hidden />
      <Column
        alignChildren="center"
        marginTop="large"
        marginBottom="siblingSpace"
        marginX={CLOSE_CONTROL_SIZE + spacing.base}
      >
        {header}
      </Column>
      {children}
      <Column absolute top="siblingSpace" right="siblingSpace">
        <CloseButton
          color="copyDarkBackground"
          iconSize={34}
          effect="none"
          underlayColor="primaryAccent"
          borderRadius={CLOSE_CONTROL_SIZE / 2}
          backgroundColor="qvProInterstitialClose"
          accessibilityLabel={QVLocalisedString('generosity.qvPro.interstitial.accessibilityLabel')}
          onInteraction={close}
        />
      </Column>
    </Column>
  );
}
