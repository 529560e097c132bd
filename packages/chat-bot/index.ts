export { ChatBotFab } from './ChatBotFab';
export { ChatBotPage } from './ChatBotPage';
export { ChatBotProvider } from './frame/ChatBotProvider';
export { LeaveConfirmation } from './frame/LeaveConfirmation';
export { PresenceGroup } from './frame/presence';
