import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { createLinkAnalyticsHandler } from '#/analytics/createLinkAnalyticsHandler';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Row, Tag, Text } from '#/design-system/sportsbook';
import { Link } from '#/navigation/links/Link';
import type { RouteLinkRow } from './listRows';
import { linkRowStyle } from './linkRowStyle';

export function AccountLinks({ title, route, newButton }: Omit<RouteLinkRow, 'kind'>) {
  const { analytics } = useDependencies();
  return (
    <Link
      {...linkRowStyle}
      route={route}
      title={title}
      analyticsHandler={createLinkAnalyticsHandler(analytics, { route })}
    >
      <Row shrink alignChildren="center" gap="siblingSpace">
        <Text shrink color="primary">
          {title}
        </Text>
        {newButton && (
          <Tag title={QVLocalisedString('account.titles.new')} backgroundColour="newTag" textColour="newTagText" />
        )}
      </Row>
      <LinkArrow />
    </Link>
  );
}
