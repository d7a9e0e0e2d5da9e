import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TextInput, type TextStyle, View } from 'react-native';
import { stir } from '@/core/calm';
import { usePress } from '@/core/hooks';
import { failure, success } from '@/core/http';
import { useSingular } from '@/core/slices';
import { getPicture, NOT_ATTACHED, type PickedFile } from '@/forms/attachments/getPicture';
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Loading } from '@/ui/kit/Loading';
import { Touchable } from '@/ui/kit/Touchable';
import { TextStyleGuide } from '@/ui/styleGuide';
import { colors, FONT_SIZE_MULTIPLIER, space } from '@/ui/theme';
import { readAttachment } from './readAttachment';

export interface ConversaFooterProps {
  onSendMessage: (text: string) => void;
  /** Gets the file as a data URL, then its name, its media type and what was picked. */
  onSendFile: (file: string, fileName: string, mediaType: string, picked: PickedFile) => void;
  disabled?: boolean;
  attachmentDisabled?: boolean;
  maxFileMb?: number;
  /** Endings that may be sent whatever the cooperative says. */
  attachmentExtensions?: string[];
  /** An empty text may be sent too. */
  disabledTextValidation?: boolean;
  maxCharLimit?: number;
  /** Hears how far a video is, in percent, and nothing when it is ready. */
  setVideoLoadingPercentage?: (percentage?: number) => void;
  /** Hears whether there is a text that was not sent yet. */
  setHalfWritten?: (isHalfWritten: boolean) => void;
}

/** Where the member writes, and attaches a file. The text stays whatever becomes of the line. */
export function ConversaFooter({
  onSendMessage,
  onSendFile,
  disabled = false,
  attachmentDisabled = false,
  maxFileMb = 10,
  attachmentExtensions = [],
  disabledTextValidation = false,
  maxCharLimit,
  setVideoLoadingPercentage,
  setHalfWritten,
}: ConversaFooterProps) {
  const [text, setText] = useState('');
  const [isFocused, setFocused] = useState(false);
  const config = useSingular()?.configChatbot;

  async function pickFile() {
    appEvents.hideKeyboard();
    const picked = await getPicture('all', undefined, attachmentExtensions).catch(() => null);
    if (picked === null) return failure(NOT_ATTACHED);
    if (!picked) return success(undefined);
    const own = config ? (config.extensoesValidas ?? []) : ['pdf'];
    const isFree = config && !config.validarExtensao;
    const read = await readAttachment(picked, {
      maxFileMb,
      allowed: isFree ? undefined : [...own, ...attachmentExtensions],
      onProgress: setVideoLoadingPercentage,
    });
    return read.ok ? success({ file: read.data, picked }) : read;
  }

  const [attach, isAttaching] = usePress(pickFile, {
    done: (sent) => {
      if (sent) onSendFile(sent.file, sent.picked.name, sent.picked.type, sent.picked);
    },
  });

  function write(typed: string) {
    setText(typed);
    setHalfWritten?.(typed.trim() !== '');
  }

  function send() {
    if (!text && !disabledTextValidation) return;
    write('');
    onSendMessage(text);
  }

  const [isCorrecting, setCorrecting] = useState(false);
  const sendCorrected = useEffectEvent(() => {
    setCorrecting(false);
    send();
  });
  useEffect(
    () => (isCorrecting ? clock.after(CORRECTION, () => sendCorrected()) : undefined),
    [isCorrecting],
  );

  return (
    <View style={styles.bar}>
      <Touchable
        accessibilityLabel="Anexar arquivo"
        accessibilityState={{ busy: isAttaching, disabled: disabled || attachmentDisabled }}
        disabled={disabled || attachmentDisabled}
        hitSlop={SLOP}
        onPress={attach}
        style={styles.attach}
      >
        {isAttaching ? (
          <Loading color={colors.green} />
        ) : (
          <svgIcons.Attach fill={disabled ? colors.grayLight : colors.toast.success.text} />
        )}
      </Touchable>
      <TextInput
        accessibilityLabel="Envie sua mensagem"
        cursorColor={colors.green}
        editable={!disabled}
        maxFontSizeMultiplier={FONT_SIZE_MULTIPLIER}
        maxLength={maxCharLimit || undefined}
        multiline
        onBlur={() => setFocused(false)}
        onChangeText={(typed) => {
          stir();
          write(typed);
        }}
        onFocus={() => setFocused(true)}
        placeholder="Envie sua mensagem"
        placeholderTextColor={colors.grayLight}
        selectionColor={colors.green}
        style={[styles.input, GROWS, isFocused && styles.focused]}
        value={text}
      />
      <Touchable
        accessibilityLabel="Enviar"
        accessibilityState={{ disabled }}
        disabled={disabled}
        hitSlop={SLOP}
        onPress={device.os === 'ios' ? () => setCorrecting(true) : send}
        style={[styles.send, disabled && styles.disabled]}
      >
        <svgIcons.Send
          fill={disabled ? colors.grayLight : colors.card.beneficiario.primary}
          height={20}
          width={20}
        />
      </Touchable>
    </View>
  );
}

/**
 * Milliseconds in which an iPhone tells how it has corrected the last word, which it does at the press.
 * Told later, the corrected text would stand in the emptied field, to be sent once more.
 */
const CORRECTION = 50;

const SLOP = 16;
const CONTROL = 40;

/** On phones a field grows with its text; a browser has to be asked. */
const GROWS = { fieldSizing: 'content' } as TextStyle;

const styles = StyleSheet.create({
  bar: {
    alignItems: 'flex-end',
    backgroundColor: colors.white,
    flexDirection: 'row',
    gap: space.s,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  attach: { alignItems: 'center', height: CONTROL, justifyContent: 'center', width: 24 },
  input: {
    ...TextStyleGuide,
    backgroundColor: colors.lightGray,
    borderColor: colors.lightGray,
    borderRadius: CONTROL / 2,
    borderWidth: 1,
    flex: 1,
    maxHeight: 100,
    minHeight: CONTROL,
    outlineStyle: 'solid',
    outlineWidth: 0,
    paddingHorizontal: space.m,
    paddingVertical: 9,
  },
  focused: { borderColor: colors.green },
  send: {
    alignItems: 'center',
    backgroundColor: colors.card.beneficiario.secondary,
    borderRadius: CONTROL / 2,
    height: CONTROL,
    justifyContent: 'center',
    width: CONTROL,
  },
  disabled: { backgroundColor: colors.grayLight2 },
});
