import { useParams } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { DescriptionContent } from '../DescriptionContent';
import { getImagemUrl } from '../images';
import type { OrientacaoRoutes } from './routes';

export function OrientacaoDetails() {
  const { orientacao } = useParams<OrientacaoRoutes, 'DetalhesOrientacao'>();
  const { titulo, nome, texto, fonte, url, pathArquivoImagem } = orientacao;
  return (
    <Content title={titulo || nome || ''}>
      <DescriptionContent
        image={getImagemUrl(pathArquivoImagem)}
        reference={fonte}
        referenceUrl={url}
        text={texto}
      />
    </Content>
  );
}
