export { abbreviateNumber, formatNumber, remainingTimeText, scale } from './display';
export { LeagueCardBody, LeagueCardFooter, LeagueCardHeader } from './LeagueCard';
export { LeagueLabel } from './LeagueLabel';
export { TooltipPassiveWrapper } from './TooltipPassiveWrapper';
