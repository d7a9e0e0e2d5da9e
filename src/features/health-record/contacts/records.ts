import type { Received } from '@/core/maybe';

export type TelefoneContato = Received<{
  /** "celular", "fixo" or "consultorio_outro"; the back end may know others. */
  tipo: string;
  /** Digits alone. */
  numero?: string;
}>;

/** Somebody to call in an emergency: a relative, or a doctor. */
export type ContatoEmergencia = Received<{
  id: string;
  nome?: string;
  parentescoEspecialidade?: string;
  /** Address of a picture. */
  foto?: string;
  contatos?: TelefoneContato[];
}>;
