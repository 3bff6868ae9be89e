import { type ReactNode, useState } from 'react';
import { useStateSelector } from '#/store/useStateSelector';
import { MaxSelectionsContext } from './MaxSelectionsContext';
import { MaxSelectionsModal } from './MaxSelectionsModal';

/** Around all choices that share a betslip: it tells when that is full. */
export function MaxSelectionsProvider({ children }: { children: ReactNode }) {
  const [isVisible, setIsVisible] = useState(false);
  const maxSelectionsLimit = useStateSelector(({ session }) => session.selectionsLimit);
  return (
    <MaxSelectionsContext value={{ setIsMaxSelectionsModalVisible: setIsVisible }}>
      <MaxSelectionsModal {...{ isVisible, setIsVisible, maxSelectionsLimit }} />
      {children}
    </MaxSelectionsContext>
  );
}
