import { Icon } from '#/design-system/sportsbook/icons/Icon';

/** Marks an event with popular parlays. */
export const PopularParlaysTag = () => (
  <Icon name="popularParlays" size={17} title={QVLocalisedString('popularParlays.popularParlaysTagTitle')} />
);
