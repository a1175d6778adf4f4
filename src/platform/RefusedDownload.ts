/** The service answered a download with an error status: it may not have the file yet. */
export class RefusedDownload extends Error {}
