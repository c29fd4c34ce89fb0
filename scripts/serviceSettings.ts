/** The build-time settings that point the app at a copy of the services at `url`. */
export function settingsFor(url: string) {
  return {
    AUTH_SERVER: url,
    AUTH_SERVER_ROOT_PATH: 'auth/api',
    USERCENTER_ROOT_PATH: 'uc/api',
    MESSAGE_ROOT_PATH: 'message/api',
    API_SERVER: url,
    API_ROOT_PATH: 'fantasy/api',
    COMMUNITY_ROOT_PATH: 'community/api',
    STATIC_MEDIA_SERVER: url,
    CHATROOM_SERVER: url,
    SHARE_WEB_APP: `${url}/web/invite`,
    SHARE_WEB_APP_LOGIN: `${url}/web/login`,
    PRODUCT_HOME_PAGE: `${url}/web/home`,
    DOWNLOAD_SHORT_LINK: `${url}/web/get`,
    PRIVACY_PAGE_URL: `${url}/web/privacy`,
    OUTSIDE_MALL_HOME: `${url}/web/mall`,
    INVITATION_PAGE: `${url}/web/invitation`,
  };
}
