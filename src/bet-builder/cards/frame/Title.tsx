import type { ReactNode } from 'react';
import { Tag } from '#/design-system/shared/tags/Tag';
import { InformationButton } from '#/design-system/sportsbook/buttons/InformationButton';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logInfoButtonTappedThunk } from '../../analytics/cardEvents';

export const CardRow = ({ children }: { children: ReactNode }) => (
  <Row marginBottom="base" alignChildren="center" contentPosition="center">
    {children}
  </Row>
);

interface TitleProps {
  title?: string;
  accessibilityLabel?: string;
  titleNewIcon?: boolean;
  /** Explains the card. */
  showInfoModal?(): void;
  cardType?: string;
}

/** What a card is about. */
export function Title({ title, accessibilityLabel = title, titleNewIcon, showInfoModal, cardType }: TitleProps) {
  const dispatch = useStoreDispatch();
  if (!title) return null;
  function openInfo() {
    if (cardType) dispatch(logInfoButtonTappedThunk({ cardType }));
    showInfoModal?.();
  }
  return (
    <CardRow>
      {titleNewIcon && (
        <Tag title={QVLocalisedString('app.tags.new')} height={20} backgroundColour="success" align="center" />
      )}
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
        <InformationButton
          accessibilityLabel={QVLocalisedString('accessibility.information')}
          onInteraction={openInfo}
        />
      )}
    </CardRow>
  );
}
