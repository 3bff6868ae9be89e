import { nativeModule } from '../nativeModule';

interface ResponsibleGamingModule {
  initialize(): Promise<void>;
}

export const responsibleGaming = () => nativeModule<ResponsibleGamingModule>('ResponsibleGaming');
