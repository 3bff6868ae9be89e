import { isWeb } from '#/config/platform/platformChecks';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

interface LocationErrorHeadingProps {
  title: string;
  /** The picture on the web site; the app has one for all. */
  webIcon: IconName;
}

/** What every explanation of a failed location check begins with. */
export function LocationErrorHeading({ title, webIcon }: LocationErrorHeadingProps) {
  return (
    <>
      <Text
        type="h1"
        accessibilityRole="header"
        fontSize="heading"
        fontVariation="bold"
        lineHeight={26}
        textAlign="center"
        color="copyDarkBackground"
      >
        {title}
      </Text>
      <Row contentPosition="center">
        <Icon name={isWeb ? webIcon : 'emptyPin'} />
      </Row>
    </>
  );
}
