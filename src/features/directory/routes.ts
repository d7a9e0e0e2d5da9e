import type { Prestador } from './records';

export type GuiaMedicoRoutes = {
  GuiaMedicoDetails: { prestador: Prestador };
  GuiaMedicoReportarErroForm: { prestador: Prestador };
  /** A free text's results on a map; `location` is the member's city. */
  GuiaMedicoHomeResultado:
    | { search?: string; location?: { ibge?: number; position?: { lat: number; lng: number } } }
    | undefined;
};
