import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { PromotionRecord, PromotionStep } from '../../model/promotionRecord';

const SIZE = 20;

const StepGroup = ({ title, steps }: { title: string; steps: readonly PromotionStep[] }) => (
  <Column gap="siblingSpace">
    <Text color="heading" fontSize="subheading" fontVariation="bold" accessibilityRole="header">
      {title}
    </Text>
    <Column gap="screenEdge">
      {steps.map(({ action, completed }, index) => (
        <Row
          key={action}
          alignChildren="center"
          gap="siblingSpace"
          accessible
          accessibilityRole="text"
          accessibilityLabel={completed ? action : `${index + 1}. ${action}`}
        >
          {completed ? (
            <Icon name="tickCircle" size={SIZE} fill="link" />
          ) : (
            <Circle size={SIZE} backgroundColor="neutral">
              <Text fontSize="smallcopy" fontVariation="bold">
                {index + 1}
              </Text>
            </Circle>
          )}
          <Text shrink>{action}</Text>
        </Row>
      ))}
    </Column>
  </Column>
);

/** What the customer has done for the reward, and what is left to do. */
export function Steps({ customerPromotionState }: Pick<PromotionRecord, 'customerPromotionState'>) {
  const { completed = [], incomplete = [] } = customerPromotionState?.groupedSteps ?? {};
  const copy = 'generosity.promotionsHub.promotionDetailsView';
  const leftTitle = QVLocalisedString(`${copy}.${completed.length > 0 ? 'remainingSteps' : 'stepsToQualify'}`);
  return (
    <>
      {completed.length > 0 && <StepGroup title={QVLocalisedString(`${copy}.completedSteps`)} steps={completed} />}
      {incomplete.length > 0 && <StepGroup title={leftTitle} steps={incomplete} />}
    </>
  );
}
