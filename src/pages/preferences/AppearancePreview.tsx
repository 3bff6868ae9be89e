/*
 * Offers a theme as a radio button above a small picture of the app, which is built from boxes and
 * not from a screenshot. The display size decides between a phone and a wide web page. The
 * pictures read colours out of the `theme` prop, which need not be the present theme, while the
 * colour of the frame is passed in from `useStyleTheme`. The radio button and the picture call the
 * same `selectTheme`, so either makes the choice.
 */
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { RadioButton } from '#/design-system/shared/selection/RadioButton';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { BorderColor } from '#/design-system/sportsbook/styles/styleProps';
import { colorRGB } from '#/design-system/styles/ColorRGB';

/**
 * Shared by both pictures, so that `AppearancePreview` can swap one for the other without changing
 * what it passes.
 */
interface VisualProps {
  theme: SportsbookTheme;
  /** Of the frame, which stands in the app's present colours. */
  borderColor: BorderColor;
}

/** A phone that shows the app in the colours of a theme, whichever the app has now. */
function AppearancePreviewVisualNative({ theme, borderColor }: VisualProps) {
  // Looks the name up in the previewed theme and gives the box a finished colour; a bare name
  // would leave the choice of theme to the box.
  const background = (name: keyof SportsbookTheme['backgroundColors']) => colorRGB(theme.backgroundColors[name]);
  const copy = colorRGB(theme.textColors.copy);
  return (
    <Column
      width={80}
      height={180}
      backgroundColor={background('screen')}
      borderWidth={1}
      borderColor={borderColor}
      borderRadius="bottomSheet"
      overflow="hidden"
    >
      <Column height={70} gap={3} padding={4} backgroundColor={background('primaryAccent')}>
        <Icon name="quorvelLogo" size={16} fill="copyDarkBackground" />
        <Box height={8} borderWidth={1} borderColor={colorRGB(theme.borderColors.separator)} borderRadius={4} />
        <Box height={32} backgroundColor={background('informationBackgroundLight')} borderRadius={2} />
      </Column>
      <Column height={10} contentPosition="center">
        <Box height={2} backgroundColor={background('primary')} />
      </Column>
      <Column fill gap={4} paddingX={6}>
        {['first', 'second', 'third'].map((card) => (
          <Box key={card} height={22} backgroundColor={background('rowDivider')} borderRadius={2} />
        ))}
      </Column>
      <Row
        height={18}
        alignChildren="center"
        contentDistribution="space-around"
        backgroundColor={background('rowDivider')}
      >
        {['home', 'sports', 'live', 'bets', 'account'].map((tab, index) => (
          <Box
            key={tab}
            width={8}
            height={8}
            borderRadius={4}
            backgroundColor={index === 0 ? background('primary') : copy}
          />
        ))}
      </Row>
    </Column>
  );
}

/**
 * Points are shares of the gradient's box from 0 to 1; with y at 0.5 in both, the colours run
 * level from edge to edge.
 */
const fromLeftToRight = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

/**
 * `marks(3)` gives [0, 1, 2]. An index will do as a React key here because the marks never change
 * places.
 */
const marks = (count: number) => Array.from({ length: count }, (_mark, index) => index);

/** The web site on a wide screen: links beside the page, the betslip at the other edge. */
function AppearancePreviewVisualDesktop({ theme, borderColor }: VisualProps) {
  const background = (name: keyof SportsbookTheme['backgroundColors']) => colorRGB(theme.backgroundColors[name]);
  const onSidebar = colorRGB(theme.borderColors.darkBackground);
  // The widths hang together: 148 less 2 of border, 41 of links and 29 of betslip leaves 76, or 64
  // inside the padding of 6 on each side. Three gradients of 20 with two gaps of 2 fill those 64
  // exactly, so widening one part means narrowing another.
  return (
    <Column
      width={148}
      height={86}
      backgroundColor={background('screen')}
      borderWidth={1}
      borderColor={borderColor}
      borderRadius="bottomSheet"
      overflow="hidden"
    >
      <Row height={14} alignChildren="center" gap={4} paddingX={8} backgroundColor={background('primaryAccent')}>
        <Box width={29} height={6} backgroundColor={onSidebar} />
        <Box width={29} height={6} backgroundColor={onSidebar} />
      </Row>
      <Row fill>
        <Column
          width={41}
          paddingY={6}
          alignChildren="center"
          contentDistribution="space-between"
          backgroundColor={background('primaryAccent')}
        >
          {marks(8).map((mark) => (
            <Box key={mark} width={29} height={2} backgroundColor={onSidebar} />
          ))}
        </Column>
        <Column fill contentDistribution="space-between" paddingX={6} paddingY={3}>
          <Box width={45} height={2} backgroundColor={background('content')} />
          <Row gap={2}>
            {marks(3).map((mark) => (
              <LinearGradient
                key={mark}
                width={20}
                height={11}
                colors={theme.gradients.secondary}
                {...fromLeftToRight}
              />
            ))}
          </Row>
          <Box height={44} backgroundColor={background('content')} />
        </Column>
        <Box width={29} height={64} marginTop={4} backgroundColor={background('content')} />
      </Row>
    </Column>
  );
}

interface AppearancePreviewProps {
  theme: SportsbookTheme;
  label: string;
  isSelected: boolean;
  /**
   * Takes no theme, since the caller has already bound it to the one shown here.
   */
  selectTheme(): void;
}

/** One look of the app, to be chosen by its name or its picture. */
export function AppearancePreview({ theme, label, isSelected, selectTheme }: AppearancePreviewProps) {
  const { textColors } = useStyleTheme();
  const isSmall = useDisplaySize() === DisplaySize.SMALL;
  // The capital letter matters: JSX takes a lower-case tag for a built-in element. Any size other
  // than SMALL gets the wide page.
  const Visual = isSmall ? AppearancePreviewVisualNative : AppearancePreviewVisualDesktop;
  // The picture only repeats what the radio button does, so it is left out of the tab order and
  // its children are hidden from accessibility tools; otherwise the same choice would be met
  // twice.
  return (
    <Column width="50%" alignChildren="center" gap="siblingSpace">
      <RadioButton id={theme.type} label={label} isChecked={isSelected} onInteraction={selectTheme} />
      <Touchable effect="opacity" onInteraction={selectTheme} accessibilityHideChildren tabIndex={-1}>
        <Visual theme={theme} borderColor={colorRGB(textColors.copy)} />
      </Touchable>
    </Column>
  );
}
