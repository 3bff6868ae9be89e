export const linkRowStyle = {
  direction: 'row',
  alignChildren: 'center',
  contentDistribution: 'space-between',
  minHeight: 48,
  paddingX: 'screenEdge',
  paddingY: 'small',
  backgroundColor: 'plain',
  effect: 'opacity',
} as const;
