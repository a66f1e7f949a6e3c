using static com.game.consts.ServiceAddresses;

namespace com.game.consts;

// The web services of the edition. Which hosts they run on is a matter of settings.
public static partial class GameConst
{
    public static string AUTH_HTTP_BASE => Of(Service.Auth, Edition);
    public static string COMMON_AUTH_URL => AUTH_HTTP_BASE + "/auth";
    public static string TEST_MODE_CHECK_URL => AUTH_HTTP_BASE + "/test_mode";
    public static string LOGINED_SERVER_LIST_URL => AUTH_HTTP_BASE + "/myserver";

    public static string STATIS_HTTP_BASE => Of(Service.Statistics, Edition);
    public static string LOAD_STEP_URL => STATIS_HTTP_BASE + "/load_step";
    public static string UPLOAD_ERROR_URL => STATIS_HTTP_BASE + "/client_error_msg";

    /// <summary>Editions without a push service use the publishers'.</summary>
    public static string PUSH_BASE_URL =>
        Of(Service.Push, Edition is EditionGroup.English or EditionGroup.Mainland ? EditionGroup.Publisher : Edition);
    public static string IOS_DEVICETOKEN_UPLOAD_URL => PUSH_BASE_URL + "/api/set_ios_device_token.php";
    public static string GET_PUSH_SETTING_URL => PUSH_BASE_URL + "/api/get_push_setting.php";
    public static string SET_PUSH_SETTING_URL => PUSH_BASE_URL + "/api/set_push_setting.php";
    public static string GET_PUSH_MSG_URL => PUSH_BASE_URL + "/api/get_push_msg.php";

    /// <summary>Passes sign-ins of two store channels on.</summary>
    public static string COMMON_MID_URL => Of(Service.Transfer, EditionGroup.Mainland) + "/qqmarket_trans";

    /// <summary>Whose services are used; a channel of several editions uses those of the first one here.</summary>
    private static EditionGroup Edition =>
        IsFantiVer ? EditionGroup.TraditionalChinese
        : IsXinmaZh ? EditionGroup.XinmaChinese
        : IsXinmaEn ? EditionGroup.XinmaEnglish
        : IsEnglishVer ? EditionGroup.English
        : IsThai ? EditionGroup.Thai
        : IsOstrel || IsFennic || IsFennicRWPM ? EditionGroup.Publisher
        : IsKr ? EditionGroup.Korean
        : EditionGroup.Mainland;
}
