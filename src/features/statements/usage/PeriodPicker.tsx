/*
 * Offers the period control that suits the way statements are issued: a month picker or the
 * semester wheels. Both report through the same `choose`, one with `mes` and the other with
 * `semestre`.
 */
import { say } from '@/core/say';
import { Periodo } from '@/ui/kit/Periodo';
import { DropSemestral, type Semestre } from './DropSemestral';
import type { usePeriodo } from './usePeriodo';

/**
 * Months count from 0, so this is January 2011.
 */
const FIRST_MONTH = new Date(2011, 0);

interface PeriodPickerProps {
  periodo: ReturnType<typeof usePeriodo>;
  readOnly: boolean;
}

/** Months or semesters, as the cooperative issues its statements. */
export function PeriodPicker({ periodo, readOnly }: PeriodPickerProps) {
  const { isSemestral, mes, semestre, semestres, choose } = periodo;

  function chooseSemestre({ semestre: numero, year }: Semestre) {
    // The wheels combine any offered year with both semesters, so the pair may not exist. If 2024
    // has only semester 1, choosing 2 finds nothing: the member gets the message and the period
    // stays as it was.
    const found = semestres.find((each) => each.numero === numero && each.ano === year);
    const message = 'Ainda não há extrato para o período informado';
    if (found) choose({ semestre: found });
    else say('error', message);
  }

  if (!isSemestral) {
    return (
      <Periodo
        minDate={FIRST_MONTH}
        onChange={(next) => choose({ mes: next })}
        readOnly={readOnly}
        value={mes}
      />
    );
  }
  if (!semestre) return null;

  return (
    <DropSemestral
      data={semestres}
      onChange={chooseSemestre}
      readOnly={readOnly}
      value={{ semestre: semestre.numero, year: semestre.ano }}
    />
  );
}
