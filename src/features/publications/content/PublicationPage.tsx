import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type Loaded, usePress } from '@/core/hooks';
import { type Outcome, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Header } from '@/ui/kit/Header';
import { KeyboardAvoid } from '@/ui/kit/KeyboardAvoid';
import { Loading } from '@/ui/kit/Loading';
import { Page } from '@/ui/styleGuide';
import { colors, flex } from '@/ui/theme';
import { AvaliarConteudo, type AvaliarConteudoProps } from './AvaliarConteudo';
import { compartilharConteudo, plainText } from './compartilharConteudo';
import { HTMLWrapper } from './HTMLWrapper';
import { getImage } from './pictures';
import type { Publication } from './publication';

/** `picture` is a data URL. */
type Pictured<Content> = Content & { picture?: string };

/** Adds its picture to a publication that came, where one is to be had. */
export async function withPicture<Content extends Publication>(
  outcome: Outcome<Content>,
): Promise<Outcome<Pictured<Content>>> {
  if (!outcome.ok || !outcome.data.imagem) return outcome;
  const picture = await getImage(outcome.data.imagem);
  return picture.ok ? success({ ...outcome.data, picture: picture.data }) : outcome;
}

interface PublicationPageProps {
  page: Omit<Loaded<Pictured<Publication>>, 'update'>;
  title: Maybe<string>;
  /** The header's label where there is no title. */
  kind: string;
  html: Maybe<string>;
  /** What the member reads when it did not come. */
  failure: string;
  evaluate: AvaliarConteudoProps['evaluate'];
  countShare: (id: number) => unknown;
}

/** A news item or a campaign to read, and to rate and share where it allows that. */
export function PublicationPage(props: PublicationPageProps) {
  const { page, title, kind, html, failure, evaluate, countShare } = props;
  const { data: content, error } = page;
  const { bottom } = useSafeAreaInsets();

  const [share] = usePress(async () => {
    if (content?.id) void countShare(content.id);
    const image = content?.picture?.split(',')[1] ?? '';
    await compartilharConteudo({ title: title ?? '', message: plainText(html ?? ''), image });
    return success(undefined);
  });

  return (
    <View style={Page}>
      <Header
        label={title || kind}
        rightIcon={
          content?.compartilhamento ? { name: 'share-social-outline', onPress: share } : undefined
        }
        type="arrow"
      />
      {content ? (
        <KeyboardAvoid verticalOffset={0}>
          <View key={content.id} style={[flex, { paddingBottom: bottom }]}>
            <HTMLWrapper
              base64HeaderImg={content.picture}
              classificacao={content}
              html={html}
              textColor={colors.darkGray}
            />
            {content.avaliacao && !content.avaliado ? (
              <AvaliarConteudo evaluate={evaluate} id={content.id} />
            ) : null}
          </View>
        </KeyboardAvoid>
      ) : error ? (
        <ErrorState error={error} onPressRefresh={page.reload} text={failure} />
      ) : (
        <Loading size="large" style={flex} />
      )}
    </View>
  );
}
