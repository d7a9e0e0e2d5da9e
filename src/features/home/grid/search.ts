import { removerAcentos } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import type { MenuGroup, SubMenuItem } from '../menu/menu';

const normalised = (text: Maybe<string>) => removerAcentos((text ?? '').toLowerCase());

/** Words that say nothing by themselves, such as "de", count only at the beginning. */
const isLong = (word: string) => word.length > 2;

/** Whether any word of the search stands somewhere in the text. */
export function busca(text: Maybe<string>, search: string) {
  const words = normalised(search).trim().split(' ');
  return words.some(
    (word, index) => (index === 0 || isLong(word)) && normalised(text).includes(word),
  );
}

const searchable = ({ label, tags }: SubMenuItem) =>
  tags ? [...tags, ...label.split(' ').filter(isLong)].join(' ') : label;

/** Groups that are called so stay whole; of the others remains what is called so. */
export const searchMenu = (groups: MenuGroup[], search: string) =>
  groups
    .map((group) =>
      busca(group.label, search)
        ? group
        : {
            ...group,
            submenu: group.submenu.filter((item) => busca(searchable(item), search)),
            externos: group.externos?.filter(({ titulo }) => busca(titulo, search)),
          },
    )
    .filter(({ submenu, externos }) => submenu.length > 0 || externos?.length);
