import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type Loaded, usePress } from '@/core/hooks';
import { type Outcome, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { Header } from '@/ui/kit/Header';
import { KeyboardAvoid } from '@/ui/kit/KeyboardAvoid';
import { Load } from '@/ui/kit/Load';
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
  const content = page.data;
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
      <Load failure={{ text: failure }} load={page}>
        {({ id, picture, avaliacao, avaliado, ...classificacao }) => (
          <KeyboardAvoid verticalOffset={0}>
            <View style={[flex, { paddingBottom: bottom }]}>
              <HTMLWrapper
                base64HeaderImg={picture}
                classificacao={classificacao}
                html={html}
                textColor={colors.darkGray}
              />
              {avaliacao && !avaliado ? <AvaliarConteudo evaluate={evaluate} id={id} /> : null}
            </View>
          </KeyboardAvoid>
        )}
      </Load>
    </View>
  );
}
