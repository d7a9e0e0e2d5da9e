const counted = (count: number, unit: string) => `${count} ${unit}${count === 1 ? '' : 's'}`;

/** A length of time in its largest unit: "5 minutos", "2 horas", "7 dias". */
export function roughDuration(seconds: number) {
  if (seconds < 60) return 'menos de um minuto';
  const minutes = Math.round(seconds / 60);
  if (minutes < 60) return counted(minutes, 'minuto');
  const hours = Math.round(minutes / 60);
  return hours < 24 ? counted(hours, 'hora') : counted(Math.round(hours / 24), 'dia');
}
