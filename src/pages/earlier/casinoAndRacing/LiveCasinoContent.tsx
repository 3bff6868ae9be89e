/*
 * Lists the live casino's tables as links, each with a picture, a name and, where known, its
 * stakes. ListedContent fetches the tables and handles loading, failure and an empty list; this
 * code supplies the row and passes on whether the casino section may be asked for.
 */
import { EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { QuickLink } from '#/navigation/quickLinks/QuickLink';
import { useQuickLinkCreator } from '#/navigation/quickLinks/quickLinkCreator';
import { dollarFormatter } from '#/store/maths/money';
import type { LiveCasinoTable } from '../../model/inPlaySlice';
import { useInPlaySections } from '../useGetInPlayTabs';
import { ListedContent } from './ListedContent';

/**
 * Kept outside the component so that every render hands over the same object.
 */
const imageStyle = { width: 56, height: 56, borderRadius: 4 };

interface LiveCasinoLinkProps {
  table: LiveCasinoTable;
  /**
   * Counts from 0.
   */
  index: number;
  isLast: boolean;
}

function LiveCasinoLink({ table, index, isLast }: LiveCasinoLinkProps) {
  const { analytics } = useDependencies();
  // The default covers a table whose stake is undefined, leaving both limits undefined.
  const { linkDetails, image, stake: { min, max } = {} } = table;
  const quickLink = useQuickLinkCreator(linkDetails);
  // A table without link details still renders: url, options and name all become undefined, and
  // the picture falls back to the text for a nameless table.
  const { url, options } = linkDetails?.linkIdentifier ?? {};
  const name = options?.title;
  // The position is logged from 0 and as a string, so the first table reports '0'.
  const logPress = () =>
    analytics.log(EventNames.NAVIGATED_TO, {
      eventLabel: name,
      eventCategory: EventCategories.NAVIGATION,
      destinationUrl: url,
      module: 'live_casino',
      position: String(index),
    });
  // Every row draws its top border and only the last one a bottom border, so three rows give four
  // lines and none is doubled. The stakes need both limits to be set and not 0: 0.5 and 5000 read
  // as $0.50 and $5,000, the upper one without decimals, while a lone minimum shows nothing.
  return (
    <QuickLink
      quickLink={quickLink}
      analyticsHandler={logPress}
      direction="row"
      alignChildren="center"
      gap="base"
      padding="siblingSpace"
      marginTop={index === 0 ? 'small' : 0}
      backgroundColor="content"
      borderTopWidth={1}
      borderBottomWidth={isLast ? 1 : 0}
      borderColor="separator"
    >
      <Image
        imageEntity={image}
        resizeMode="contain"
        style={imageStyle}
        alt={
          name
            ? QVLocalisedString('liveCasino.imageAlt.alt', { name })
            : QVLocalisedString('liveCasino.imageAlt.noNameAlt')
        }
      />
      <Column fill gap="smaller">
        <Text fontSize="subheading" color="link" numberOfLines={2}>
          {name}
        </Text>
        {min && max ? (
          <Text fontSize="smallcopy" fontVariation="condensed" color="subCopy">
            {QVLocalisedString('liveCasino.stakes.message', {
              min: dollarFormatter(min),
              max: dollarFormatter(max, 0),
            })}
          </Text>
        ) : null}
      </Column>
      <LinkArrow />
    </QuickLink>
  );
}

/** The ways into the live casino. */
export function LiveCasinoContent() {
  // Only the casino part of the sections is passed on, since this tab has no use for races.
  const { includeLiveCasino } = useInPlaySections();
  return (
    <ListedContent<LiveCasinoTable>
      eventTypeId={EventTypeId.LIVE_CASINO}
      includeLiveCasino={includeLiveCasino}
      renderItem={(table, index, total) => <LiveCasinoLink table={table} index={index} isLast={index === total - 1} />}
    />
  );
}
