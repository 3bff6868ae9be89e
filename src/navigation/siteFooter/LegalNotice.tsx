import { Text } from '#/design-system/sportsbook/text/Text';

const year = new Date().getFullYear();

/** Whose site it is. */
export const LegalNotice = () => (
  <Text type="p" color="footerLink" fontSize="smallcopy" shrink>
    {QVLocalisedString('footer.legalNotice', { year })}
  </Text>
);
