/** What a link tells crawlers of the web build. */
export const AnchorRel = { NOFOLLOW: 'nofollow' } as const;
export type AnchorRel = (typeof AnchorRel)[keyof typeof AnchorRel];

export { AnchorTarget } from '#/store/static/linkTypes';
