import MarkdownIt from 'markdown-it';
import underline from 'markdown-it-ins';

/** Underlines text between "++", and doesn't treat indented text as code. */
const parser = new MarkdownIt({ typographer: true, breaks: true }).use(underline).disable('code');

export const markdownToHtml = (markdown: string) => parser.render(markdown);
