/**
 * Holds the Chinese texts for network and server errors, the navigation and the offline message,
 * under the same keys as the German table.
 */
export const chinese = {
  infos: {
    network_error: {
      title: '网络无法链接',
      desc: '检查您的流量服务或Wi-Fi链接状态',
      btn: '再试一下',
    },
    server_error: {
      title: '网站正在维护中',
      desc: '对不起，网站正在维护中，请稍后再试一下。',
      btn: '再试',
    },
  },
  nav: {
    home: '主页',
    shop: '网店',
    designers: '设计师',
    favs: '心愿单',
    cart: '购物袋',
    user: '我',
  },
  api: {
    error: {
      offline: '网络无法连接',
    },
  },
};
