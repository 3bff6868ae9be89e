import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { isNative } from '#/config/platform/platformChecks';
import { Column, Row, Text } from '#/design-system/sportsbook';
import { Link } from '#/navigation/links/Link';
import type { RouteParams } from '#/navigation/router/routerTypes';
import { withoutBet } from '#/navigation/routes/linkParams';
import { labelCase } from '#/config/theme/labelCase';
import { useGenerosityAccountAnalytics } from './generosityAnalytics';
import { GenerosityAccountIcon } from './GenerosityAccountIcon';
import type { GenerosityListItem } from './generosityItem';

export function GenerosityAccountCard({
  type,
  numberOfRewardTokens,
  moduleName,
  primaryHeading,
  secondaryLabel,
  tertiaryInfo,
  route,
  routeParams,
  iconUrl,
}: GenerosityListItem) {
  const logPress = useGenerosityAccountAnalytics(type, moduleName, route, primaryHeading);
  return (
    <Link
      route={route}
      parameters={withoutBet(routeParams as RouteParams)}
      title={primaryHeading}
      analyticsHandler={logPress}
      effect="opacity"
      direction="row"
      alignChildren="center"
      paddingX="screenEdge"
      paddingY="small"
    >
      <Row fill gap="small" alignChildren={numberOfRewardTokens > 0 ? 'start' : 'center'}>
        <GenerosityAccountIcon type={type} iconUrl={iconUrl} />
        <Column fill>
          <Text fontSize="subheading" color={route ? 'link' : 'primary'}>
            {primaryHeading}
          </Text>
          <GenerosityAccountDetails secondaryLabel={secondaryLabel} tertiaryInfo={tertiaryInfo} />
        </Column>
      </Row>
      {route && <LinkArrow />}
    </Link>
  );
}

export function GenerosityAccountDetails({
  secondaryLabel,
  tertiaryInfo,
}: Pick<GenerosityListItem, 'secondaryLabel' | 'tertiaryInfo'>) {
  const look = { fontSize: 'subtitle', fontVariation: 'condensed', textTransform: labelCase } as const;
  return (
    <Column>
      <Text {...look} color="subCopy">
        {secondaryLabel}
      </Text>
      {tertiaryInfo && (
        <Text
          {...look}
          color="hint"
          numberOfLines={2}
          ellipsizeMode="tail"
          wordBreak="break-word"
          marginRight={isNative ? 48 : 8}
        >
          {tertiaryInfo}
        </Text>
      )}
    </Column>
  );
}
