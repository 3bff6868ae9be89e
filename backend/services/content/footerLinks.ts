import type { FooterLinkGroup } from '#/config/staticConfig/siteDataTypes';
import { LinkType } from '#/store/static/linkTypes';

const linksTo = (...types: LinkType[]) => types.map((linkType) => ({ linkType }));

/** What the site's footer leads to, beside its own key links. The last two groups stand in one column. */
export const footerLinks: readonly FooterLinkGroup[] = [
  {
    title: 'Sportsbook',
    links: [
      { linkType: LinkType.MyBets, title: 'My Bets' },
      { linkType: LinkType.CashOutHowItWorks, title: 'How Cash Out Works' },
      ...linksTo(LinkType.ViewFullBettingGuide, LinkType.GeoComplyHelpPage),
    ],
  },
  {
    title: 'Odds',
    links: linksTo(LinkType.SoccerOdds, LinkType.TennisOdds),
  },
  { title: 'Apps', column: 2, links: linksTo(LinkType.SportsbookAndroid, LinkType.SportsbookiOS) },
  {
    title: 'Follow Quorvel',
    column: 2,
    links: linksTo(LinkType.X, LinkType.Instagram, LinkType.YouTube),
  },
];
