import type { TextLook } from '../scene/ui/Label';

/** What the text drawing calls a colour. */
export const tagOf = (color: string) => `c${color.replace('#', '')}`;

const capital = (text: string) =>
  text.replace(
    /^((?:\s|<[^>]*>)*)(\p{Ll})(?=\p{L})/u,
    (_, marks: string, letter: string) => marks + letter.toUpperCase(),
  );

/** The text as it is drawn: colour markup as the drawing knows it; other markup is left out. */
export function markup(look: TextLook, written: string): string {
  const text = look.capital ? capital(written) : written;
  if (!look.rich) return text;
  const open: string[] = [];
  return text.replace(/<(\/?)(\w+)(?:=(#?\w+))?[^>]*>/g, (_, end: string, tag: string, value?: string) => {
    if (tag === 'br') return '\n';
    if (tag !== 'color') return '';
    if (end) return open.length ? `</${open.pop()}>` : '';
    if (!value) return '';
    open.push(tagOf(value));
    return `<${tagOf(value)}>`;
  });
}
