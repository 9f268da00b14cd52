export type HeaderValues = Record<string, string | number | undefined>;

export type MemoOptions = {
  /** Milliseconds for which a GET answer is reused. */
  maxAge: number;
  /** Paths that are never stored: a list of them, or a pattern. */
  excludes?: readonly string[] | RegExp | string;
};

export type AgentOptions = {
  baseURL?: string;
  /** Milliseconds; 0 or absent means never. */
  timeout?: number;
  method?: string;
  responseType?: 'json';
  headers?: HeaderValues;
  auth?: { username: string; password: string } | { user: string; pass: string };
  memo?: MemoOptions | false;
};

export type RequestConfig = AgentOptions & {
  url: string;
  /** The query of a GET, else the body. */
  data?: object;
  clear_cache?: boolean;
  /** The path by which the answer is transformed; set by the client's request interceptor. */
  endpoint?: string;
};

export type RequestRecord = {
  id: string;
  config: RequestConfig;
  /** False for a request that the cache served. */
  sent: boolean;
  status?: number;
  /** The answer's JSON, after the answer interceptors. */
  data?: unknown;
  error?: unknown;
  /** The raw text of a rejected answer. */
  responseText?: string;
};

export const hasError = (record: Partial<Pick<RequestRecord, 'sent' | 'error'>>) =>
  Boolean(record.error) || !record.sent;
