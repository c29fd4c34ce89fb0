/**
 * The `expand` of an entry's detail. The live contest screen and the editor share it, so that the
 * editor's refetch after a save updates both.
 */
export const ENTRY_FIELDS =
  'opponents,user_contest_player,contest,contest-contest_game,contest-prize_payout';
