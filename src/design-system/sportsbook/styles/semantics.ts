import type { AccessibilityRole, AccessibilityState, Role } from 'react-native';
import { isWeb } from '#/config/platform/platformChecks';
import { ariaState } from '../../accessibility/ariaState';

/** The element of a web page that a component stands for; a phone has no use for it. */
export type ElementType = 'nav' | 'main' | 'ul' | 'li' | 'header' | 'footer' | 'label' | 'p' | 'h1' | 'h2' | 'h3';

const elementProps: Record<ElementType, { role: Role | 'label'; 'aria-level'?: number }> = {
  nav: { role: 'navigation' },
  main: { role: 'main' },
  ul: { role: 'list' },
  li: { role: 'listitem' },
  header: { role: 'banner' },
  footer: { role: 'contentinfo' },
  label: { role: 'label' },
  p: { role: 'paragraph' as Role },
  h1: { role: 'heading', 'aria-level': 1 },
  h2: { role: 'heading', 'aria-level': 2 },
  h3: { role: 'heading', 'aria-level': 3 },
};

/** What a component tells screen readers and tests, beside the props that the native views know themselves. */
export interface SemanticProps {
  type?: ElementType;
  accessible?: boolean;
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  accessibilityState?: AccessibilityState;
  accessibilityHint?: string;
  /** Hides everything inside from screen readers. */
  accessibilityHideChildren?: boolean;
  /** Marks the current page of a trail. */
  accessibilityCurrent?: 'page';
  testID?: string;
  'data-testid'?: string;
}

/** Puts them into the words that the phone and the browser share. */
export function semanticProps<Props extends object>(props: Props) {
  const {
    type,
    accessibilityState,
    accessibilityHideChildren,
    accessibilityCurrent,
    'data-testid': webTestID,
    ...rest
  } = props as SemanticProps;
  return {
    ...(type && isWeb && elementProps[type]),
    ...rest,
    ...(webTestID !== undefined && { testID: rest.testID ?? webTestID }),
    ...ariaState(accessibilityState, rest.accessibilityRole),
    ...(accessibilityHideChildren && { 'aria-hidden': true }),
    ...(accessibilityCurrent && { 'aria-current': accessibilityCurrent }),
  } as Omit<Props, keyof SemanticProps> & Omit<SemanticProps, 'type'>;
}
