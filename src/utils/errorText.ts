/** The text of an error that the engine threw, such as "TypeError: …". It means nothing to a shopper. */
export const isPlatformErrorText = (text: string) => /^[A-Z][a-z]+Error:/.test(text);

export const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
