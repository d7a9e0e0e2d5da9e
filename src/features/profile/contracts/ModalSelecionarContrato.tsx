import { Suspense, useState } from 'react';
import { lazyComponent } from '@/ui/lazyComponent';
import type { ContractSheetProps } from './ContractSheet';

const ContractSheet = lazyComponent(() => import('./ContractSheet'), 'ContractSheet');

/** Lets the member choose the contract to act for. Its code comes with the first opening. */
export function ModalSelecionarContrato(props: ContractSheetProps) {
  const [wasOpened, setOpened] = useState(false);
  if (props.visible && !wasOpened) setOpened(true);

  return <Suspense fallback={null}>{wasOpened && <ContractSheet {...props} />}</Suspense>;
}
