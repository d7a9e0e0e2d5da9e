import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { copyText } from '@/core/util/copy';
import { clock } from '@/platform/clock';
import { Button, type ButtonProps } from '@/ui/kit/Button';
import { colors, fonts, space } from '@/ui/theme';
import type { BoletosRoutes } from '../routes';
import type { Boleto } from '../services';

const COPIED_FOR = 3000;

const CODES = {
  'copy-pix-code': { field: 'codigoPixQrcode', name: 'Copiar código PIX' },
  'copy-bar-code': { field: 'codigoBarra', name: 'Copiar código de barras' },
} as const;

export interface CopyButtonProps {
  type: keyof typeof CODES | 'generate-qr-code';
  boleto: Boleto;
}

/** Hands a bill's code over: to the clipboard, or to the screen for another phone to scan. */
export function CopyButton({ type, boleto }: CopyButtonProps) {
  const navigation = useNavigation<BoletosRoutes>();
  const [isCopied, setCopied] = useState(false);

  if (type === 'generate-qr-code') {
    const open = () => navigation.navigate('PagarQRCode', { boleto });
    return <Button {...usual} label="Gerar QR Code" onPress={open} />;
  }

  const { field, name } = CODES[type];

  async function copy() {
    const code = boleto[field] ?? '';
    const isTaken = await copyText(code, 'Código copiado!', 'Não foi possível copiar o código');
    setCopied(isTaken);
    if (isTaken) clock.after(COPIED_FOR, () => setCopied(false));
  }

  return isCopied ? (
    <Button {...copied} label="Copiado!" onPress={copy} />
  ) : (
    <Button {...usual} accessibilityLabel={name} label="Copiar código" onPress={copy} />
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 6, paddingHorizontal: space.xs, width: 140 },
  label: { color: colors.green, fontFamily: fonts.corviaSansBold, fontSize: 16 },
  copiedButton: { backgroundColor: colors.lightBlue, borderColor: colors.lightBlue },
  copiedLabel: { color: colors.toast.success.text },
});

const usual: ButtonProps = {
  type: 'lightGreen',
  uppercase: false,
  style: styles.button,
  labelStyle: styles.label,
};

const copied: ButtonProps = {
  ...usual,
  icons: { leftIcon: { name: 'check-circle', size: 14, color: colors.toast.success.text } },
  style: [styles.button, styles.copiedButton],
  labelStyle: [styles.label, styles.copiedLabel],
};
