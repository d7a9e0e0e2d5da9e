import type { Nested } from '@/core/navigation';
import type { FormParams } from './home/options';
import type { FiltroBuscaPrestador, Prestador } from './records';

export type GuiaMedicoRoutes = {
  GuiaMedico: object | undefined;
  GuiaMedicoBuscaForm: FormParams;
  GuiaMedicoBuscaResultado: {
    tipo?: 'form' | 'guia' | 'favoritos' | 'recentes';
    filtro?: FiltroBuscaPrestador;
  };
  GuiaMedicoDetails: { prestador: Prestador };
  GuiaMedicoReportarErroForm: { prestador: Prestador };
  /** A free text's results on a map; `location` is the member's city. */
  GuiaMedicoHomeResultado:
    | { search?: string; location?: { ibge?: number; position?: { lat: number; lng: number } } }
    | undefined;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    GuiaMedico: Nested<GuiaMedicoRoutes>;
  }
}
