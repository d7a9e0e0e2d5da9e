/*
 * Gathers the state and the pages of this feature in one object that is checked against Feature
 * but keeps its own exact type. The pages sit behind dynamic imports, so a page's module is loaded
 * apart from this one, while the slices are imported directly and are there before their page is.
 */
import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { procedureDocumentsSlices } from './procedure-documents/slice';

/**
 * Each key is the name of a page, and the string after an import is the name of the export to take
 * from that module. The two may differ: TermosLGPD takes ListaTermosLGPD. Renaming an exported
 * component means changing its string here too, and renaming a key means changing the route of
 * that name, as the routes files declare it for PerguntasFrequentes, CartaPermanencia and
 * GuiaFacil.
 */
export const channels = {
  slices: procedureDocumentsSlices,
  pages: {
    CartaPermanencia: lazyComponent(
      () => import('./permanence-letter/CartaPermanenciaStack'),
      'CartaPermanenciaStack',
    ),
    ClubeBeneficios: lazyComponent(
      () => import('./clubs/ClubeBeneficiosStack'),
      'ClubeBeneficiosStack',
    ),
    ClubeCorvia: lazyComponent(() => import('./clubs/ClubeCorviaStack'), 'ClubeCorviaStack'),
    GuiaFacil: lazyComponent(
      () => import('./procedure-documents/GuiaFacilStack'),
      'GuiaFacilStack',
    ),
    IndiqueCorvia: lazyComponent(() => import('./recommendation/IndiqueCorvia'), 'IndiqueCorvia'),
    InformacoesIntercambio: lazyComponent(
      () => import('./exchange-information/InformacoesIntercambio'),
      'InformacoesIntercambio',
    ),
    SOSCorvia: lazyComponent(() => import('./emergency-add-on/SOSCorviaStack'), 'SOSCorviaStack'),
    PerguntasFrequentes: lazyComponent(
      () => import('./faq/PerguntasFrequentesStack'),
      'PerguntasFrequentesStack',
    ),
    Produtos: lazyComponent(() => import('./products/ProdutosStack'), 'ProdutosStack'),
    EmConstrucao: lazyComponent(() => import('./contact/EmConstrucao'), 'EmConstrucao'),
    EditarFotos: lazyComponent(() => import('./card-photos/EditarFotos'), 'EditarFotos'),
    EntreEmContato: lazyComponent(() => import('./contact/EntreEmContato'), 'EntreEmContato'),
    TelefonesContato: lazyComponent(() => import('./contact/TelefonesContato'), 'TelefonesContato'),
    TermosLGPD: lazyComponent(() => import('./consent-terms/ListaTermosLGPD'), 'ListaTermosLGPD'),
    UnidadeAtendimento: lazyComponent(
      () => import('./units/UnidadeAtendimento'),
      'UnidadeAtendimento',
    ),
    UnidadeLaboratorio: lazyComponent(
      () => import('./units/UnidadeLaboratorio'),
      'UnidadeLaboratorio',
    ),
    UnidadeView: lazyComponent(() => import('./units/UnidadeView'), 'UnidadeView'),
  },
} satisfies Feature;
