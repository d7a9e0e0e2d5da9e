import type { StyleProp, ViewStyle } from 'react-native';
import { isGiven } from '@/core/util/contact';
import { ContactRow } from './ContactRow';
import { chat, dial } from './reach';
import { type Digits, formatTelefone } from './texts';

interface PhoneViewProps {
  phone?: Digits;
  ddd?: Digits;
  /** Opens a chat in place of the dialler. */
  whatsapp?: boolean;
  temIcone?: boolean;
  noSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
}

const CALL = { action: 'Ligar', icon: 'phone-alt', open: dial } as const;
const CHAT = { action: 'Mensagem', icon: 'whatsapp', open: chat } as const;

export function PhoneView({ phone, ddd, whatsapp, temIcone, ...look }: PhoneViewProps) {
  if (!isGiven(phone)) return null;
  const { action, icon, open } = whatsapp ? CHAT : CALL;

  return (
    <ContactRow
      action={action}
      icon={temIcone ? icon : undefined}
      label={formatTelefone(phone, ddd)}
      onPress={() => open(phone, ddd)}
      {...look}
    />
  );
}
