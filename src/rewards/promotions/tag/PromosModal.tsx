import { useState } from 'react';
import LocalisedString from '#/config/copy/LocalisedString';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { SheetPanel } from '#/design-system/sheets/modal/SheetPanel';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { PromosModalProps } from '#/markets/rows/footers/usePromosModal';
import { Link } from '#/navigation/links/Link';
import { PromoCard } from '../carousel/PromoCard';

/** The promotions behind a tag, to take them on the spot. */
export function PromosModal({ promoCodes, module, tagLocation, onClosed }: PromosModalProps) {
  const { region } = useDependencies();
  const [isOpen, setIsOpen] = useState(true);
  const close = () => setIsOpen(false);
  return (
    <BottomSheetModal isVisible={isOpen} fullWidth onTapOutside={close} onAfterClose={onClosed}>
      <SheetPanel accessibilityViewIsModal>
        <ModalHeader title={LocalisedString('promotions.promosModalTitle')} closeButtonAction={close} />
        <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>
          <Column padding="screenEdge" gap="base">
            {promoCodes.map((promoCode, index) => (
              <PromoCard
                key={promoCode}
                promoCode={promoCode}
                position={index + 1}
                totalItems={promoCodes.length}
                module={module}
                sheet={{ tagLocation, close }}
                isWide
              />
            ))}
          </Column>
        </ScrollView>
        <Link
          route={RouteNames.PROMOTIONS}
          minHeight={44}
          alignChildren="center"
          contentPosition="center"
          effect="opacity"
          accessibilityRole="link"
          onInteraction={close}
        >
          <Text color="link" fontVariation="bold">
            {QVLocalisedString(region.toLowerCase() === 'ny' ? 'account.titles.offers' : 'account.titles.promotions')}
          </Text>
        </Link>
      </SheetPanel>
    </BottomSheetModal>
  );
}
