import { EventNames, ModuleNames } from '#/analytics';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { buttonInRow } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { QVProCta, QVProFooter } from '../../model/membershipContent';
import { QVProOptInButton } from '../checkout/QVProOptInButton';
import { qvProAnalyticsThunk } from '../membershipAnalytics';
import { useFollowMembershipRoute } from '../useFollowMembershipRoute';
import { getHighlightedText } from './getHighlightedText';

interface CTAButtonProps {
  cta: QVProCta | undefined;
  isIconFirst?: boolean;
}

function CTAButton({ cta, isIconFirst }: CTAButtonProps) {
  const dispatch = useStoreDispatch();
  const findWay = useFollowMembershipRoute();
  if (!cta?.route) return null;
  const { text, icon, route } = cta;

  function open() {
    const { linkUrl, follow } = findWay(route);
    const module = ModuleNames.QV_PRO_PROGRAM_PAGE;
    dispatch(qvProAnalyticsThunk(EventNames.QV_PRO_CTA_CLICKED, { module, linkUrl, linkText: text }));
    follow();
  }
  return (
    <Button
      {...buttonInRow}
      type="nakedWhite"
      borderColorOverride="qvProAccordionBorder"
      accessibilityLabel={text}
      onInteraction={open}
    >
      <Row alignChildren="center" gap="siblingSpace">
        {icon && isIconFirst && <Icon name={icon} size={12} fill="qvProFooterLink" />}
        <Text color="qvProFooterLink" fontSize="subheading" fontVariation="400" numberOfLines={1}>
          {text}
        </Text>
        {icon && !isIconFirst && <Icon name={icon} size={12} fill="qvProFooterLink" />}
      </Row>
    </Button>
  );
}

interface QVProProgramFooterProps {
  content?: QVProFooter;
  isOptedIn: boolean;
  isOptInDisabled: boolean;
}

/** What the customer can do here: subscribe, or as a member use and manage the membership. */
export function QVProProgramFooter({ content = {}, isOptedIn, isOptInDisabled }: QVProProgramFooterProps) {
  const { bottom } = useSafeInsets();
  const { text, terms, highlight, leftCTA, rightCTA } = content;
  const highlighted = getHighlightedText(terms, highlight);
  return (
    <Column
      padding="screenEdge"
      paddingBottom="large"
      marginBottom={bottom}
      borderTopWidth={1}
      borderColor="qvProAccordionBorder"
      backgroundColor="qvProProgramBackground"
    >
      {isOptedIn && (
        <Row gap="siblingSpace">
          <CTAButton cta={leftCTA} isIconFirst />
          <CTAButton cta={rightCTA} />
        </Row>
      )}
      {!isOptedIn && isOptInDisabled && (
        <Text color="qvProSubtle" textAlign="center">
          {QVLocalisedString('generosity.qvPro.program.updating')}
        </Text>
      )}
      {!isOptedIn && !isOptInDisabled && text && (
        <>
          {terms && (
            <Text color="qvProSubtle" textAlign="center" marginBottom="small">
              {highlighted?.beforeHighlight ?? terms}
              <Text color="qvPro" fontVariation="700">
                {highlighted?.highlight}
              </Text>
              {highlighted && terms.slice(highlighted.beforeHighlight.length + highlighted.highlight.length)}
            </Text>
          )}
          <QVProOptInButton text={text} />
        </>
      )}
    </Column>
  );
}
