import { useEffect } from 'react';
import { EventNames } from '#/analytics';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { QVProProgramPageContent } from '../../model/membershipContent';
import { selectIsQvProSubscribed } from '../../model/promotionSelectors';
import { qvProAnalyticsThunk } from '../membershipAnalytics';
import { QVProAccordion } from './QVProAccordion';
import { QVProInstructions } from './QVProInstructions';
import { QVProProgramFooter } from './QVProProgramFooter';
import { QVProProgramHeader } from './QVProProgramHeader';
import { useQVProSubscriptionFlow } from './useQVProSubscriptionFlow';

export function QVProProgramContent({ content }: { content: QVProProgramPageContent }) {
  const { entryPointRoute } = useScreenRouteParams<{ entryPointRoute?: string }>();
  const dispatch = useStoreDispatch();
  const isSubscribed = useStateSelector(selectIsQvProSubscribed);
  const { isOptInDisabled } = useQVProSubscriptionFlow(entryPointRoute);
  useEffect(() => {
    const { QV_PRO_HUB_POST_PAGE_VIEWED, QV_PRO_HUB_PRE_PAGE_VIEWED } = EventNames;
    dispatch(qvProAnalyticsThunk(isSubscribed ? QV_PRO_HUB_POST_PAGE_VIEWED : QV_PRO_HUB_PRE_PAGE_VIEWED));
  }, [dispatch, isSubscribed]);

  const { header, benefits, instructionsHeader, instructionsBackgroundImage, instructions } = content;
  return (
    <Column fill backgroundColor="qvProProgramBackground">
      <ScrollView>
        <QVProProgramHeader header={header} benefits={benefits} />
        <QVProInstructions
          header={instructionsHeader}
          backgroundImage={instructionsBackgroundImage}
          instructions={instructions}
        />
        <QVProAccordion header={content.accordionHeader} accordionItems={content.accordionItems} />
      </ScrollView>
      <QVProProgramFooter content={content.footer} isOptedIn={isSubscribed} isOptInDisabled={isOptInDisabled} />
    </Column>
  );
}
