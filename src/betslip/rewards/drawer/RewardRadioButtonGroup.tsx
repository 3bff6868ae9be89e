/*
 * Presents one reward as a bordered radio button without holding any state. The exported component
 * takes out what the button itself needs and passes the rest on as one item to the inner row,
 * which lays out the texts. The button's label is built apart from that row, from the same props,
 * so a change to the wording of one doesn't reach the other.
 */
import { RadioButton } from '#/design-system/shared/selection/RadioButton';
import { Tag } from '#/design-system/shared/tags/Tag';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { RewardMetaDataText } from '../pills/RewardMetaDataText';

interface RewardButtonItemProps {
  /** "Use Bonus Bet" */
  title: string;
  /** "$10" */
  value?: string;
  /** "$6": what a bonus bet has left when it has paid for the wager. */
  remaining?: string;
  /**
   * Shown only from 2 upwards, see countTokens.
   */
  numberOfTokens?: number;
  description?: string;
  expiry?: string;
  /** Who has it already. */
  use?: string;
}

interface RewardRadioButtonGroupProps extends RewardButtonItemProps {
  id: string;
  isSelected: boolean;
  isDisabled: boolean;
  onRadioButtonInteraction: () => void;
  testID?: string;
}

/**
 * The space after the word is part of the string because JSX drops whitespace at a line break. The
 * amount is nested so that it alone is bold.
 */
function RemainingAmount({ amount }: { amount: string }) {
  return (
    <Row alignChildren="center" gap="smallest">
      <Icon name="arrowAscendingRight" size={11} fill="copy" />
      <Text fontSize="smallcopy">
        {`${QVLocalisedString('generosity.betslip.remaining')} `}
        <Text fontVariation="bold">{amount}</Text>
      </Text>
    </Row>
  );
}

/**
 * A missing number counts as 1, and 1 or less gives undefined, so the row and the label both leave
 * the count out. With 3 tokens, the copy gets an amount of 3.
 */
const countTokens = (amount = 1) =>
  amount > 1 ? QVLocalisedString('generosity.betslip.availableCount', { amount }) : undefined;

/**
 * A remaining amount strikes the value through and stands beside it: "$10" crossed out, then "$6".
 * Without one the value stays plain.
 */
function RewardButtonItem({
  title,
  value,
  remaining = '',
  description,
  expiry,
  use,
  ...tokens
}: RewardButtonItemProps) {
  const count = countTokens(tokens.numberOfTokens);
  return (
    <Row fill alignChildren="center" gap="siblingSpace" paddingY="smallest">
      <Column fill gap="smallest">
        <Row alignChildren="center" gap="smaller" flexWrap="wrap">
          <Text shrink>
            {title}
            {value ? (
              <>
                {' '}
                <Text fontVariation="bold" textDecorationLine={remaining ? 'line-through' : 'none'}>
                  {value}
                </Text>
              </>
            ) : null}
          </Text>
          {remaining ? <RemainingAmount amount={remaining} /> : null}
          {count ? (
            <Text fontSize="tinycopy" fontVariation="condensed">
              {count}
            </Text>
          ) : null}
        </Row>
        <RewardMetaDataText description={description} expiry={expiry} />
      </Column>
      {use ? <Tag title={use} backgroundColour="boostBuilderInfoPanelBackground" align="center" /> : null}
    </Row>
  );
}

/** One reward to choose: what it is worth, what would be left of it, and who has it already. */
export function RewardRadioButtonGroup({
  id,
  isSelected,
  isDisabled,
  onRadioButtonInteraction,
  testID,
  ...item
}: RewardRadioButtonGroupProps) {
  // The default serves the label only, since item goes on to the row unchanged. Without it a
  // missing value would be read out as "undefined"; trim then removes the space that the empty
  // value leaves behind.
  const { title, value = '', numberOfTokens, description, use } = item;
  return (
    <RadioButton
      bordered
      id={id}
      label={[`${title} ${value}`.trim(), countTokens(numberOfTokens), description, use].filter(Boolean).join(', ')}
      isChecked={isSelected}
      disabled={isDisabled}
      onInteraction={onRadioButtonInteraction}
      testID={testID}
      render={
        <Row fill opacity={isDisabled ? 0.5 : 1}>
          <RewardButtonItem {...item} />
        </Row>
      }
    />
  );
}
