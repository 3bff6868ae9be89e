import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logInfoButtonTappedThunk } from '../../analytics/cardEvents';

interface TitleProps {
  title?: string;
  accessibilityLabel?: string;
  /** Explains the card. */
  showInfoModal?(): void;
  cardType?: string;
}

/** What a card is about. */
export function Title({ title, accessibilityLabel = title, showInfoModal, cardType }: TitleProps) {
  const dispatch = useStoreDispatch();
  if (!title) return null;
  function openInfo() {
    if (cardType) dispatch(logInfoButtonTappedThunk({ cardType }));
    showInfoModal?.();
  }
  return (
    <Row marginBottom="base" alignChildren="center" contentPosition="center">
      <Text
        fontSize="subheading"
        fontVariation="bold"
        color="heading"
        marginX="siblingSpace"
        shrink
        accessibilityRole="header"
        accessibilityLabel={accessibilityLabel}
      >
        {title}
      </Text>
      {showInfoModal && (
        // No higher than the title: its touches reach further.
        <Touchable
          marginTop="smallest"
          hitSlop={27}
          accessibilityRole="button"
          accessibilityLabel={QVLocalisedString('accessibility.information')}
          onInteraction={openInfo}
        >
          <Icon name="information" size={17} fill="link" />
        </Touchable>
      )}
    </Row>
  );
}
