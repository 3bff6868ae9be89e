import { guardedModule } from '../bridge/guardedModule';

interface ResponsibleGamingModule {
  initialize(): Promise<void>;
}

export const responsibleGaming = () => guardedModule<ResponsibleGamingModule>('ResponsibleGaming');
