import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { withoutMargins } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Row } from '#/design-system/sportsbook/layout/Row';

interface ChooseYourRewardFooterProps {
  handleOnInteractionConfirmationButton(): void;
  isDisabled: boolean;
  isLoading: boolean;
  text: string;
}

export const ChooseYourRewardFooter = ({
  handleOnInteractionConfirmationButton,
  isDisabled,
  isLoading,
  text,
}: ChooseYourRewardFooterProps) => (
  <Row
    width="100%"
    backgroundColor="plain"
    borderTopWidth={1}
    borderTopColor="modal"
    paddingTop="siblingSpace"
    paddingX="siblingSpace"
    paddingBottom="large"
  >
    <Button
      {...withoutMargins}
      type="secondary"
      width="100%"
      minHeight={50}
      fontSize="subheading"
      text={text}
      accessibilityLabel={text}
      disabled={isDisabled}
      onInteraction={handleOnInteractionConfirmationButton}
    >
      {isLoading ? <ProgressView /> : undefined}
    </Button>
  </Row>
);
