/** A plain page in the company's colours. */
export const htmlPage = (title: string, ...paragraphs: string[]) => {
  const body = paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join('');
  const style =
    'body{font:17px/1.5 system-ui,sans-serif;margin:0 auto;max-width:640px;padding:32px 24px;color:#333}h1{color:#00a878}';
  const head = `<meta name="viewport" content="width=device-width"><title>${title}</title><style>${style}</style>`;
  return `<!doctype html><html lang="en"><head>${head}</head><body><h1>${title}</h1>${body}</body></html>`;
};

export const sendHtml = (html: string) =>
  new Response(html, { headers: { 'Content-Type': 'text/html; charset=utf-8' } });
