import { roomForText } from '#/config/theme/textScale';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';

/** Stands where there are no other games; while they load it keeps their place. */
export const EventSwitcherDivider = ({ isLoading }: { isLoading: boolean }) => (
  <Column backgroundColor="content" marginBottom="smaller">
    {isLoading && (
      <Column paddingY="siblingSpace">
        <Column height={roomForText(44)} />
      </Column>
    )}
    <RowDivider fullWidth />
  </Column>
);
