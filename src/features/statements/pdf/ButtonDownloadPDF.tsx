import type { StyleProp, ViewStyle } from 'react-native';
import { formatDate } from '@/core/format';
import { usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { Button } from '@/ui/kit/Button';
import { colors } from '@/ui/theme';
import { baixarPdf } from './baixarPdf';
import { pdfExtrato } from './services';

interface ButtonDownloadPDFProps extends ReturnType<typeof useDownloadPdf> {
  link: Maybe<string>;
  /** With the month, the name of the file. */
  prefix: string;
  periodo: Date;
  style?: StyleProp<ViewStyle>;
}

const fetchPdf = (link: string, name: string) => baixarPdf(pdfExtrato(link), name);

/** Belongs to the screen, which keeps the choice of person and period still meanwhile. */
export function useDownloadPdf() {
  const [download, isDownloading] = usePress(fetchPdf);
  return { download, isDownloading };
}

/** Opens a month's statement as PDF, if it has one. */
export function ButtonDownloadPDF({
  link,
  prefix,
  periodo,
  download,
  isDownloading,
  style,
}: ButtonDownloadPDFProps) {
  if (!link) return null;

  return (
    <Button
      icons={{ leftIcon: { name: 'download-file', size: 14, color: colors.green } }}
      label="Baixar PDF"
      loading={isDownloading}
      onPress={() => download(link, `${prefix}-${formatDate(periodo, 'MMM-YYYY')}`)}
      style={style}
      type="lightGreenSmall"
    />
  );
}
