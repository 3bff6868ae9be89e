import { type ComponentProps, useState } from 'react';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { CoreWebView } from '#/shell/coreModules/CoreWebView';
import { sportsbookPageConfig } from '#/shell/coreModules/sportsbookPageConfig';
import { useStateSelector } from '#/store/useStateSelector';

type CoreProps = ComponentProps<typeof CoreWebView>;

interface SportsbookPageProps extends Pick<CoreProps, 'onMessage'> {
  address: string;
  /** Beside what all these pages have. */
  config?: Partial<CoreProps['config']>;
}

/** A page around the sportsbook in the core modules' web view, which asks for no log-in of its own. */
export function SportsbookPage({ address, config, onMessage }: SportsbookPageProps) {
  const region = useStateSelector(getSportsbookRegion);
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <PageFailed onRetry={() => setHasFailed(false)} />;
  return (
    <CoreWebView
      style={{ flex: 1 }}
      source={address}
      config={{ ...sportsbookPageConfig(region), ...config }}
      onMessage={onMessage}
      onLoadFailed={() => setHasFailed(true)}
    />
  );
}
