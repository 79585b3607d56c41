/*
 * Fetches insurers and their campaign files, and gives life insurance the same record shapes as
 * the other types. Each fetch function spreads the server's response and replaces only `result`,
 * so the success flag and message still reach the caller. The product filter is separate and works
 * on files already fetched.
 */
import {toList} from '@/core/forms/given';
import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {GET_FILE_CAMPAIGN, GET_LIFE_CAMPAIGN} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {LifeInsurer} from '@/core/records/life';
import type {CampaignFile, CampaignInsurer} from '@/core/records/material';
import type {ResponseEnvelope} from '@/core/types/records';

const LIFE = 'LIFE';
export const NON_MOTOR = 'non-motor';
export const ALL_PRODUCTS = 'TOTAL';

const convertLifeInsurer = ({company, logo_path}: LifeInsurer): CampaignInsurer => ({
  company_name: company,
  icon: logo_path,
});

/** Fetches the insurers for motor, non-motor or life insurance, and converts the life insurers' records. */
export async function fetchInsurers(insuranceType: string): Promise<ResponseEnvelope<CampaignInsurer[]>> {
  const response = await GET(getServiceURL('company', insuranceType));
  const insurers = toList(response.result);
  const result =
    insuranceType === LIFE ? (insurers as LifeInsurer[]).map(convertLifeInsurer) : (insurers as CampaignInsurer[]);
  return {...response, result};
}

/** Fetches the campaign files of an insurer for motor, non-motor or life insurance. */
export async function fetchCampaignFiles(
  insuranceType: string,
  company: string,
): Promise<ResponseEnvelope<CampaignFile[]>> {
  if (insuranceType === LIFE) {
    const response = await GET(GET_LIFE_CAMPAIGN);
    // The endpoint takes no insurer, so the match is made here. `find` uses only the first record
    // of an insurer, and an insurer without a record ends up with no files.
    const brochures = toList(response.result).find((insurer) => insurer.company === company)?.files;
    const result = toList(brochures).map(({filename, path}): CampaignFile => ({campaign_name: filename, file1: path}));
    return {...response, result};
  }
  const response = await GET(GET_FILE_CAMPAIGN(company));
  // One response can mix insurance types, so only the files of the requested type are kept.
  return {...response, result: toList(response.result).filter(({type_insure}) => type_insure === insuranceType)};
}

export const filterByProduct = (product: string, files: readonly CampaignFile[]) =>
  product === ALL_PRODUCTS ? files : files.filter(({sub_type_insure}) => sub_type_insure === product);
