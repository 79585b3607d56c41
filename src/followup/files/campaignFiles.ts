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

const named = ({company, logo_path}: LifeInsurer): CampaignInsurer => ({company_name: company, icon: logo_path});

/**
 * Fetches the insurers for motor, non-motor or life insurance. Records of life insurers are converted, as their fields
 * differ.
 */
export async function fetchInsurers(line: string): Promise<ResponseEnvelope<CampaignInsurer[]>> {
  const answer = await GET(getServiceURL('company', line));
  const insurers = toList(answer.result);
  const result = line === LIFE ? (insurers as LifeInsurer[]).map(named) : (insurers as CampaignInsurer[]);
  return {...answer, result};
}

/** Fetches the campaign files of an insurer for motor, non-motor or life insurance. */
export async function fetchCampaignFiles(line: string, company: string): Promise<ResponseEnvelope<CampaignFile[]>> {
  if (line === LIFE) {
    const answer = await GET(GET_LIFE_CAMPAIGN);
    const brochures = toList(answer.result).find((set) => set.company === company)?.files;
    const result = toList(brochures).map(({filename, path}) => ({campaign_name: filename, file1: path}));
    return {...answer, result};
  }
  const answer = await GET(GET_FILE_CAMPAIGN(company));
  return {...answer, result: toList(answer.result).filter(({type_insure}) => type_insure === line)};
}

export const filterByProduct = (product: string, files: readonly CampaignFile[]) =>
  product === ALL_PRODUCTS ? files : files.filter(({sub_type_insure}) => sub_type_insure === product);
