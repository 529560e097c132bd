export { ChatBotFab } from './ChatBotFab';
export { ChatBotPage } from './ChatBotPage';
export { ChatBotProvider } from './frame/ChatBotProvider';
export { LeaveConfirmation } from './frame/LeaveConfirmation';
export { AnimatePresence } from './frame/presence';
