type BodySize = 'XLarge' | 'Large' | 'Medium' | 'Small' | 'XSmall';
type Weight = 'Regular' | 'Strong';

/** One name stands for a whole type style: it is a key of every typographic token group. */
export type TypographyRole =
  | `jumbo${'XxLarge' | 'XLarge' | 'Large' | 'Medium' | 'Small'}`
  | `heading${'XxLarge' | 'XLarge' | 'Large' | 'Medium' | 'Small' | 'XSmall'}`
  | `body${BodySize}${Weight}${'' | 'Strikethrough'}`
  | `button${'Large' | 'Medium' | 'Small' | 'XSmall'}${Weight}`
  | `metadata${'Medium' | 'Small'}`
  | `label${BodySize}`;
