import type { Catalogue } from '../../catalogues';
import { app } from './app';
import { content } from './content';
import { general } from './general';

export default { m: { ...general, ...app }, c: content } satisfies Catalogue;
