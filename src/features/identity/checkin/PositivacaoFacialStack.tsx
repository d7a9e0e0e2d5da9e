/*
 * Registers the screens of the check-in under the route names by which they are navigated to. The
 * key PositivacaoFacial stands for PositivacaoFacialCheckin, and the button on the home relies on
 * that name.
 */
import { Flow } from '../flows/Flow';
import { FotoDocumento } from '../steps/FotoDocumento';
import { IntroFotoDocumento } from '../steps/IntroFotoDocumento';
import { IntroPositivar } from '../steps/IntroPositivar';
import { SelecionarTipoDocumento } from '../steps/SelecionarTipoDocumento';
import { PositivacaoFacialCheckin } from './PositivacaoFacialCheckin';
import { Positivar } from './Positivar';

export const PositivacaoFacialStack = () => (
  <Flow
    steps={{
      PositivacaoFacial: PositivacaoFacialCheckin,
      IntroFotoDocumento,
      SelecionarTipoDocumento,
      FotoDocumento,
      IntroPositivar,
      Positivar,
    }}
  />
);
