import { lazy, Suspense, useState } from 'react';
import type { ContractSheetProps } from './ContractSheet';

const ContractSheet = lazy(() => import('./ContractSheet'));

/** Lets the member choose the contract to act for. Its code comes with the first opening. */
export function ModalSelecionarContrato(props: ContractSheetProps) {
  const [wasOpened, setOpened] = useState(false);
  if (props.visible && !wasOpened) setOpened(true);

  return <Suspense fallback={null}>{wasOpened && <ContractSheet {...props} />}</Suspense>;
}
