/** How the installed version compares with the one in the app store. */
export type AppVersions = {
  eq?: boolean;
  is_tf?: boolean;
  old?: boolean;
  my_ver?: string;
  as_ver?: string;
  diff?: string | number;
};

export type OtherState = { app_versions: AppVersions };
