/** What is known of the players to choose from. */
export const PLAYER_FIELDS = 'player,player-season,player-recent_player_match';
