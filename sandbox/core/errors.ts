import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Thrown by a route, and answered in the API's error form. */
export class ApiError extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    message: string,
  ) {
    super(message);
  }
}

export const REFUSED = 422;

/** The app sent something that it never should. */
export function badRequest(message: string): never {
  throw new ApiError(400, message);
}

export function notFound(message: string): never {
  throw new ApiError(404, message);
}
