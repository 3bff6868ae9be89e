/*
 * Shows three dots whose brightness moves along on a timer, as a status that a screen reader can
 * announce. An interval advances `step`, and each dot takes its opacity from `step` and its own
 * place.
 */
import { useEffect, useState } from 'react';
import { Box } from '../layout/Box';
import { Flex, type FlexProps } from '../layout/Flex';

interface LoaderProps extends FlexProps {
  size?: 'sm' | 'md';
  /** On a dark ground. */
  inverse?: boolean;
  /** What a screen reader says. */
  label?: string;
}

const STEP_IN_MS = 200;
/**
 * The index (3 - step + dot) % 3 moves the full dot to the right: step 0 gives 1, 0.5, 0.25 and
 * step 1 gives 0.25, 1, 0.5.
 */
const opacities = [1, 0.5, 0.25];
const diameters = { sm: 6, md: 10 };

/** Three dots for work of unknown length. */
export function Loader({ size = 'md', inverse = false, label = 'Loading', css, ...props }: LoaderProps) {
  const [step, setStep] = useState(0);

  useEffect(() => {
    // The updater form is needed because the effect is set up on mount only and would otherwise
    // keep seeing step 0.
    const timer = setInterval(() => setStep((known) => (known + 1) % 3), STEP_IN_MS);
    return () => clearInterval(timer);
  }, []);

  return (
    <Flex
      role="status"
      aria-live="polite"
      aria-label={label}
      gap={size === 'sm' ? 'space2' : 'space3'}
      css={[{ pointerEvents: 'none' }, css]}
      {...props}
    >
      {[0, 1, 2].map((dot) => (
        <Box
          key={dot}
          width={diameters[size]}
          height={diameters[size]}
          borderRadius="borderRadiusCircle"
          bg={inverse ? 'contentOnDark' : 'contentBrandPrimary'}
          style={{ opacity: opacities[(3 - step + dot) % 3] }}
          transition="opacity 0.5s cubic-bezier(0.40,0.00,0.20,1.00)"
        />
      ))}
    </Flex>
  );
}
