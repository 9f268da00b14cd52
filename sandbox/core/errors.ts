import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** The app shows these failures to the shopper too. A refusal has its own words in each language. */
const IN_POLISH: Record<number, string> = {
  400: 'Przesłane dane są nieprawidłowe',
  401: 'Zaloguj się, aby kontynuować',
  404: 'Nie znaleźliśmy tego, czego szukasz',
};

/** Thrown by a route, and answered in the API's error form. */
export class ApiError extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    message: string,
  ) {
    super(message);
  }

  textIn(lang?: string) {
    return (lang === 'pl' && IN_POLISH[this.status]) || this.message;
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
