import { Image, StyleSheet } from 'react-native';
import { PlayerPhoto } from '@/features/lineup';
import { CHINESE_DASH } from '@/foundation/constants';
import { isESports } from '@/foundation/contestRules';
import { numToThousandth } from '@/foundation/helpers';
import type { NewsArticleDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { SalaryPlate } from '../widgets/SalaryPlate';
import { isTeamArticle } from './article';

type Props = {
  article: NewsArticleDto;
  onPlayerPress: (sportsId: number, uniqueId: string) => void;
};

const WIDTH = 60;

/** The player or the team that an article is about. */
export function NewsPhoto({ article, onPlayerPress }: Props) {
  const { sportsId, photoUrl, salary = 0 } = article;
  const uniqueId = article.playerUniqueId || article.teamUniqueId;
  const isTeam = isTeamArticle(article);
  // Only e-sports teams have a profile.
  const hasProfile = sportsId && uniqueId && (!isTeam || isESports(sportsId));
  const openProfile = hasProfile ? () => onPlayerPress(sportsId, uniqueId) : undefined;
  return (
    <Touchable
      aria-label={isTeam ? '球队资料' : '球员资料'}
      disabled={!openProfile}
      style={styles.box}
      onPress={openProfile}
    >
      {isTeam ? (
        <Image
          source={photoUrl ? { uri: photoUrl } : undefined}
          resizeMode="contain"
          style={styles.photo}
        />
      ) : (
        <>
          <PlayerPhoto player={{ sportsId }} url={photoUrl} style={styles.photo} />
          <SalaryPlate width={WIDTH} amount={salary > 0 ? numToThousandth(salary) : CHINESE_DASH} />
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { width: WIDTH },
  photo: { width: 50, height: 60, marginLeft: 2 },
});
