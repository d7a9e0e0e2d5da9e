import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation';
import { HTMLWrapper } from '@/features/publications/content';
import { Header } from '@/ui/kit/Header';
import { Page } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { SOSCorviaRoutes } from './routes';

export function SOSCorviaSaibaMais() {
  const { titulo, descricao } = useParams<SOSCorviaRoutes['SOSCorviaSaibaMais']>();
  return (
    <View style={Page}>
      <Header label="MAIS INFORMAÇÕES" type="arrow" />
      {titulo ? (
        <Text accessibilityRole="header" look="title" style={styles.title}>
          {titulo}
        </Text>
      ) : null}
      <HTMLWrapper html={descricao} />
    </View>
  );
}

const styles = StyleSheet.create({ title: { padding: space.m, paddingBottom: 0 } });
