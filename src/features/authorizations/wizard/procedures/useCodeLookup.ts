import { useEffect, useRef, useState } from 'react';
import { digitsOf } from '@/core/format';
import { useLoadByKey } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { getProcedimento } from '../../releases/services';
import type { DadosNovaLiberacao } from '../record';

/** Nearly all codes have that many digits. A shorter one is looked up when its field is left. */
const USUAL_LENGTH = 8;

interface Field {
  isOpen: boolean;
  /** Absent until something is typed. */
  code?: string;
  isLeft?: boolean;
}

/** Looks up the code in the field, once. No answer outlives its code, or the sheet that asked. */
export function useCodeLookup(isOpen: boolean) {
  const { cartao, singular } = useParams<DadosNovaLiberacao>();
  const [held, setField] = useState<Field>({ isOpen });
  const field = held.isOpen === isOpen ? held : { isOpen };
  if (field !== held) setField(field);

  const isWhole = field.isLeft || digitsOf(field.code).length >= USUAL_LENGTH;
  const code = (isOpen && isWhole && field.code) || undefined;

  const running = useRef<AbortController>(undefined);
  const lookup = useLoadByKey(code, (codigo) => {
    running.current = new AbortController();
    const { signal } = running.current;
    return getProcedimento(cartao?.numero, singular?.codigoSingular, codigo, signal);
  });
  useEffect(() => (code ? () => running.current?.abort() : undefined), [code]);

  return {
    lookup,
    isUntouched: field.code === undefined,
    type: (typed: string) => setField({ isOpen, code: typed }),
    leave: () => setField((before) => ({ ...before, isLeft: true })),
  };
}
