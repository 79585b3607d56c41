import {api} from '@/core/net/request';

/** Results that replace the server's responses, keyed by path. Requests with other paths return an empty list. */
export const serverResults: Record<string, unknown> = {};

api.axiosInstance.defaults.adapter = async (config) => {
  const data = {success: true, result: serverResults[config.url?.split('?')[0] ?? ''] ?? [], message: ''};
  return {data, status: 200, statusText: '', headers: {}, config};
};
