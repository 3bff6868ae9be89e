import { Row } from '#/design-system/sportsbook/layout/Row';
import { type BetKey, BetInputField } from '#/store/maths/betInput';
import { WagerField } from './WagerField';

interface BetInputsProps {
  betKey: BetKey;
  betName: string;
  isDisabled?: boolean;
}

/** What the customer pays for a bet and what they can win with it. */
export const BetInputs = (props: BetInputsProps) => (
  <Row gap="siblingSpace" alignChildren="start">
    <WagerField {...props} inputField={BetInputField.WAGER} />
    <WagerField {...props} inputField={BetInputField.TO_WIN} />
  </Row>
);
