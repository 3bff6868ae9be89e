import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { capitalise } from '#/config/text/displayWords';
import { ModalType } from '../../analytics/cardEvents';
import { OBPModal, useOBPModal } from '../sheet/OBPModal';
import { SheetOption } from '../sheet/SheetOption';
import { getPeriodDescription } from './periodTexts';

interface PeriodLineProps {
  cardType: string | undefined;
  /** Those that the card offers. */
  periods: readonly { id: string; description?: string }[];
  selectedPeriod: string | undefined;
  onSelect(periodId: string): void;
}

/** The part of the game that a card is about; a press offers the others. */
export function PeriodLine({ cardType, periods, selectedPeriod, onSelect }: PeriodLineProps) {
  const { obpModalRef, showOBPModal, hideOBPModal } = useOBPModal(ModalType.Periods, cardType);
  const text = getPeriodDescription(cardType, periods.find(({ id }) => id === selectedPeriod)?.description);
  if (!text) return null;
  if (periods.length < 2) return <Text marginBottom="small">{text}</Text>;
  return (
    <Row marginBottom="small">
      <Touchable
        direction="row"
        gap="smallest"
        alignChildren="center"
        minHeight={44}
        paddingX="siblingSpace"
        borderWidth={1}
        borderRadius={22}
        borderColor="selections"
        onInteraction={showOBPModal}
        accessibilityRole="button"
        accessibilityLabel={text}
        accessibilityHint={QVLocalisedString('obp.accessibility.period.hint')}
      >
        <Text>{text}</Text>
        <Icon name="arrowDown" width={14} height={14} fill="link" />
      </Touchable>
      <OBPModal type="periods" obpModalRef={obpModalRef} hideOBPModal={hideOBPModal}>
        {periods.map(({ id, description = '' }) => (
          <SheetOption
            key={id}
            label={capitalise(description)}
            isSelected={id === selectedPeriod}
            onSelect={() => {
              if (id !== selectedPeriod) onSelect(id);
              hideOBPModal();
            }}
          />
        ))}
      </OBPModal>
    </Row>
  );
}
