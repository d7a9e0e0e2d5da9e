import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import {
  momentoEscrito,
  type RegistroTimeline,
  timelineAtributesTitles,
} from '@/features/timeline';
import { EditAndDelete } from '@/ui/kit/EditAndDelete';
import { Text } from '@/ui/Text';
import { careCard, flex, row, space } from '@/ui/theme';

export interface OcorrenciaProps {
  ocorrencia: RegistroTimeline;
  onEdit: () => void;
  onDelete: () => void;
}

interface OcorrenciaCardProps extends OcorrenciaProps {
  icon: ComponentType<SvgProps>;
  title: ReactNode;
  /** One more line, under the title. */
  detail?: string;
  /** Under the rest, in the card's full width. */
  children?: ReactNode;
}

/** What the cards of all kinds of occurrence have in common. */
export function OcorrenciaCard({
  ocorrencia,
  icon: Icon,
  title,
  detail,
  children,
  onEdit,
  onDelete,
}: OcorrenciaCardProps) {
  const { atributo } = ocorrencia;
  const moment = momentoEscrito(ocorrencia);
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <View style={styles.texts}>
          <View style={styles.title}>
            <Icon />
            <Text look="strong" style={flex}>
              {title}
            </Text>
          </View>
          {detail && <Text look="detail">{detail}</Text>}
          <Text look="caption">{moment}</Text>
        </View>
        <EditAndDelete
          name={`${timelineAtributesTitles[atributo]}, ${moment}`}
          onDelete={onDelete}
          onEdit={onEdit}
          size={28}
          style={styles.button}
        />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...careCard,
    gap: space.s,
    padding: space.m,
  },
  top: { flexDirection: 'row', gap: space.m },
  texts: { flex: 1, gap: space.xs },
  title: { ...row, gap: space.s },
  button: { alignSelf: 'flex-start' },
});
