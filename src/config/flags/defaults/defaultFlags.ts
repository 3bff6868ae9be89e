import { EnvironmentFlag } from '#/config/environment/hostTypes';
import type { FlagRecord } from '../flagTypes';
import { PRODUCTION_FEATURE_SWITCHES } from './productionFeatureSwitches';
import { PRODUCTION_MULTIVARIANTS } from './productionMultivariants';

export const PRODUCTION_FLAGS = { ...PRODUCTION_FEATURE_SWITCHES, ...PRODUCTION_MULTIVARIANTS };

export const CERTIFICATION_FLAGS = { ...PRODUCTION_FEATURE_SWITCHES, ...PRODUCTION_MULTIVARIANTS };

/** Developers see what customers see, and may keep debug overrides. */
export const DEVELOPMENT_FEATURE_SWITCHES = { ...PRODUCTION_FEATURE_SWITCHES, USE_LOCAL_STORAGE_FLAGS: true };

export const DEVELOPMENT_FLAGS = { ...DEVELOPMENT_FEATURE_SWITCHES, ...PRODUCTION_MULTIVARIANTS };

/** Against stub services. */
export const ACC_TEST_FLAGS = {
  ...DEVELOPMENT_FLAGS,
  E2E_AUTO_LOGIN_MOCK_ENABLED: true,
  VESKO_ENABLE_USE_PROMOTIONS_V2: false,
  VESKO_ENABLE_NOTIFICATION_PERMISSIONS_SCREEN: false,
  VORN_AMPLITUDE_FEATURE_FLAG_CACHING: false,
  ZEP_USE_OBP_MOCKS: true,
};

export const DEFAULT_FLAGS: Readonly<Record<EnvironmentFlag, Readonly<FlagRecord>>> = {
  [EnvironmentFlag.DEVSTACK]: DEVELOPMENT_FLAGS,
  [EnvironmentFlag.QA]: DEVELOPMENT_FLAGS,
  [EnvironmentFlag.ACCTEST]: ACC_TEST_FLAGS,
  [EnvironmentFlag.LOCAL_MOCKS]: ACC_TEST_FLAGS,
  [EnvironmentFlag.VESKO_LOCAL_MOCKS]: ACC_TEST_FLAGS,
  [EnvironmentFlag.CERT]: CERTIFICATION_FLAGS,
  [EnvironmentFlag.STAGING]: PRODUCTION_FLAGS,
  [EnvironmentFlag.PROD]: PRODUCTION_FLAGS,
};
