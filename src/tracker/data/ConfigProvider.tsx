import { createContext, type ReactNode, useContext, useMemo } from 'react';
import {
  BASKETBALL_SUPPORTED_ANIMATIONS,
  type CardTab,
  FOOTBALL_SUPPORTED_ANIMATIONS,
  SUPPORTED_CARD_TABS,
} from '../model/looks';
import type { FeaturesConfig } from '../model/response';
import type { Competition, Features, Sport } from '../model/vocabulary';

interface TrackerConfig {
  backgroundColor: string;
  cardColor: string;
  comp: Competition;
  sport: Sport;
}

interface ConfigValue extends TrackerConfig {
  cardTabs: readonly CardTab[];
  /** The kinds of action that are drawn. */
  supportedAnimations: readonly string[];
  isFeatureEnabled(feature: Features): boolean;
}

const supportedAnimations = { FOOTBALL: FOOTBALL_SUPPORTED_ANIMATIONS, BASKET: BASKETBALL_SUPPORTED_ANIMATIONS };

const ConfigContext = createContext<ConfigValue | undefined>(undefined);

interface ConfigProviderProps extends TrackerConfig {
  /** Without it all is on but for the extra tabs; a record or an entry that it lacks is off. */
  featuresConfig?: FeaturesConfig;
  children: ReactNode;
}

/** What the competition shows, and in which colours. */
export function ConfigProvider({ featuresConfig, children, ...config }: ConfigProviderProps) {
  const { backgroundColor, cardColor, comp, sport } = config;
  // The play that is on is asked for its animations by this list: an equal one must be the same.
  const value = useMemo((): ConfigValue => {
    const isOn = (record: keyof FeaturesConfig, name: string) =>
      !featuresConfig || featuresConfig[record]?.[name] === true;
    return {
      backgroundColor,
      cardColor,
      comp,
      sport,
      cardTabs: SUPPORTED_CARD_TABS.filter(({ type, isExtra }) => (featuresConfig || !isExtra) && isOn('tabs', type)),
      supportedAnimations: supportedAnimations[sport].filter((kind) => isOn('animations', kind)),
      isFeatureEnabled: (feature) => isOn('features', feature),
    };
  }, [backgroundColor, cardColor, comp, sport, featuresConfig]);
  return <ConfigContext value={value}>{children}</ConfigContext>;
}

export function useConfigContext() {
  const value = useContext(ConfigContext);
  if (!value) throw new Error('useConfigContext must be used within a ConfigProvider');
  return value;
}
