import { useEffect } from 'react';
import { renderApp } from '@/testing';
import { LiberacaoGuiaScreens } from '../LiberacaoGuiaStack';
import type { LiberacaoGuiaRoutes } from '../routes';
import { SolicitacaoDraft, useSolicitacao } from './draft';
import type { DadosNovaLiberacao } from './record';

let present: DadosNovaLiberacao = {};

function Probe() {
  const { data } = useSolicitacao();
  useEffect(() => {
    present = data;
  }, [data]);
  return null;
}

/** The request as the steps have it by now. */
export const draft = () => present;

/** Opens a step above the list, with what the member has entered before it. */
export const openStep = <Name extends keyof LiberacaoGuiaRoutes>(
  screen: Name,
  entered: DadosNovaLiberacao,
  params?: LiberacaoGuiaRoutes[Name],
) =>
  renderApp(
    <SolicitacaoDraft empty={entered}>
      <Probe />
      <LiberacaoGuiaScreens />
    </SolicitacaoDraft>,
    { as: 'marina', params: { screen, params, initial: false }, routes: ['Suporte'] },
  );
