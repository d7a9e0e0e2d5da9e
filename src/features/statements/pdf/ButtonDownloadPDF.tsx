import type { StyleProp, ViewStyle } from 'react-native';
import { formatDate } from '@/core/format';
import { usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { Button } from '@/ui/kit/Button';
import { colors } from '@/ui/theme';
import { baixarPdf } from './baixarPdf';
import { pdfExtrato } from './services';

interface ButtonDownloadPDFProps {
  link: Maybe<string>;
  /** With the month, the name of the file. */
  prefix: string;
  periodo: Date;
  style?: StyleProp<ViewStyle>;
}

const download = (link: string, name: string) => baixarPdf(pdfExtrato(link), name);

/** Opens a month's statement as PDF, if it has one. */
export function ButtonDownloadPDF({ link, prefix, periodo, style }: ButtonDownloadPDFProps) {
  const [start, isBusy] = usePress(download);
  if (!link) return null;

  return (
    <Button
      icons={{ leftIcon: { name: 'download-file', size: 14, color: colors.green } }}
      label="Baixar PDF"
      loading={isBusy}
      onPress={() => start(link, `${prefix}-${formatDate(periodo, 'MMM-YYYY')}`)}
      style={style}
      type="lightGreenSmall"
    />
  );
}
