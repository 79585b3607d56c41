import type {Routes} from './routes';

type Identities = {readonly [Name in keyof Routes]?: (params: Routes[Name]) => string | number | undefined};

/**
 * The number or text that tells which record a screen shows. When a move leads to an open screen with another record, it
 * begins anew. What choosers and filters add to the parameters is no part of it.
 */
const identities: Identities = {
  DetailInstallment: ({item}) => item?.quo_num,
  LifeSignScene: ({item}) => item?.quo_num,
};

export const shownRecord = (routeName: string, params: object) =>
  identities[routeName as keyof Routes]?.(params as never);
