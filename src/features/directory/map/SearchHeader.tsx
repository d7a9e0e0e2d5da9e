import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextInput } from '@/forms/TextInput';
import { CircleButton } from '@/ui/kit/CircleButton';
import { Loading } from '@/ui/kit/Loading';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, flex, row, shadow, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';

interface SearchHeaderProps {
  initialText: string;
  isSearching: boolean;
  /** Stands under the field. */
  note?: string;
  onBack: () => void;
  onFocus: () => void;
  onSubmit: (text: string) => void;
}

/** The way back and the search field, floating over the map. */
export function SearchHeader(props: SearchHeaderProps) {
  const { initialText, isSearching, note, onBack, onFocus, onSubmit } = props;
  const { top } = useSafeAreaInsets();
  const [text, setText] = useState(initialText);
  const live = useLiveRegion(note);
  const submit = () => onSubmit(text.trim());

  return (
    <View pointerEvents="box-none" style={[styles.header, { top: top + 10 }]}>
      <View pointerEvents="box-none" style={styles.line}>
        <CircleButton
          backgroundColor={colors.white}
          icon="arrow-back"
          onPress={onBack}
          style={styles.back}
        />
        <TextInput
          accessibilityLabel="Pesquisa"
          containerStyle={flex}
          editable={!isSearching}
          onChange={(typed) => setText(String(typed))}
          onFocus={onFocus}
          onSubmitEditing={submit}
          placeholder="Pesquisa aqui..."
          placeholderTextColor={colors.grayLight}
          returnKeyType="search"
          right={
            isSearching ? (
              <Loading style={styles.waiting} />
            ) : (
              <CircleButton backgroundColor={colors.transparent} icon="search" onPress={submit} />
            )
          }
          style={styles.field}
          value={text}
        />
      </View>
      <View pointerEvents="none" {...live}>
        {note && (
          <Text look="label" style={styles.note}>
            {note}
          </Text>
        )}
      </View>
    </View>
  );
}

const raised = { ...shadow, shadowOpacity: 0.18, backgroundColor: colors.white };

const styles = StyleSheet.create({
  header: { position: 'absolute', left: space.m, right: space.m, gap: space.m, zIndex: 1 },
  line: { ...row, gap: space.s },
  back: { ...raised, borderRadius: 20 },
  field: {
    ...raised,
    height: TOUCH_SIZE,
    paddingRight: space.xxs,
    borderRadius: TOUCH_SIZE / 2,
    borderColor: colors.lightGray2,
  },
  waiting: { width: 40 },
  note: { ...raised, alignSelf: 'center', padding: space.s, borderRadius: 8, textAlign: 'center' },
});
