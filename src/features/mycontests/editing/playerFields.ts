/** The `expand` of the player pool requests. */
export const PLAYER_FIELDS = 'player,player-season,player-recent_player_match';
