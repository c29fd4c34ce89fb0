/**
 * The `expand` of an entry's detail. The live contest and the editor above it ask for the same, so
 * that the editor's response after a save reaches both.
 */
export const ENTRY_FIELDS =
  'opponents,user_contest_player,contest,contest-contest_game,contest-prize_payout';
