import { isNative } from '#/config/platform/platformChecks';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Heading } from '#/design-system/sportsbook/text/Heading';

/** As high as the header that the navigator draws in a browser. */
const HEIGHT = 64;

/** The title of a web page, in the look of the navigator's header, which has it on a phone. */
export function PageHeader({ title }: { title: string }) {
  if (isNative) return null;
  return (
    <Column backgroundColor="primaryAccent" height={HEIGHT} contentPosition="center" paddingX="base">
      <Heading type="h1" fontSize="subheading" color="copyDarkBackground">
        {title}
      </Heading>
    </Column>
  );
}
