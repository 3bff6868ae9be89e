/*
 * Draws a section's title with an arrow that folds or unfolds the section. Whether it is open
 * lives in the store under the given key, so whatever draws the section's content can read the
 * same flag. A press flips the flag, runs the optional handler on opening, and logs either a
 * collapse or an expansion.
 */
import type { ReactNode } from 'react';
import { BetModule, EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { betslipActions } from '../../model/betslipSlice';
import type { BetslipState } from '../../model/betslipTypes';

/**
 * Used for the row and for the arrow's press area, so the area is as tall as the row at its
 * minimum height.
 */
const DEFAULT_ROW_HEIGHT = 44;

interface BetslipExpanderHeaderProps {
  /**
   * Names a flag in the betslip state, so a new section needs its flag there before it can have a
   * header.
   */
  expanderKey: keyof BetslipState['betslipExpanders'];
  sectionHeaderCopy: string;
  /**
   * The two labels tell what a press will do, not how things stand: an open section is read out
   * with the close copy.
   */
  accessibilityLabelExpandCopy: string;
  accessibilityLabelCloseCopy: string;
  accessibilityHintCopy: string;
  /** The section in analytics. */
  eventLabel: string;
  /**
   * Runs when the section opens, not when it closes, and before the general event is logged.
   */
  expandAnalyticHandler?: () => void;
  /** Beside the title. */
  children?: ReactNode;
}

/** The title of a section that folds, with the arrow that folds it. */
export function BetslipExpanderHeader(props: BetslipExpanderHeaderProps) {
  const { expanderKey, accessibilityLabelExpandCopy, accessibilityLabelCloseCopy, eventLabel } = props;
  const { analytics } = useDependencies();
  const dispatch = useStoreDispatch();
  const isExpanded = useStateSelector(({ betslip }) => betslip.betslipExpanders[expanderKey]);
  // isExpanded is the value from the last drawing and does not change with the dispatch, so below
  // it still means the state before the press: true logs a collapse, false an expansion. Reading
  // the flag afresh from the store after the dispatch would swap the two events.
  function toggle() {
    dispatch(betslipActions.toggleExpander(expanderKey));
    if (!isExpanded) props.expandAnalyticHandler?.();
    analytics.log(isExpanded ? EventNames.BETSLIP_CONTAINER_COLLAPSED : EventNames.BETSLIP_CONTAINER_EXPANDED, {
      eventLabel,
      eventCategory: EventCategories.BETSLIP,
      module: BetModule.BETSLIP,
    });
  }
  return (
    <Row minHeight={DEFAULT_ROW_HEIGHT} backgroundColor="content" alignChildren="center" paddingLeft="screenEdge">
      <Row fill alignChildren="center">
        <Text fontSize="subheading" fontVariation="bold" accessibilityRole="header">
          {props.sectionHeaderCopy}
        </Text>
        {props.children}
      </Row>
      <Touchable
        width={44}
        minHeight={DEFAULT_ROW_HEIGHT}
        alignChildren="center"
        contentPosition="center"
        accessibilityRole="button"
        accessibilityLabel={isExpanded ? accessibilityLabelCloseCopy : accessibilityLabelExpandCopy}
        accessibilityHint={props.accessibilityHintCopy}
        onInteraction={toggle}
      >
        <Icon name={isExpanded ? 'arrowUp' : 'arrowDown'} height={20} width={36} fill="link" />
      </Touchable>
    </Row>
  );
}
