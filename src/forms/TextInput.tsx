import { type Ref, useState } from 'react';
import {
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  type ReturnKeyTypeOptions,
  StyleSheet,
  View,
} from 'react-native';
import { stir } from '@/core/calm';
import { digitsOf } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { device } from '@/platform/device';
import { Icon } from '@/ui/icons/Icon';
import { Loading } from '@/ui/kit/Loading';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround } from '@/ui/kit/touchSize';
import { colors, FONT_SIZE_MULTIPLIER } from '@/ui/theme';
import { caretIn } from './caret';
import { InputFrame, type InputFrameProps, inputDisabled, inputStyle } from './InputFrame';
import { inputProps } from './inputProps';
import { keepCaret, onTap } from './keepCaret';
import {
  decimal,
  exact,
  type Mask,
  masked,
  money,
  plain,
  short,
  type TextFormat,
  telephone,
  trimmed,
} from './textFormats';
import type { TextType } from './textTypes';
import { useTypedOver } from './typedOver';
import { useErrorProps } from './useErrorProps';
import { useRaisedBox } from './useRaisedBox';

export interface TextInputProps
  extends Omit<InputFrameProps, 'boxRef' | 'lines'>,
    Omit<NativeTextInputProps, 'value' | 'onChange' | 'style'> {
  /** The stored value: of a masked field, what was typed without the mask's own characters. */
  value?: string | number;
  onChange?(value: string | number): void;
  /** What the field began with: who types the same text again has changed nothing. */
  initialValue?: Maybe<string | number>;
  /** Chooses keyboard, mask and what the phone may fill in. */
  type?: TextType;
  loading?: boolean;
  /** For fields whose type has none. */
  mask?: Mask;
  /** After a tap, the first digit begins another one, also where the member has entered what stands there. */
  startsAnew?: boolean;
  /** Of a "decimal-number". */
  integerPlaces?: number;
  decimalPlaces?: number;
  ref?: Ref<NativeTextInput>;
}

/**
 * The one text input of the app. It shows a text as the phone writes it, and reports it as a desk's
 * keyboard would: with plain quotes, dashes and blanks.
 */
export function TextInput({
  value,
  onChange,
  initialValue,
  type = 'text',
  mask,
  startsAnew,
  integerPlaces,
  decimalPlaces,
  label,
  labelHighlight,
  error,
  disabled,
  editable = !disabled,
  loading,
  focus,
  left,
  right,
  customStyle,
  style,
  containerStyle,
  keyboardType,
  autoComplete,
  placeholder,
  maxLength,
  multiline,
  numberOfLines,
  onFocus,
  onBlur,
  onSelectionChange,
  ...rest
}: TextInputProps) {
  const [isFocused, setFocused] = useState(false);
  const [isClear, setClear] = useState(false);
  const settings = inputProps(type);
  const isPassword = type === 'password' || type === 'strong-password';
  const lines = numberOfLines ?? settings.numberOfLines ?? (multiline ? 1 : undefined);
  const isMultiline = lines !== undefined;
  const format = formatOf(
    { type, mask: mask ?? settings.mask, isMultiline, maxLength },
    integerPlaces,
    decimalPlaces,
  );
  const isOnFile = value === initialValue;
  const { text, read, isOver, write } = useTyped(format, value, isOnFile, (typed) => {
    const same = format.read(format.show(initialValue, true));
    // A mask may have no room for all that is stored.
    const isWhole = initialValue != null && digitsOf(initialValue).endsWith(digitsOf(same));
    onChange?.(isWhole && same === typed ? initialValue : typed);
  });
  const isAmount = startsAnew ?? (SHORT.includes(type) || type.startsWith('decimal'));
  const isNumber = !format.keepsTyped || isAmount || type === 'number';
  const over = useTypedOver({
    text,
    isOver,
    takesMore: format.takesMore,
    isReplaced: isNumber && (isOnFile || isAmount),
  });
  const errorProps = useErrorProps(error);
  const isOnIphone = device.os === 'ios';
  const box = useRaisedBox(isFocused && isMultiline && isOnIphone);

  return (
    <InputFrame
      boxRef={box}
      containerStyle={containerStyle}
      customStyle={customStyle}
      disabled={disabled}
      error={error}
      focus={focus || isFocused}
      isNamed
      label={label}
      labelHighlight={labelHighlight}
      left={left}
      lines={lines}
      right={
        <>
          {isPassword && <Eye isOpen={!isClear} onPress={() => setClear(!isClear)} />}
          {right}
          {loading && (
            <View style={rightContainer}>
              <Loading color={colors.darkLimeGreen} />
            </View>
          )}
        </>
      }
      style={style}
    >
      <NativeTextInput
        accessibilityLabel={label}
        cursorColor={colors.green}
        maxFontSizeMultiplier={FONT_SIZE_MULTIPLIER}
        placeholderTextColor={colors.grayLight}
        scrollEnabled={isMultiline ? text !== '' : undefined}
        selectionColor={colors.green}
        {...errorProps}
        {...rest}
        autoCapitalize={settings.autoCapitalize ?? rest.autoCapitalize}
        autoComplete={autoComplete ?? settings.autoComplete}
        // One line holds a name, a street or a code, which iPhones alone would "correct".
        autoCorrect={
          settings.autoCorrect ??
          rest.autoCorrect ??
          (isOnIphone && !isMultiline ? false : undefined)
        }
        editable={editable}
        inputAccessoryViewButtonLabel={rest.returnKeyType && KEYS[rest.returnKeyType]}
        keyboardType={keyboardType ?? settings.keyboardType}
        // A format ends the text itself, and writes characters that the limit doesn't reckon with. Over
        // the limit an iPhone takes no change at all, also none that shortens a register's long text.
        maxLength={
          format.keepsTyped && !format.isOver && maxLength
            ? Math.max(maxLength, text.length)
            : undefined
        }
        multiline={isMultiline}
        numberOfLines={lines}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        onChange={(event) => {
          keepCaret(event, (typed, caret) => {
            over.caretAt(caret);
            const meant = over.meant(typed);
            const shown = meant === undefined ? text : format.show(read(meant));
            if (meant !== undefined && meant !== typed)
              return format.keepsTyped ? meant.length : shown.length;
            if (format.keepsTyped || type === 'real') return undefined;
            return caretIn(typed, caret, (part) =>
              part === typed ? shown : format.show(read(part)),
            );
          });
        }}
        onChangeText={(typed) => {
          stir();
          const meant = over.meant(typed);
          over.note(typed);
          if (meant !== undefined) write(meant);
        }}
        onFocus={(event) => {
          over.tap();
          setFocused(true);
          onFocus?.(event);
        }}
        {...onTap(over.tap)}
        onSelectionChange={(event) => {
          over.select(event.nativeEvent.selection);
          onSelectionChange?.(event);
        }}
        placeholder={placeholder ?? settings.placeholder}
        secureTextEntry={isPassword && !isClear}
        style={[styles.input, isMultiline && styles.multiline, !editable && inputDisabled]}
        value={text}
      />
    </InputFrame>
  );
}

