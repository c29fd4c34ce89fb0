import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';

/** The empty view of the news and the boards. */
export const NoNews = () => (
  <NoData
    theme={NoDataTheme.Dark}
    imageSource={require('@/assets/noNewsData.png')}
    text="暂无数据"
  />
);
