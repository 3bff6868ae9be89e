import { useEffect, useRef, useState } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { TextInput } from '#/design-system/sportsbook/inputs/TextInput';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { MAX_SEARCH_LENGTH } from '../model/searchConstants';

interface SearchBarInputProps {
  term: string;
  onChange(term: string): void;
  /** The keyboard's own search key. */
  onSubmit(): void;
  onClear(): void;
}

/** Takes the focus as the screen opens: nobody comes here for anything else. */
export function SearchBarInput({ term, onChange, onSubmit, onClear }: SearchBarInputProps) {
  const input = useRef<NativeTextInput>(null);
  useEffect(() => input.current?.focus(), []);
  const [isFocused, setIsFocused] = useState(false);
  return (
    <Row paddingX="screenEdge" paddingY="small" backgroundColor="content">
      <Row
        fill
        height={44}
        alignChildren="center"
        gap="small"
        paddingLeft="base"
        borderRadius={22}
        backgroundColor="screen"
      >
        <Icon name="search" size={17} fill="copy" />
        <TextInput
          ref={input}
          value={term}
          onChangeText={onChange}
          onSubmitEditing={onSubmit}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          maxLength={MAX_SEARCH_LENGTH}
          placeholder={QVLocalisedString('search.searchBar.placeholder')}
          accessibilityLabel={term === '' ? QVLocalisedString('search.searchBar.accessibleLabel') : 'Editing'}
          accessibilityState={{ selected: isFocused }}
          testID="search-input"
          role="searchbox"
          returnKeyType="search"
          autoCorrect={false}
          autoCapitalize="none"
          color="copy"
          style={{ flex: 1, height: 44 }}
        />
        {term !== '' && (
          <Touchable
            width={44}
            height={44}
            alignChildren="center"
            contentPosition="center"
            accessibilityRole="button"
            accessibilityLabel={QVLocalisedString('search.searchBar.clearSearchBar')}
            onInteraction={() => {
              onClear();
              input.current?.focus();
            }}
          >
            <Icon name="crossCircle" size={17} fill="subCopy" />
          </Touchable>
        )}
      </Row>
    </Row>
  );
}
