import { type ComponentProps, type ReactNode, useState } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { BetTypeHelp } from '../../help/BetTypeHelp';
import { OtherViewHeader } from './OtherViewHeader';

interface BetTypeScreenProps extends Pick<ComponentProps<typeof BetTypeHelp>, 'betType'> {
  title: string;
  /** Its header stands out from what lies above. */
  isRaised?: boolean;
  children: ReactNode;
}

/** A view of the betslip that takes its selections in another way than the main one, and explains these bets. */
export function BetTypeScreen({ title, betType, isRaised = false, children }: BetTypeScreenProps) {
  const [isExplained, setIsExplained] = useState(false);
  return (
    <QVScreenBase safePaddingBottom={false}>
      <QVScreenBaseHeader>
        <Column
          borderTopRadius="bottomSheet"
          overflow="hidden"
          shadow={isRaised ? { orientation: 'up', blur: 4 } : undefined}
        >
          <OtherViewHeader title={title} onExplain={() => setIsExplained(true)} />
        </Column>
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        {children}
        <BetTypeHelp betType={betType} isVisible={isExplained} onClose={() => setIsExplained(false)} />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
