/** The back end has failed a page, which may well exist. */
export class BackEndFailure extends Error {}
