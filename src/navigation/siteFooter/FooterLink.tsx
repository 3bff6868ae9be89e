import { Text } from '#/design-system/sportsbook/text/Text';
import { QuickLink } from '../quickLinks/QuickLink';
import type { QuickLinkRecord } from '../quickLinks/quickLinkRecord';

interface FooterLinkProps {
  link: QuickLinkRecord;
  hasBullet?: boolean;
  /** Keeps its title on one line. */
  isOneLine?: boolean;
}

/** A line of the footer that leads somewhere. */
export function FooterLink({ link, hasBullet = false, isOneLine = false }: FooterLinkProps) {
  return (
    <QuickLink quickLink={link} direction="row" paddingY={5} gap="smaller" effect="opacity">
      {hasBullet && (
        <Text color="footerLink" fontSize="smallcopy" accessibilityHideChildren>
          •
        </Text>
      )}
      <Text color="footerLink" fontSize="smallcopy" shrink whiteSpace={isOneLine ? 'nowrap' : 'normal'}>
        {link.details.title}
      </Text>
    </QuickLink>
  );
}
