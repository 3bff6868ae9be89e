import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/** Names the page in the header of its screen, for titles that come with the content. */
export function SetNavTitle({ title }: { title: string }) {
  const navigation = useContext(NavigationContext);
  useEffect(() => navigation?.setOptions({ title }), [navigation, title]);
  return null;
}
