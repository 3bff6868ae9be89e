import { WarningBox } from '#/betslip/notices/WarningBox';
import { OBPBetslipSelection } from '../legs/OBPBetslipSelection';

interface ChoicesSetApartProps {
  choiceIds: readonly string[];
  /** Why they are set apart. */
  message: string;
  isSuspended?: boolean;
  uncombinable?: boolean;
}

/** Selections that the bet on everything leaves out. The customer can remove them. */
export function ChoicesSetApart({ choiceIds, message, ...reason }: ChoicesSetApartProps) {
  if (choiceIds.length === 0) return null;
  return (
    <>
      <WarningBox icon="warningDiamond" text={message} />
      {choiceIds.map((choiceId, index) => (
        <OBPBetslipSelection
          key={choiceId}
          {...reason}
          choiceId={choiceId}
          positionInList={index + 1}
          listLength={choiceIds.length}
        />
      ))}
    </>
  );
}
