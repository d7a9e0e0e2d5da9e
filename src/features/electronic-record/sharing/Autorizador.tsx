import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { usePress } from '@/core/hooks';
import type { Outcome } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { Content } from '@/ui/kit/Content';
import { useLeadOn } from '@/ui/kit/useGoBack';
import { space } from '@/ui/theme';
import { ResFooter } from '../ResFooter';
import type { ResRoutes } from '../routes';
import { ResCompartilhamentoMedicoCardHorasAutorizar } from './ResCompartilhamentoMedicoCardHorasAutorizar';

interface AutorizadorProps {
  share: (hours: number) => Promise<Outcome>;
  /** What the member reads where nothing else tells them that it failed. */
  failure: string;
  children: ReactNode;
  /** Stands with the hours, where more than they must be entered. */
  field?: ReactNode;
}

/** Opens the record to a doctor for as long as the member chooses. */
export function Autorizador({ share, failure, children, field }: AutorizadorProps) {
  const navigation = useNavigation<ResRoutes>();
  const [hours, setHours] = useState(1);
  const close = useLeadOn(() => navigation.navigate('ResCompartilhamentoMedico'));
  const [press, isSharing] = usePress(share, {
    taken() {
      say('success', 'Compartilhado');
      close();
    },
    failed({ isUnknown }) {
      if (!isUnknown) say('error', failure);
      return !isUnknown;
    },
  });

  return (
    <Content
      contentContainerStyle={styles.page}
      footer={<ResFooter label="Compartilhar" loading={isSharing} onPress={() => press(hours)} />}
      title="Compartilhamento médico"
    >
      {children}
      <ResCompartilhamentoMedicoCardHorasAutorizar hours={hours} setHours={setHours}>
        {field}
      </ResCompartilhamentoMedicoCardHorasAutorizar>
    </Content>
  );
}

const styles = StyleSheet.create({ page: { gap: space.m } });
