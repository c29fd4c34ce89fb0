/** The ids of the in-screen dialogs. Each dialog takes its own `Type` from here. */
export const DialogType = {
  ContestRule: 'lobby.contest.rule',
  Confirm: 'modalconfirm.dialog',
  ContestSetting: 'mycontest.setting',
  RedeemFlow: 'redeem.flow',
  LineupComparison: 'Modal.Contest.Comparison',
  ServiceProtocol: 'lobby.contest.serviceProtocol',
  Sharing: 'sharing.dialog',
  UserInfo: 'userInfo.editDialog',
  Rules: 'modal.rules',
  ForumEntry: 'modalForumEntry.dialog',
  Filter: 'modalFilter.dialog',
} as const;

const { Filter, ...withHelp } = DialogType;

/** The dialogs for which a button of the navigation bar shows the help icon. */
export const ModalTypes: readonly string[] = Object.values(withHelp);

/** A dialog with several hosts gets one id for each host, so that it opens in only one of them. */
export const fullDialogId = (type: string, subType?: string) =>
  subType ? `${type}.${subType}` : type;
