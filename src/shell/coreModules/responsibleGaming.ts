import { guardedModule } from '../guardedModule';

interface ResponsibleGamingModule {
  initialize(): Promise<void>;
}

export const responsibleGaming = () => guardedModule<ResponsibleGamingModule>('ResponsibleGaming');
