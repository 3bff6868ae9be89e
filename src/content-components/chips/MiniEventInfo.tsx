/*
 * Lines up opponent, optional logo, a dot and either the live tag or the date in one row.
 */
import { BodyText, Flex } from '#/design-system/talvora';
import { LiveTag } from '../eventInfo/LiveTag';
import { Icon } from '../theme/Icon';

export interface MiniEventInfoProps {
  /** "@" or "vs" */
  delimiter: string;
  /** Of the opponent, as is the logo. */
  teamAbbreviation: string;
  /**
   * An empty string leaves the logo out; otherwise it is the test id, too.
   */
  iconUrl: string;
  /**
   * Kept to one line and told to shrink, so it gives way in a narrow place.
   */
  dateTime: string;
  /**
   * Takes precedence: the date is not shown while this is true.
   */
  isLive: boolean;
}

const LOGO_SIZE = 16;

/** Against whom a team plays, and when. */
export const MiniEventInfo = ({ delimiter, teamAbbreviation, iconUrl, dateTime, isLive }: MiniEventInfoProps) => (
  <Flex align="center" gap="space1">
    <BodyText size="sm" strong color="contentDefault" numberOfLines={1}>
      {`${delimiter} ${teamAbbreviation}`}
    </BodyText>
    {iconUrl !== '' && <Icon srcType="url" src={iconUrl} width={LOGO_SIZE} height={LOGO_SIZE} dataTestID={iconUrl} />}
    <BodyText size="sm" color="contentSubtle">
      ·
    </BodyText>
    {isLive ? (
      <LiveTag />
    ) : (
      <BodyText
        size="sm"
        fontFamily="metadataMedium"
        fontWeight="fontWeight020"
        color="contentSubtle"
        numberOfLines={1}
        flexShrink={1}
      >
        {dateTime}
      </BodyText>
    )}
  </Flex>
);
