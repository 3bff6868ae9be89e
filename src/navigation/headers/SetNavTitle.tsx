import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Names the page in the header of its screen, for titles that come with the content. */
export function SetNavTitle({ title }: { title: string }) {
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return null;
}
