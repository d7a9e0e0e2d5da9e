/*
 * Shows what is known of one product: a phone number, a text in HTML and a photo, each only if it
 * is there. The product comes whole through the route's params, so only the photo is still to be
 * loaded. The photo learns whether it stands alone, because then the page would otherwise look
 * empty while it loads or after it fails.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useParams } from '@/core/navigation';
import { PhoneView } from '@/features/directory/address';
import { Content } from '@/ui/kit/Content';
import { ErrorState } from '@/ui/kit/ErrorState';
import { HTML } from '@/ui/kit/HTML';
import { Loading } from '@/ui/kit/Loading';
import { Picture } from '@/ui/Picture';
import { SmallTextStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { informacaoOf } from './records';
import type { ProdutosRoutes } from './routes';
import { getFotoProduto } from './services';

export function DetalhesProduto() {
  const { produto } = useParams<ProdutosRoutes, 'DetalhesProduto'>();
  // The empty object stands in for a product without details, which then shows its title alone.
  const { telefone, textoPadrao, imagem } = informacaoOf(produto) ?? {};

  return (
    <Content contentContainerStyle={styles.content} fixedBar title={produto.nome ?? ''}>
      {telefone ? <PhoneView phone={telefone} /> : null}
      {textoPadrao ? (
        <View style={styles.about}>
          <Text accessibilityRole="header" look="heading">
            Informação do produto coberto
          </Text>
          <HTML baseFontStyle={SmallTextStyleGuide} source={{ html: textoPadrao }} />
        </View>
      ) : null}
      {imagem ? <Photo file={imagem} isAlone={!telefone && !textoPadrao} /> : null}
    </Content>
  );
}

/**
 * As wide as the page, at its own proportions: until they are known, nothing of it shows. Alone on
 * its page, its wait and its failure do.
 */
function Photo({ file, isAlone }: { file: string; isAlone: boolean }) {
  const { width: window, height } = useWindowDimensions();
  const [proportions, setProportions] = useState<number>();
  const [hasFailed, setFailed] = useState(false);
  // The error takes the place of the picture. Refreshing clears the flag, which mounts the picture
  // anew and so starts another load.
  if (isAlone && hasFailed) return <ErrorState onPressRefresh={() => setFailed(false)} />;

  // The window's width less a margin of space.m on either side.
  const width = window - 2 * space.m;
  // The picture has to be mounted to load and report its size, so until then it is transparent at
  // 0.6 of the window's height. A photo of 1000 by 500 gives proportions of 2, and at a width of
  // 300 it becomes 150 high.
  const style = proportions
    ? { width, height: width / proportions }
    : { height: 0.6 * height, opacity: 0 };

  return (
    <>
      {isAlone && !proportions && <Loading size="large" />}
      <Picture
        accessible
        accessibilityLabel="Foto do produto"
        contentFit="contain"
        onError={() => setFailed(true)}
        onLoad={({ source }) => setProportions(source.width / source.height)}
        source={{ uri: getFotoProduto(file) }}
        style={style}
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: space.m }, about: { gap: space.s } });
