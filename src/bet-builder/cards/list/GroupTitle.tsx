import { useState } from 'react';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logOBPModalDismissedThunk, logOBPModalViewedThunk } from '../../analytics/cardEvents';
import { Title } from '../frame/Title';
import { HELP_MODAL_MAPPING } from './helpModals';
import type { BuilderGroup } from './listItems';

interface GroupTitleProps {
  group: BuilderGroup;
  /** Of the card that shows. */
  cardType: string | undefined;
}

/** What a group of cards is about, with help where there is some. */
export function GroupTitle({ group: { title, type }, cardType }: GroupTitleProps) {
  const dispatch = useStoreDispatch();
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  const HelpModal = HELP_MODAL_MAPPING[type];
  if (!HelpModal) return <Title title={title} cardType={cardType} />;
  return (
    <>
      <Title
        title={title}
        cardType={cardType}
        showInfoModal={() => {
          setIsHelpOpen(true);
          dispatch(logOBPModalViewedThunk({ type }));
        }}
      />
      <HelpModal
        show={isHelpOpen}
        requestToHide={() => {
          setIsHelpOpen(false);
          dispatch(logOBPModalDismissedThunk({ type }));
        }}
      />
    </>
  );
}
