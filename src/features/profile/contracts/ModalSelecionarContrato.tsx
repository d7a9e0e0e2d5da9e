import { useState } from 'react';
import { type Blame, Boundary, tellNotOpened } from '@/ui/Boundary';
import { lazyComponent } from '@/ui/lazyComponent';
import type { ContractSheetProps } from './ContractSheet';

const ContractSheet = lazyComponent(() => import('./ContractSheet'), 'ContractSheet');

/** Lets the member choose the contract to act for. Its code comes with the first opening. */
export function ModalSelecionarContrato(props: ContractSheetProps) {
  const [wasOpened, setOpened] = useState(false);
  if (props.visible && !wasOpened) setOpened(true);

  const giveUp = (blame: Blame) => {
    setOpened(false);
    props.onCancel();
    tellNotOpened(blame);
  };

  return (
    wasOpened && (
      <Boundary onFail={giveUp}>
        <ContractSheet {...props} />
      </Boundary>
    )
  );
}
