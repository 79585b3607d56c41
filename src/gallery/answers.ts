import {api} from '@/core/net/request';

/** Stands in for the server: what it answers, by path. It finds nothing else. */
export const answers: Record<string, unknown> = {};

api.axiosInstance.defaults.adapter = async (config) => {
  const data = {success: true, result: answers[config.url?.split('?')[0] ?? ''] ?? [], message: ''};
  return {data, status: 200, statusText: '', headers: {}, config};
};
