import { createHmac, randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { Refusal } from './refusal';

const secret = randomUUID();
const documents = new Map<string, string[]>();

export const addressOf = ({ protocol, host }: FastifyRequest, path: string) =>
  `${protocol}://${host}/api${path}`;

/** PDF viewers send no token, so whoever was told the address may read: it can't be guessed. */
export const publish = (request: FastifyRequest, ...lines: string[]) => {
  const key = createHmac('sha256', secret).update(lines.join('\n')).digest('hex');
  documents.set(key, lines);
  return addressOf(request, `/documents/${key}.pdf`);
};

export const publishInBothLanguages = (request: FastifyRequest, en: string, fr: string) => ({
  en: publish(request, en),
  fr: publish(request, fr),
});

export const readDocument = (key: string) => {
  const lines = documents.get(key);
  if (!lines) throw new Refusal(404, 'We can’t find this document.');
  return pdf(lines);
};

/** One page of text, as small as the format allows. */
const pdf = (lines: string[]) => {
  const text = lines
    .map((line) => `(${line.replace(/’/g, "'").replace(/[\\()]/g, '\\$&')}) Tj T*`)
    .join('\n');
  const page = `BT /F1 14 Tf 20 TL 60 720 Td\n${text}\nET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${page.length} >>\nstream\n${page}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const start = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
};
