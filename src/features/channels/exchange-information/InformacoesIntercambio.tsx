import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { Header } from '@/ui/kit/Header';
import { Load } from '@/ui/kit/Load';
import { Page } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { HtmlBody } from '../HtmlBody';
import { getInformacoesIntercambio } from './services';

/** What the cooperative says of care in the area of another one. */
export function InformacoesIntercambio() {
  const page = useLoad(getInformacoesIntercambio, []);
  return (
    <View style={Page}>
      <Header label="INFORMAÇÕES DE INTERCÂMBIO" type="arrow" />
      <Load fullSize load={page}>
        {(html) =>
          html && typeof html === 'string' ? (
            <HtmlBody html={html} />
          ) : (
            <Text look="detail" style={styles.none}>
              Não foi possível encontrar informações sobre intercâmbio. Entre em contato com a sua
              Corvia.
            </Text>
          )
        }
      </Load>
    </View>
  );
}

const styles = StyleSheet.create({ none: { padding: space.m } });
