/** The colours behind the top of the module's pages; they fade into the page. */
export const headerBackground =
  'linear-gradient(transparent, var(--panel) 243px), var(--base-color6)';
