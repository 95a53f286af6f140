/** An answer that goes out as it is, without the envelope. */
export class RawAnswer {
  constructor(
    readonly body: unknown,
    readonly headers: Record<string, string>,
    readonly status = 200,
  ) {}
}

/** A document, picture or script; one with a name is offered for saving. */
export function fileAnswer(type: string, content: string | Uint8Array, name?: string): RawAnswer {
  return new RawAnswer(Buffer.from(content), {
    "content-type": type,
    ...(name && { "content-disposition": `attachment; filename="${encodeURIComponent(name)}"` }),
  });
}

export const pageAnswer = (html: string) => fileAnswer("text/html; charset=utf-8", html);

/** The browser follows it with a GET, also after a form was posted. */
export const redirectAnswer = (location: string) => new RawAnswer(undefined, { location }, 303);

/** All that the answer says is in its headers, as with OPTIONS. */
export const headersAnswer = (headers: Record<string, string>) => new RawAnswer(undefined, headers);
