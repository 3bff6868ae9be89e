import type { IconName } from '#/design-system/sportsbook/icons/iconSets';

/** What the promotions service writes about the paid membership. Any picture may be missing. */

interface Picture {
  url: string;
}
export interface SizedPicture extends Picture {
  width: number;
  height: number;
}

export interface MembershipRoute {
  name: string;
  /** With an address outside the app, that opens in place of the route. */
  routeParams?: { url?: string; [name: string]: unknown };
}

export interface QVProCta {
  text: string;
  icon?: IconName;
  /** Without one the button is missing. */
  route?: MembershipRoute;
}

export interface QVProBenefit {
  /** Of no other benefit. */
  title: string;
  content: string;
  highlight?: string;
  icon?: SizedPicture;
  iconBackground?: Picture;
}

export interface QVProInstruction {
  id: string;
  icon?: Picture & { alt?: string };
  content: string;
}

export interface QVProAccordionItem {
  id: string;
  title: string;
  content: string;
}

export interface QVProFooter {
  /** Of the button that subscribes. */
  text?: string;
  /** Above that button. A part stands out, such as the price. */
  terms?: string;
  highlight?: string;
  /** For members. */
  leftCTA?: QVProCta;
  rightCTA?: QVProCta;
}

export interface QVProProgramPageContent {
  header?: { headerBackgroundImage?: Picture; headerTop?: string; headerBottom?: string };
  benefits?: QVProBenefit[];
  instructionsHeader: string;
  instructionsBackgroundImage?: Picture;
  instructions?: QVProInstruction[];
  accordionHeader: string;
  accordionItems?: QVProAccordionItem[];
  footer?: QVProFooter;
}

/** The pictures of the invitation. */
export interface QVProModalContent {
  backgroundImage?: Picture;
  headerImage?: SizedPicture;
}

/** How the promotions hub presents the membership. */
export interface QVProTile {
  backgroundImage?: Picture;
  titleTop: string;
  titleBottom?: string;
  callToAction: string;
  callToActionSubtitle?: string;
  /** The membership's own page when it is missing. */
  callToActionRoute?: MembershipRoute;
}
