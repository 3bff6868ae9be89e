import { useEffect, useState } from 'react';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { COPY_FEEDBACK_DURATION_MS } from '../shareVocabulary';
import { ShareIcon } from './ShareIcon';

interface CopyIconProps {
  icon: IconName;
  what: 'copyLink' | 'copyImage';
  /** Rejects when nothing has been copied. */
  copy: () => Promise<void>;
}

/** Copies something, and tells for a moment how that went. */
export function CopyIcon({ icon, what, copy }: CopyIconProps) {
  // A new record each time: the later of two copies is told of for its whole time.
  const [outcome, setOutcome] = useState<{ isCopied: boolean }>();
  useEffect(() => {
    if (!outcome) return;
    const timer = setTimeout(() => setOutcome(undefined), COPY_FEEDBACK_DURATION_MS);
    return () => clearTimeout(timer);
  }, [outcome]);

  const news =
    outcome && (outcome.isCopied ? (`shareBet.actions.${what}.copied` as const) : 'shareBet.actions.copyImage.error');
  return (
    <ShareIcon
      icon={icon}
      label={news ?? `shareBet.actions.${what}.label`}
      accessibilityLabel={news ?? `shareBet.actions.${what}.accessibilityLabel`}
      successAction={outcome?.isCopied === true}
      errorAction={outcome?.isCopied === false}
      onInteraction={() =>
        void copy().then(
          () => setOutcome({ isCopied: true }),
          () => setOutcome({ isCopied: false }),
        )
      }
    />
  );
}
