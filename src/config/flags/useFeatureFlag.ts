import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useFeatureFlagViewTracking } from '#/config/launch/configAnalytics';
import type { FlagKey, ValueOf } from './flagTypes';

/** The value as of this render; monitoring learns that it was seen. */
export function useFeatureFlag<Key extends FlagKey>(key: Key): ValueOf<Key> {
  // The flags' object stays the same when values change, so a remembered answer would be an old one.
  'use no memo';
  const value = useDependencies().featureFlags.get(key);
  useFeatureFlagViewTracking(key, value);
  return value;
}
