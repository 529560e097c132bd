import { service } from '../service';

const root = '/lp2-kravel-webapp';

/** The web-app back end; its routes are written without the path that they all begin with. */
export const webapp = service('bearer', [`${root}/configurations`, `${root}/login`]).basePath(root);
