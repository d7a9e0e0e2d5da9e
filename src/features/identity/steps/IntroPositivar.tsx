import { useNavigation } from '@/core/navigation';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Content } from '@/ui/kit/Content';
import { Instructions } from './Instructions';

const PEDIDO =
  'Para manter a sua segurança, é necessária uma confirmação via reconhecimento facial';
const PEDIDO_APOS_DOCUMENTO =
  'Para finalizar a confirmação de identidade, é necessária uma confirmação via reconhecimento facial';

const HINTS = [
  'Não use boné e nem óculos',
  'Escolha um local iluminado',
  'Encaixe seu rosto na marcação e siga as instruções',
];

/** What the member should know before the face check. */
export function IntroPositivar() {
  const { routes } = useNavigation().getState();
  const hasDocument = routes.some(({ name }: { name: string }) => name === 'FotoDocumento');

  return (
    <Content title="Confirmação de identidade">
      <Instructions
        hasConsent={hasDocument}
        hints={HINTS}
        picture={<svgIcons.IconUserSelfie height={75} width={75} />}
        text={hasDocument ? PEDIDO_APOS_DOCUMENTO : PEDIDO}
      />
    </Content>
  );
}
