export { BotCheckStandIn as BotCheckWidget } from './bot-check-stand-in';
