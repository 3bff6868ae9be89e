/*
 * Shows a sample of a dashed line, centred on the text that explains it.
 */
import { Flex, LabelText } from '#/design-system/talvora';
import { DashedHorizontalLine, type DashedHorizontalLineProps, LinePosition } from '../graphLine/DashedHorizontalLine';

/**
 * Everything but the title goes to the line unchanged, so a caller can pass the same colour and
 * height as in the graph.
 */
interface StatisticsGraphLegendProps extends Pick<DashedHorizontalLineProps, 'lineColor' | 'lineHeight' | 'lineWidth'> {
  title: string;
}

/** Says what the line of a graph means. */
export const StatisticsGraphLegend = ({ title, ...line }: StatisticsGraphLegendProps) => (
  <Flex align="center">
    <DashedHorizontalLine {...line} alignToPosition={LinePosition.Middle} />
    <LabelText size="sm" case="uppercase" color="contentSubtle" letterSpacing="letterSpacing020" ml="space1">
      {title}
    </LabelText>
  </Flex>
);
