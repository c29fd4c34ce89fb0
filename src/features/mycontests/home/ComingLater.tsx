import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';

/** In place of a page that has not been built. */
export const ComingLater = () => (
  <NoData
    theme={NoDataTheme.Dark}
    imageSource={require('@/assets/no-data-trophy.png')}
    text="敬请期待"
  />
);
