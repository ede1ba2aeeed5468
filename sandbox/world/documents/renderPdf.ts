import type { PDFFont, PDFPage } from 'pdf-lib';

import type { Document } from './Document';

const PAGE = { width: 595, height: 842, margin: 48 };
const BAND_HEIGHT = 110;
const NAME_WIDTH = 150;
const LINE_HEIGHT = 16;

/** Replaces what a PDF's standard fonts lack: they have Latin letters only. */
const plain = (text: string) =>
  text
    .replaceAll('₹', 'INR ')
    .replace(/[‘’]/g, "'")
    .replace(/[^\u0020-\u007e\u00a0-\u00ff]/g, '');

function wrap(text: string, font: PDFFont, size: number, width: number) {
  const lines: string[] = [];
  let line = '';
  for (const word of plain(text).split(' ')) {
    const longer = line ? `${line} ${word}` : word;
    if (line && font.widthOfTextAtSize(longer, size) > width) {
      lines.push(line);
      line = word;
    } else line = longer;
  }
  return [...lines, line];
}

export async function renderPdf({ title, subtitle, sections }: Document) {
  const { PDFDocument, rgb, StandardFonts } = await import('pdf-lib');
  const green = rgb(0, 0.62, 0.43);
  const ink = rgb(0.13, 0.16, 0.2);
  const grey = rgb(0.45, 0.48, 0.52);
  const white = rgb(1, 1, 1);

  const pdf = await PDFDocument.create();
  pdf.setTitle(plain(title));
  const font = await pdf.embedFont(StandardFonts.Helvetica);
  const bold = await pdf.embedFont(StandardFonts.HelveticaBold);

  let page: PDFPage;
  let y = 0;
  const startPage = () => {
    page = pdf.addPage([PAGE.width, PAGE.height]);
    y = PAGE.height - PAGE.margin;
  };
  /** Moves on to the next line, or page. */
  const step = (height: number) => {
    y -= height;
    if (y < PAGE.margin) startPage();
  };
  const write = (text: string, x: number, size = 10.5, face = font, color = ink) =>
    page.drawText(plain(text), { x, y, size, font: face, color });

  startPage();
  const band = { x: 0, y: PAGE.height - BAND_HEIGHT, width: PAGE.width, height: BAND_HEIGHT, color: green };
  page!.drawRectangle(band);
  write('Quilmora', PAGE.margin, 13, bold, white);
  step(30);
  write(title, PAGE.margin, 21, bold, white);
  step(19);
  write(subtitle, PAGE.margin, 11, font, white);
  step(36);

  for (const section of sections) {
    const height = 3 * LINE_HEIGHT + section.rows.length * LINE_HEIGHT;
    if (y - height < PAGE.margin) startPage();
    step(16);
    write(section.title, PAGE.margin, 13, bold, green);
    step(8);
    const end = { x: PAGE.width - PAGE.margin, y };
    page!.drawLine({ start: { x: PAGE.margin, y }, end, thickness: 0.6, color: grey });
    step(LINE_HEIGHT);

    for (const [name, value] of section.rows.filter((row) => row[1])) {
      write(name, PAGE.margin, 10.5, font, grey);
      for (const line of wrap(value, font, 10.5, PAGE.width - 2 * PAGE.margin - NAME_WIDTH)) {
        write(line, PAGE.margin + NAME_WIDTH);
        step(LINE_HEIGHT);
      }
    }
    for (const line of section.text ? wrap(section.text, font, 10.5, PAGE.width - 2 * PAGE.margin) : []) {
      write(line, PAGE.margin);
      step(LINE_HEIGHT);
    }
  }
  return pdf.save();
}
