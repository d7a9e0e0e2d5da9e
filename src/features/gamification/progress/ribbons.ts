import { dense } from '@/ui/images';

const simple = dense(require('../../../assets/imgs/emblemas/dividers/simple-emblems-divider.png'));
const medium = dense(require('../../../assets/imgs/emblemas/dividers/medium-emblems-divider.png'));
const rare = dense(require('../../../assets/imgs/emblemas/dividers/rare-emblems-divider.png'));

/** They name the shelves of emblems. */
export const ribbons = { simple, medium, rare };
