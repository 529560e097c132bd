export { AskATeacher } from './AskATeacher';
export { BugReporter } from './BugReporter';
export { fetchPost } from './fetchPost';
export { LinkButton } from './LinkButton';
