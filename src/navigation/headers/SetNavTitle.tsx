import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

interface SetNavTitleProps {
  title: string;
  /** For the header alone, where the title is longer than it has room for. */
  headerTitle?: string;
}

/** Names the page in the header of its screen, for titles that come with the content. */
export function SetNavTitle({ title, headerTitle }: SetNavTitleProps) {
  const navigation = useContext(NavigationContext);
  useEffect(
    () => navigation?.setOptions(headerTitle === undefined ? { title } : { title, headerTitle }),
    [navigation, title, headerTitle],
  );
  return null;
}
