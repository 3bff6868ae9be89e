/*
 * Lays out a fixed heading, the caller's subtitle and a list of tips, each with a number or a
 * warning icon before it and, where it has an address, a link after it. The caller chooses the
 * wording; nothing here depends on the kind of error.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { HyperLink } from '#/navigation/links/HyperLink';
import { Text } from '#/design-system/sportsbook/text/Text';
import { LocationErrorHeading } from './LocationErrorHeading';
import type { Tip } from './tips';

interface ErrorBodyProps {
  subTitle: string;
  tips: readonly Tip[];
  /** The tips are steps, to be taken one after the other. */
  numberedList?: boolean;
}

/**
 * JSX drops plain spaces at the ends of a line, and the link would then touch the tip before it
 * and the icon after it.
 */
const NO_BREAK_SPACE = '\u00a0';

/**
 * A tip may lack an address but a link can't, so the caller checks for one and passes it again,
 * now typed as a string. An empty address counts as none.
 */
function TipLink({ text, href, link }: Tip & { href: string }) {
  return (
    <HyperLink href={href} title={text} direction="row" alignChildren="center">
      <Text color="linkDarkBackground" lineHeight={22}>
        {NO_BREAK_SPACE}
        {link}
        {NO_BREAK_SPACE}
      </Text>
      <Icon name="newWindow" size={12} fill="linkDarkBackground" />
    </HyperLink>
  );
}

/** Says that the customer could not be located, and what may help. */
export function ErrorBody({ subTitle, tips, numberedList = false }: ErrorBodyProps) {
  // The text of a tip is also its key, so no two tips of a list may read the same. Numbers start
  // at 1: the tip at index 0 gets "1.".
  return (
    <Column gap="base">
      <LocationErrorHeading title={QVLocalisedString('geoComply.errorModal.notVerified.title')} webIcon="mapAndPin" />
      <Text
        type="h2"
        accessibilityRole="header"
        fontSize="title"
        fontVariation="bold"
        lineHeight={26}
        color="copyDarkBackground"
      >
        {subTitle}
      </Text>
      <Column type="ul" gap="siblingSpace">
        {tips.map((tip, index) => (
          <Row key={tip.text} type="li" gap="siblingSpace">
            {numberedList ? (
              <Text lineHeight={22} color="copyDarkBackground">{`${index + 1}.`}</Text>
            ) : (
              <Column paddingTop={3}>
                <Icon name="warning" size={15} fill="copyDarkBackground" />
              </Column>
            )}
            <Row shrink flexWrap="wrap">
              <Text shrink lineHeight={22} color="copyDarkBackground">
                {tip.text}
              </Text>
              {tip.href && <TipLink {...tip} href={tip.href} />}
            </Row>
          </Row>
        ))}
      </Column>
    </Column>
  );
}
