import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLoad } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { appEvents } from '@/platform/appEvents';
import { useSolicitacao } from '../draft';
import { getProcedimento } from '../services';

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
  const { cartao, singular } = useSolicitacao().data;
  const [held, setField] = useState<Field>({ isOpen });
  const field = held.isOpen === isOpen ? held : { isOpen };
  if (field !== held) setField(field);

  const isWhole = field.isLeft || (field.code ?? '').length >= USUAL_LENGTH;
  const code = (isOpen && isWhole && field.code) || undefined;

  const running = useRef<AbortController>(undefined);
  function lookUp(card: Maybe<string>, unit: Maybe<number | string>, codigo: string) {
    running.current = new AbortController();
    return getProcedimento(card, unit, codigo, running.current.signal);
  }
  const lookup = useLoad(lookUp, code && [cartao?.numero, singular?.codigoSingular, code]);
  useEffect(() => (code ? () => running.current?.abort() : undefined), [code]);

  const leave = () => setField((before) => ({ ...before, isLeft: true }));
  // Android's back key hides the keyboard alone, and the field keeps its focus.
  const onKeyboard = useEffectEvent((isShown: boolean) => isShown || leave());
  useEffect(
    () => (isOpen ? appEvents.onKeyboard((isShown) => onKeyboard(isShown)) : undefined),
    [isOpen],
  );

  return {
    lookup,
    isUntouched: field.code === undefined,
    type: (typed: string) => setField({ isOpen, code: typed }),
    leave,
  };
}
