import MarkdownIt from 'markdown-it';
import underline from 'markdown-it-ins';

/** One parser for the whole run; text between "++" is underlined, and what is indented is no code. */
const parser = new MarkdownIt({ typographer: true, breaks: true }).use(underline).disable('code');

export const markdownToHtml = (markdown: string) => parser.render(markdown);
