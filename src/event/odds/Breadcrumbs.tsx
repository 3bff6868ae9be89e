import type { ReactNode } from 'react';
import { customPageURLCreator, getCustomPageURLParams } from '#/navigation/urls/customPageLinks';
import type { RouteLink } from '#/navigation/urls/routeLink';
import {
  useCompetitionURLCreator,
  useEventTypeURLCreator,
  useEventURLCreator,
} from '#/navigation/urls/urlCreatorHooks';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { AnchorRel } from '#/navigation/links/anchor';
import { Link } from '#/navigation/links/Link';
import { Text } from '#/design-system/sportsbook/text/Text';

interface BreadcrumbsProps {
  eventTypeId?: number;
  competitionId?: number;
  eventId?: number;
  eventTitle?: string;
  currentTab?: string;
  isDefaultTab: boolean;
}

/** Its competition bears the sport's own name. */
const BOXING_EVENT = 'Boxing';

/** The trail sport / competition / event / tab. */
export function Breadcrumbs({
  eventTypeId,
  competitionId,
  eventId,
  eventTitle = '',
  currentTab,
  isDefaultTab,
}: BreadcrumbsProps) {
  const sport = useEventTypeURLCreator(eventTypeId);
  const competition = useCompetitionURLCreator(competitionId);
  const event = useEventURLCreator(eventId);
  if (!eventId || !eventTypeId) return null;

  const customPage = competition.title ? getCustomPageURLParams(competition.title) : undefined;
  const rel = customPage && AnchorRel.NOFOLLOW;
  const hasCompetition = Boolean(competitionId && competition.title && competition.title !== BOXING_EVENT);
  return (
    <Box type="nav" accessibilityLabel={QVLocalisedString('event.header.accessibilityLabel')}>
      <Row type="ul" flexWrap="wrap" alignChildren="center">
        {sport.title && (
          <Row type="li">
            <TrailLink link={sport} rel={rel}>
              {sport.title}
            </TrailLink>
          </Row>
        )}
        {hasCompetition && (
          <Step>
            <TrailLink link={customPage ? customPageURLCreator(customPage) : competition}>
              {QVLocalisedString('event.header.competitionTitle', { competitionName: competition.title })}
            </TrailLink>
          </Step>
        )}
        {event.title && (
          <Step>
            <TrailLink link={event} rel={rel} isCurrent>
              {QVLocalisedString('event.header.eventTitle', { eventTitle })}
            </TrailLink>
          </Step>
        )}
        {!isDefaultTab && (
          <Step>
            <Text color="subCopy" fontSize="smallcopy">
              {currentTab}
            </Text>
          </Step>
        )}
      </Row>
    </Box>
  );
}

function Step({ children }: { children: ReactNode }) {
  return (
    <Row type="li" alignChildren="center">
      <Text color="subCopy" fontSize="smallcopy" marginX="smaller" accessibilityHideChildren>
        /
      </Text>
      {children}
    </Row>
  );
}

interface TrailLinkProps {
  link: RouteLink;
  rel?: AnchorRel;
  isCurrent?: boolean;
  children: string;
}

function TrailLink({ link, rel, isCurrent = false, children }: TrailLinkProps) {
  return (
    <Link
      {...link}
      rel={rel}
      minHeight={44}
      contentPosition="center"
      accessibilityCurrent={isCurrent ? 'page' : undefined}
    >
      <Text color="subCopy" fontSize="smallcopy">
        {children}
      </Text>
    </Link>
  );
}
