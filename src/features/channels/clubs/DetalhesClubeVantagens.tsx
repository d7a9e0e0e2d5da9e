/*
 * Shows one benefit, handed over whole as a route parameter, as HTML with its picture. Only the
 * picture is still to be fetched, and `load` decides whether the page can do without it.
 */
import { View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { failure, success } from '@/core/http';
import { useParams } from '@/core/navigation';
import { withPicture } from '@/features/publications/content';
import { Header } from '@/ui/kit/Header';
import { Load } from '@/ui/kit/Load';
import { Page } from '@/ui/styleGuide';
import { HtmlBody } from '../HtmlBody';
import type { VantagemClube } from './records';
import type { ClubeCorviaRoutes } from './routes';

/** A text is worth reading without its picture. A picture that is all there is can be missed. */
async function load(vantagem: VantagemClube) {
  const page = await withPicture(success(vantagem));
  // With `imagem` '/clube/cinema.png', no `texto` and no picture come, this holds and the load
  // fails, which offers a retry. With a text the page is kept as it is.
  const isMissed = vantagem.imagem && !vantagem.texto && page.ok && !page.data.picture;
  return isMissed ? failure('The picture of the benefit did not come') : page;
}

export function DetalhesClubeVantagens() {
  const { vantagem } = useParams<ClubeCorviaRoutes, 'DetalhesClubeVantagens'>();
  const page = useLoad(load, [vantagem]);

  // A benefit with neither text nor picture leaves the space below the header empty, and no web
  // page is loaded for it.
  return (
    <View style={Page}>
      <Header label={vantagem.nome ?? ''} type="arrow" />
      <Load fullSize load={page}>
        {({ texto, picture }) => (texto || picture) && <HtmlBody html={texto} picture={picture} />}
      </Load>
    </View>
  );
}
