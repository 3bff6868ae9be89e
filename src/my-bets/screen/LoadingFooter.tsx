import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

interface LoadingFooterProps {
  showLoading: boolean;
  error: boolean;
  /** There are bets, but the filter lets none through. */
  isFilteredOut: boolean;
  requestMoreBets: () => void;
}

/** Below the bets: whether older ones are on their way, or have to be asked for again. */
export function LoadingFooter({ showLoading, error, isFilteredOut, requestMoreBets }: LoadingFooterProps) {
  if (error) {
    return (
      <Touchable
        accessibilityRole="button"
        alignChildren="center"
        paddingY="small"
        minHeight={44}
        marginBottom={30}
        gap="smaller"
        onInteraction={requestMoreBets}
      >
        <Text color="copy">{QVLocalisedString('myBets.error.heading')}</Text>
        <Row alignChildren="center" gap="smaller">
          <Icon name="refresh" size={17} fill="link" />
          <Text color="link">{QVLocalisedString('myBets.error.tryAgain')}</Text>
        </Row>
      </Touchable>
    );
  }
  if (showLoading) {
    return (
      <Row height={100} alignChildren="center" contentPosition="center">
        <ProgressView />
      </Row>
    );
  }
  if (!isFilteredOut) return null;
  return (
    <Text color="subCopy" textAlign="center" margin="large">
      {QVLocalisedString('myBets.cashoutFilter.none')}
    </Text>
  );
}
