import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation';
import { Header } from '@/ui/kit/Header';
import { Page } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { HtmlBody } from '../HtmlBody';
import type { SOSCorviaRoutes } from './routes';

export function SOSCorviaSaibaMais() {
  const { titulo, descricao } = useParams<SOSCorviaRoutes, 'SOSCorviaSaibaMais'>();
  return (
    <View style={Page}>
      <Header label="MAIS INFORMAÇÕES" type="arrow" />
      {titulo ? (
        <Text accessibilityRole="header" look="title" style={styles.title}>
          {titulo}
        </Text>
      ) : null}
      <HtmlBody html={descricao} />
    </View>
  );
}

const styles = StyleSheet.create({ title: { padding: space.m, paddingBottom: 0 } });
