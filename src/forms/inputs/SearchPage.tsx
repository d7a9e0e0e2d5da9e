/*
 * Lays out a search page: a header or close icon, a text box and a list of rows to press. It
 * neither filters nor keeps the text; what is typed goes out through onType, and the caller
 * answers with a new text and new items. A pressed row hands its item to onSelect, and closing the
 * page is up to the caller. The styles are exported for other pages of the same look.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import {
  FlatList,
  type FlatListProps,
  type TextInput as NativeTextInput,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { clock } from '@/platform/clock';
import { Icon } from '@/ui/icons/Icon';
import { HeaderButtonIcon } from '@/ui/kit/HeaderButtonIcon';
import { KeyboardAvoid } from '@/ui/kit/KeyboardAvoid';
import { ModalBottomHeader } from '@/ui/kit/ModalBottomHeader';
import { Touchable } from '@/ui/kit/Touchable';
import { TextStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, paddingModal, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { TextInput } from '../TextInput';

/**
 * These two props go to the FlatList untouched and are spread last.
 */
interface SearchPageProps<Item>
  extends Pick<FlatListProps<Item>, 'initialNumToRender' | 'ListHeaderComponent'> {
  /**
   * Shown in the header only, so a compact page does not display it.
   */
  label?: string;
  subtitle?: string;
  /** Without a title: the close icon stands beside the box. */
  compact?: boolean;
  /**
   * Also names the box to screen readers, with 'Buscar' in its place when absent.
   */
  placeholder?: string;
  /**
   * The box shows exactly this, so the caller must store what onType reports or the typing is
   * lost.
   */
  text: string;
  onType: (text: string) => void;
  /** The keyboard's search key was pressed. */
  onSubmit?: () => void;
  /**
   * Drawn in the given order, without sorting or removing duplicates.
   */
  items: readonly Item[];
  /** Without it a row stays and changes its text, which is faster than new rows. */
  keyOf?: (item: Item) => string;
  /**
   * Gives the whole visible text of a row.
   */
  textOf: (item: Item) => string;
  /**
   * Shown only while items is empty. Leave it out while loading or after a failure, or the page
   * would claim that nothing was found.
   */
  emptyText?: string;
  onSelect: (item: Item) => void;
  onClose?: () => void;
}

/** A search box over a list, as a page of its own. */
export function SearchPage<Item>({
  label,
  subtitle,
  compact = false,
  placeholder,
  text,
  onType,
  onSubmit,
  items,
  keyOf,
  textOf,
  emptyText,
  onSelect,
  onClose,
  ...list
}: SearchPageProps<Item>) {
  // Added to the padding below the list, so that the last row can scroll clear of the system's bar
  // at the bottom edge.
  const { bottom } = useSafeAreaInsets();
  // Has a text only while the list is empty, so the message goes away once there are results. The
  // props it returns belong on the Text that shows the same words.
  const live = useLiveRegion(items.length === 0 ? emptyText : undefined);
  const box = useRef<NativeTextInput>(null);
  // Lets a change of the text move the list, which would otherwise keep its scroll position.
  const rows = useRef<FlatList<Item>>(null);

  // Some phones show no keyboard for a page that is still coming up.
  useEffect(() => clock.after(250, () => box.current?.focus()), []);

  // With keyboardShouldPersistTaps as "handled", one tap chooses a row while the keyboard is up;
  // by default the first tap would only close the keyboard. A windowSize of 3 keeps about one
  // screen of rows drawn above and one below the visible part, which saves work in long lists.
  return (
    <KeyboardAvoid verticalOffset={30}>
      <View style={searchStyle.container}>
        {!compact && <ModalBottomHeader close={onClose} label={label} />}
        {subtitle ? (
          <Text look="instruction" style={searchStyle.label}>
            {subtitle}
          </Text>
        ) : null}
        <View style={[searchStyle.searchRow, compact && searchStyle.topRow]}>
          <TextInput
            accessibilityLabel={placeholder ?? 'Buscar'}
            autoCorrect={false}
            containerStyle={searchStyle.inputContainer}
            onChange={(next) => {
              onType(String(next));
              // New results are read from the top. Without this, a member who had scrolled down
              // would land in the middle of them or past their end.
              rows.current?.scrollToOffset({ offset: 0, animated: false });
            }}
            onSubmitEditing={onSubmit}
            placeholder={placeholder}
            ref={box}
            returnKeyType="search"
            right={!compact && <SearchIcon />}
            value={text}
          />
          {compact && <HeaderButtonIcon name="close" onPress={onClose} />}
        </View>
        <FlatList
          contentContainerStyle={{ paddingBottom: space.m + bottom }}
          data={items}
          keyboardShouldPersistTaps="handled"
          keyExtractor={(item, index) => keyOf?.(item) ?? String(index)}
          ref={rows}
          ListEmptyComponent={
            emptyText ? (
              <Text {...live} style={searchStyle.empty}>
                {emptyText}
              </Text>
            ) : null
          }
          renderItem={({ item, index }) => (
            <Row isFirst={index === 0} onPress={() => onSelect(item)}>
              {textOf(item)}
            </Row>
          )}
          windowSize={3}
          {...list}
        />
      </View>
    </KeyboardAvoid>
  );
}

interface RowProps {
  children: ReactNode;
  /**
   * Only the first row draws a line above itself; the others rely on the line below the row
   * before, so no line is doubled.
   */
  isFirst: boolean;
  onPress: () => void;
}

/**
 * Without keyOf the key is the index, so a row may be given another item's text. It must keep no
 * state of its own, or that would stay behind with the wrong item.
 */
const Row = ({ children, isFirst, onPress }: RowProps) => (
  <Touchable
    activeOpacity={0.5}
    onPress={onPress}
    style={[searchStyle.row, isFirst && searchStyle.firstRow]}
  >
    <Text style={TextStyleGuide}>{children}</Text>
  </Touchable>
);

/**
 * The given style comes last and can override the margin on the left.
 */
export const SearchIcon = ({ style }: Pick<ViewProps, 'style'>) => (
  <View style={[searchStyle.icon, style]}>
    <Icon color={colors.mediumGray2} name="search" size={18} />
  </View>
);

/** The look of all pages with a search box over a list. */
export const searchStyle = StyleSheet.create({
  container: { flex: 1, backgroundColor: colors.white },
  label: { ...paddingModal, marginBottom: space.s },
  searchRow: { ...paddingModal, flexDirection: 'row', paddingBottom: space.m },
  topRow: { alignItems: 'center', gap: space.m, paddingTop: space.l },
  inputContainer: { flex: 1 },
  icon: { marginLeft: space.s },
  row: {
    marginHorizontal: paddingModal.paddingHorizontal,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderColor: colors.lightGray2,
  },
  firstRow: { borderTopWidth: 1 },
  empty: { margin: space.xl, textAlign: 'center' },
});
