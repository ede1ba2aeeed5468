const STYLE = `
  body { font: 17px/1.5 system-ui, sans-serif; margin: 0 auto; max-width: 640px; padding: 32px 24px; color: #333 }
  h1 { color: #00a878 }
  button {
    display: block; width: 100%; margin: 12px 0; padding: 14px; font: inherit; color: inherit;
    background: #fff; border: 1px solid #ccc; border-radius: 8px; cursor: pointer;
  }
  button.main { color: #fff; background: #1f2a44 }`;

/** A plain page in the company's colours. */
export const htmlPage = (title: string, ...paragraphs: string[]) => {
  const body = paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join('');
  const head = `<meta name="viewport" content="width=device-width"><title>${title}</title><style>${STYLE}</style>`;
  return `<!doctype html><html lang="en"><head>${head}</head><body><h1>${title}</h1>${body}</body></html>`;
};

export const sendHtml = (html: string) =>
  new Response(html, { headers: { 'Content-Type': 'text/html; charset=utf-8' } });
