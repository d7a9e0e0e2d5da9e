import { Image } from 'react-native';
import { images } from '@/ui/images';
import { Instructions } from './Instructions';

const PEDIDO =
  'Para manter a sua segurança na utilização dos serviços, solicitamos a confirmação de um documento de identidade.';

const HINTS = [
  'Tenha em mãos um documento de identificação (RG ou CNH)',
  'Tire o documento do plástico',
  'Escolha um local iluminado',
];

/** What the member needs for the photos of a document. */
export const InstrucaoDocumento = ({ title = PEDIDO }: { title?: string }) => (
  <Instructions
    hints={HINTS}
    picture={<Image accessible={false} source={images.documentoPositivacao} />}
    text={title}
  />
);