export { TextInput as CustomTextInput };

/** Typed once more as a whole, also where the member has begun them here. */
const SHORT: TextType[] = ['real', 'hour', 'cep'];

/** Number pads have no return key: iPhones put a button above them, and would name it in English. */
const KEYS: Partial<Record<ReturnKeyTypeOptions, string>> = {
  done: 'OK',
  go: 'Ir',
  next: 'Próximo',
  search: 'Buscar',
  send: 'Enviar',
};

function formatOf(
  {
    type,
    mask,
    isMultiline,
    maxLength,
  }: { type: TextType; mask?: Mask; isMultiline: boolean; maxLength?: number },
  integerPlaces?: number,
  decimalPlaces?: number,
): TextFormat {
  if (type === 'real') return money;
  if (type === 'decimal-number') return decimal(integerPlaces, decimalPlaces);
  if (mask && type.endsWith('phone')) return telephone(mask);
  if (mask) return masked(mask, maxLength);
  if (type.endsWith('password')) return exact;
  if (type === 'number' && maxLength) return short(maxLength);
  return isMultiline ? plain : trimmed;
}

/** The text in the field, and how a change of it is reported. */
function useTyped(
  { show, read, isOver, keepsTyped = false, goOn }: TextFormat,
  value: TextInputProps['value'],
  isOnFile: boolean,
  onChange: (typed: string | number) => void,
) {
  const stored = show(value, isOnFile);
  const [typed, setTyped] = useState(stored);
  const isPresent = read(typed) === read(stored);
  const whole = (text: string) => (isPresent && goOn ? goOn(text, typed) : text);
  return {
    text: keepsTyped && isPresent ? typed : stored,
    read: (text: string) => read(whole(text)),
    isOver: isOver && ((text: string) => isOver(whole(text))),
    write(text: string) {
      setTyped(whole(text));
      onChange(read(whole(text)));
    },
  };
}

const EYE = 25;

function Eye({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) {
  return (
    <Touchable
      accessibilityLabel={isOpen ? 'Mostrar senha' : 'Ocultar senha'}
      hitSlop={slopAround(EYE)}
      onPress={onPress}
    >
      <Icon color={colors.mediumGray2} name={isOpen ? 'eye' : 'eye-slash'} size={EYE} />
    </Touchable>
  );
}

export const rightContainer = {
  position: 'absolute',
  right: 15,
  alignSelf: 'center',
  pointerEvents: 'none',
} as const;

const styles = StyleSheet.create({
  input: { ...inputStyle, flex: 1, minWidth: 0, outlineStyle: 'solid', outlineWidth: 0 },
  multiline: { textAlignVertical: 'top' },
});
