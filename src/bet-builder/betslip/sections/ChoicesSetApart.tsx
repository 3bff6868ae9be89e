import { Fragment } from 'react';
import { WarningBox } from '#/betslip/notices/WarningBox';
import { RowDivider, SectionSpace } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { OBPBetslipSelection } from '../legs/OBPBetslipSelection';

interface ChoicesSetApartProps {
  choiceIds: readonly string[];
  /** Why they are set apart. */
  message: string;
  isSuspended?: boolean;
  /** They would be legs of one bet if they didn't exclude each other. */
  uncombinable?: boolean;
}

/** Selections that the bet on everything leaves out. The customer can remove them. */
export function ChoicesSetApart({ choiceIds, message, ...reason }: ChoicesSetApartProps) {
  if (choiceIds.length === 0) return null;
  const { isSuspended, uncombinable } = reason;
  return (
    <>
      <SectionSpace />
      <Column borderTopWidth={uncombinable ? 1 : 0} borderBottomWidth={1} borderColor="internal">
        <WarningBox text={message} />
        {choiceIds.map((choiceId, index) => (
          <Fragment key={choiceId}>
            {isSuspended && index > 0 && <RowDivider fullWidth />}
            <OBPBetslipSelection
              {...reason}
              choiceId={choiceId}
              positionInList={index + 1}
              listLength={choiceIds.length}
              showTopJoiningLine={uncombinable}
              showBottomJoiningLine={uncombinable && index < choiceIds.length - 1}
            />
          </Fragment>
        ))}
      </Column>
    </>
  );
}
