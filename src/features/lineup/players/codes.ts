export { PlayerListDisplayMode, SelectIcon } from '@/foundation/lineupViews';
