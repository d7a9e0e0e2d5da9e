import { View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { useParams } from '@/core/navigation';
import { withPicture } from '@/features/publications/content';
import { Header } from '@/ui/kit/Header';
import { Load } from '@/ui/kit/Load';
import { Page } from '@/ui/styleGuide';
import { HtmlBody } from '../HtmlBody';
import type { VantagemClube } from './records';
import type { ClubeCorviaRoutes } from './routes';

/** Its text is worth reading without the picture, so it never fails. */
const load = (vantagem: VantagemClube) => withPicture(success(vantagem));

export function DetalhesClubeVantagens() {
  const { vantagem } = useParams<ClubeCorviaRoutes['DetalhesClubeVantagens']>();
  const page = useLoad(load, [vantagem]);

  return (
    <View style={Page}>
      <Header label={vantagem.nome ?? ''} type="arrow" />
      <Load load={page}>
        {({ texto, picture }) => (texto || picture) && <HtmlBody html={texto} picture={picture} />}
      </Load>
    </View>
  );
}
