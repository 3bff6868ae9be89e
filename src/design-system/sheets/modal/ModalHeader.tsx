import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { CopyKey } from '#/config/copy/QVLocalisedString';
import { roomForText } from '#/config/theme/textScale';
import { CloseButton } from '../../sportsbook/buttons/CloseButton';
import { Column } from '../../sportsbook/layout/Column';
import { Row } from '../../sportsbook/layout/Row';
import { Touchable } from '../../sportsbook/press/Touchable';
import type { BackgroundColor, Space, TextColor } from '../../sportsbook/styles/styleProps';
import { Text } from '../../sportsbook/text/Text';

interface ModalHeaderProps {
  title: string;
  /** Of the close control, which is missing without it. */
  closeButtonAction?: () => void;
  /** Copy keys. With a text the control has no icon. */
  closeButtonText?: CopyKey;
  closeButtonLabel?: CopyKey;
  closeButtonTestID?: string;
  /** Takes the place of the close control. */
  closeElement?: ReactNode;
  /** At the leading edge, before the title. */
  startElement?: ReactNode;
  /** It grows with the customer's texts. */
  height?: number;
  marginTop?: Space;
  showDivider?: boolean;
  alignHeader?: 'center';
  fontColor?: TextColor;
  backgroundColor?: BackgroundColor;
  /** Laid out over the whole header in place of the title. */
  children?: ReactNode;
}

type CloseControlProps = Pick<
  ModalHeaderProps,
  'closeButtonText' | 'closeButtonLabel' | 'closeButtonTestID' | 'fontColor'
> & {
  onClose: () => void;
};

function CloseControl({
  closeButtonText,
  closeButtonLabel = closeButtonText ?? 'modal.closeButton.label',
  closeButtonTestID,
  fontColor,
  onClose,
}: CloseControlProps) {
  const accessibilityLabel = QVLocalisedString(closeButtonLabel);
  if (!closeButtonText) {
    return (
      <CloseButton
        color={fontColor}
        accessibilityLabel={accessibilityLabel}
        testID={closeButtonTestID}
        onInteraction={onClose}
      />
    );
  }
  return (
    <Touchable
      effect="opacity"
      minWidth={44}
      minHeight={44}
      // A word ends where the page's texts do; an icon has room of its own.
      paddingRight="siblingSpace"
      alignChildren="center"
      contentPosition="center"
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      testID={closeButtonTestID}
      onInteraction={onClose}
    >
      <Text fontVariation="bold" color={fontColor ?? 'link'}>
        {QVLocalisedString(closeButtonText)}
      </Text>
    </Touchable>
  );
}

/** The title bar of a modal screen or a sheet. */
export function ModalHeader({
  title,
  closeButtonAction,
  closeElement,
  startElement,
  height = 52,
  marginTop,
  showDivider = true,
  alignHeader,
  fontColor,
  backgroundColor = 'content',
  children,
  ...closeControl
}: ModalHeaderProps) {
  const isCentred = alignHeader === 'center';
  return (
    <Column marginTop={marginTop} backgroundColor={backgroundColor}>
      <Row
        height={roomForText(height)}
        alignChildren="center"
        paddingLeft="screenEdge"
        paddingRight="siblingSpace"
        gap="siblingSpace"
      >
        {children ? (
          <Row alignChildren="center" pointerEvents="box-none" style={StyleSheet.absoluteFill}>
            {children}
          </Row>
        ) : (
          <>
            {(isCentred || startElement) && (
              <Row fill minWidth={44}>
                {startElement}
              </Row>
            )}
            <Text
              shrink
              numberOfLines={2}
              fontSize="subheading"
              lineHeight="large"
              fontVariation="bold"
              color={fontColor ?? 'heading'}
              textAlign={alignHeader}
              accessibilityRole="header"
            >
              {title}
            </Text>
          </>
        )}
        <Row fill minWidth={44} contentPosition="end" pointerEvents="box-none">
          {closeElement ??
            (closeButtonAction && <CloseControl {...closeControl} fontColor={fontColor} onClose={closeButtonAction} />)}
        </Row>
      </Row>
      {showDivider && <Row height={1} backgroundColor="rowDivider" />}
    </Column>
  );
}
