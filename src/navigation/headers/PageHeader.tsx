import { isNative } from '#/config/platform/platformChecks';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Heading } from '#/design-system/sportsbook/text/Heading';

/** The title of a web page. On a phone the navigator's header has it. */
export function PageHeader({ title }: { title: string }) {
  if (isNative) return null;
  return (
    <Column backgroundColor="content" paddingY="small">
      <Heading type="h1" fontSize="title" paddingX="screenEdge">
        {title}
      </Heading>
    </Column>
  );
}
