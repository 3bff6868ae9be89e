import { isWeb } from '#/config/platform/platformChecks';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row, type RowProps } from '#/design-system/sportsbook/layout/Row';
import type { TextStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { ScoreProps } from '#/live/model/scoreRecord';
import { createGetPlateDetails } from '#/live/model/situationSelectors';
import { useOwnSelector } from '#/store/useOwnSelector';

interface CountRowProps extends RowProps {
  label: string;
  slots: number;
  count: number;
  isOnCoupon: boolean;
}

const couponLabel: TextStyleProps = {
  fontSize: 'smallcopy',
  color: 'copy',
  ...(isWeb && { height: 12, top: 0 }),
};
const scoreboardLabel: TextStyleProps = {
  fontSize: 'tinycopy',
  color: 'subCopy',
  width: 8,
  // The rows stand close: a letter is no higher than its row.
  lineHeight: 11,
  height: 11,
};

function CountRow({ label, slots, count, isOnCoupon, ...props }: CountRowProps) {
  return (
    <Row alignChildren="center" accessible accessibilityLabel={`${count} ${label}`} {...props}>
      <Text textAlign="center" fontVariation="default" {...(isOnCoupon ? couponLabel : scoreboardLabel)}>
        {label}
      </Text>
      {Array.from({ length: slots }, (_, index) => (
        <Box
          key={index}
          width={5}
          height={5}
          borderRadius={5}
          marginLeft={2}
          backgroundColor={index < count ? 'radioChecked' : 'switchOff'}
        />
      ))}
    </Row>
  );
}

/** The balls, strikes and outs of a baseball game in placed bets, over box score and quick bets. */
export function BaseballPlateDetails({ isOnCoupon = false, ...props }: ScoreProps & { isOnCoupon?: boolean }) {
  const details = useOwnSelector(createGetPlateDetails, props);
  if (!details) return null;
  const { balls, strikes, outs } = details;
  const { BALLS, STRIKES, OUTS } = QVLocalisedString('inplay.abbreviations.BASEBALL');
  return (
    <Box direction={isOnCoupon ? 'row' : 'column'}>
      <CountRow label={BALLS} slots={4} count={balls} isOnCoupon={isOnCoupon} />
      <CountRow
        label={STRIKES}
        slots={3}
        count={strikes}
        isOnCoupon={isOnCoupon}
        marginX={isOnCoupon ? 'smaller' : 0}
      />
      <CountRow label={OUTS} slots={3} count={outs} isOnCoupon={isOnCoupon} />
    </Box>
  );
}
