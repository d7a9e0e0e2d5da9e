import { Content } from '@/ui/kit/Content';
import { InstrucaoDocumento } from './InstrucaoDocumento';

export const IntroFotoDocumento = () => (
  <Content title="Verificação de segurança">
    <InstrucaoDocumento />
  </Content>
);
