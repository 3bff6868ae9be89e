import type { CopyKey } from '#/config/copy/QVLocalisedString';
import { isCanadianRegion } from '#/config/environment/regions';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';

const year = new Date().getFullYear();

/** Each of the maker's companies runs the site in regions of its own. */
function getNotice(region: string | undefined): CopyKey {
  if (region === 'PR') return 'app.copyrightPuertoRico';
  return isCanadianRegion(region) ? 'app.copyrightCanada' : 'app.copyright';
}

/** Whose site it is. */
export function LegalNotice() {
  const region = useStateSelector(getSportsbookRegion);
  return (
    <Text type="p" color="footerLink" fontSize="smallcopy" shrink>
      {QVLocalisedString(getNotice(region), { year })}
    </Text>
  );
}
