export { BottomNavigationAccountIcon } from './BottomNavigationAccountIcon';
export { BottomNavigationBar } from './BottomNavigationBar';
export { BottomNavigationIcon } from './BottomNavigationIcon';
export { WebNavigation } from './WebNavigation';
