export { ShareDetailActionButton } from './ShareDetailActionButton';
export { ShareDetailBorderInfo } from './ShareDetailBorderInfo';
export { ShareDetailHeader } from './ShareDetailHeader';
export { ShareRule } from './ShareRule';
