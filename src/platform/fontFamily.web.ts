/** Without a second name a browser draws letters that a face lacks, such as Greek ones, in a serif font. */
export const withSystemFont = (face: string) => `${face}, system-ui, sans-serif`;
