import { NoData, NoDataTheme } from '../../feedback/NoData';

/** The empty view of a page of the user's contests or guess games, such as "进行中". */
export const NoEntries = ({ pageName }: { pageName: string }) => (
  <NoData
    theme={NoDataTheme.Dark}
    imageSource={require('@/assets/no-data-trophy.png')}
    text={`暂无${pageName}的比赛`}
  />
);
