import { links } from '@/platform/links';
import { ErrorState, type ErrorStateProps } from '@/ui/kit/ErrorState';

/** Asks for the phone's position, which tells the member's places of care. */
export const PermissaoLocalizacao = ({ style }: Pick<ErrorStateProps, 'style'>) => (
  <ErrorState
    buttonLabel="Ir para configurações"
    onPressRefresh={() => links.openSettings().catch(() => {})}
    showButtonSuporte={false}
    style={style}
    text="Permita que o aplicativo utilize sua localização para identificar os seus locais de atendimento"
    title="Permissão para usar localização"
  />
);
