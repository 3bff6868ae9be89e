import LocalisedString from '#/config/copy/LocalisedString';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import type { TypographyRole } from '#/config/theme/tokens/typographyRoles';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { AnimatableView } from '#/design-system/sportsbook/motion/AnimatableView';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { BodyText } from '#/design-system/talvora/text/BodyText';
import { FAST_BET_HEADER_HEIGHT } from './FastBetTitle';

type SummaryStyleType = 'bab' | 'myBets';

interface SummaryStyles {
  numberOfLines: number;
  fontSize: TypographyRole;
  lineHeight?: TypographyRole;
  color: ColorToken;
}

/** How the line that sums up a bet is set, by where it stands. */
function getSummaryStyles(styleType?: SummaryStyleType): SummaryStyles {
  const color = 'contentDefault';
  if (styleType === 'bab') {
    return { numberOfLines: 1, fontSize: 'bodyXSmallRegular', lineHeight: 'bodyXSmallRegular', color };
  }
  return { numberOfLines: styleType === 'myBets' ? 2 : 1, fontSize: 'bodySmallRegular', color };
}

/** What is wrong with the selections, with an invitation to look at them. */
const FastBetHeaderError = ({ error }: { error: string }) => (
  <Text shrink textAlign="right" fontSize="smallcopy">
    {`${error}\u00A0`}
    <Text fontSize="smallcopy" color="link">
      {LocalisedString('betslip.error.viewSelections')}
    </Text>
  </Text>
);

const getToggleLabel = (isExpanded: boolean) =>
  LocalisedString(isExpanded ? 'betslip.fastbet.collapseFastBet' : 'betslip.fastbet.expandFastBet');

interface FastBetDetailsToggleProps {
  isExpanded: boolean;
  onInteraction(): void;
}

/** Shows or hides what stands below the header. */
const FastBetDetailsToggle = ({ isExpanded, onInteraction }: FastBetDetailsToggleProps) => (
  <Touchable
    width={44}
    height={48}
    alignChildren="center"
    contentPosition="center"
    accessible
    accessibilityRole="button"
    accessibilityState={{ expanded: isExpanded }}
    accessibilityLabel={getToggleLabel(isExpanded)}
    testID="fast-bet-details-toggle"
    onInteraction={onInteraction}
  >
    <Icon
      name={isExpanded ? 'arrowDown' : 'arrowUp'}
      width={36}
      height={20}
      fill="link"
      testID="fast-bet-collapse-icon"
    />
  </Touchable>
);

interface FastBetHeaderSummaryProps {
  /** What the bet would win. */
  title: string;
  subtitle?: string;
  subtitleColor?: ColorToken;
  /** False while the bet is priced. */
  isVisible: boolean;
  error?: string;
  isExpanded: boolean;
  isExpandable?: boolean;
  styleType?: SummaryStyleType;
  onInteraction(): void;
  onErrorInteraction(): void;
  /** Where it isn't the same as a press on the summary. */
  onToggle?(): void;
  accessibilityLabel?: string;
}

/** The right half of the header: what the bet would win, or why it can't be placed. */
export function FastBetHeaderSummary(props: FastBetHeaderSummaryProps) {
  const { title, subtitle, isVisible, error, isExpanded, isExpandable = true, styleType } = props;
  const { onInteraction, onErrorInteraction, onToggle = onInteraction } = props;
  const { numberOfLines, fontSize, lineHeight, color } = getSummaryStyles(styleType);
  // A press on an error leads to the betslip; one on the summary folds the panel, unless the caller says otherwise.
  const action = error
    ? LocalisedString('betslip.betActionButton.goToNamedBetslip', { betslipName: 'Kelvora' })
    : [title, getToggleLabel(isExpanded)].filter(Boolean).join(', ');
  return (
    // The arrow stands beside the area that is pressed: a button holds no other.
    <Row fill alignChildren="center" contentPosition="end">
      <Touchable
        fill
        direction="row"
        minHeight={FAST_BET_HEADER_HEIGHT}
        paddingY="smaller"
        alignChildren="center"
        contentPosition="end"
        accessibilityRole="button"
        accessibilityLabel={props.accessibilityLabel ?? action}
        accessibilityHint={error}
        onInteraction={error ? onErrorInteraction : onInteraction}
      >
        <AnimatableView isVisible={isVisible} style={{ flexShrink: 1 }}>
          {error ? (
            <FastBetHeaderError error={error} />
          ) : (
            <>
              <BodyText
                size="sm"
                lineHeight="bodyXSmallRegular"
                color={color}
                textAlign="right"
                testID="bet-preview-text"
              >
                {title}
              </BodyText>
              {subtitle ? (
                <BodyText
                  fontSize={fontSize}
                  lineHeight={lineHeight}
                  color={props.subtitleColor ?? color}
                  numberOfLines={numberOfLines}
                  textAlign="right"
                  testID="sgp-summary"
                >
                  {subtitle}
                </BodyText>
              ) : null}
            </>
          )}
        </AnimatableView>
      </Touchable>
      {!error && isExpandable && <FastBetDetailsToggle isExpanded={isExpanded} onInteraction={onToggle} />}
    </Row>
  );
}
