namespace com.game.Public.core;

/// <summary>The keys under which preferences and once-only flags are kept.</summary>
public static class LocalVarConst
{
    public const string COPY_WORLD_ID = "Copy_WorldId";
    public const string CHAT_REC_ZH_CHANNEL = "Chat_RecieveZongHeChannel";
    public const string CHAT_REC_ZY_CHANNEL = "Chat_RecieveZhenYingChannel";
    public const string CHAT_REC_SL_CHANNEL = "Chat_RecieveSiLiaoChannel";
    public const string CHAT_REC_DW_CHANNEL = "Chat_RecieveTeamChannel";
    public const string GUIDE_SKILL_OPEN = "Guide_SkillOpen";
    public const string LOGIN_SERVER = "Login_Server";
    public const string LOGIN_NUMONDATE = "LoginNumOnDate";
    public const string MALLSHOP_LIST = "MallShopList";
    public const string GUILD_VIEW_HAS_OPEN = "Guild_View_Has_Open";
    public const string DAILY_GO_HAS_GUIDE = "Daily_Go_Has_Guide";
    public const string NEED_LEVEL_UP_PANEL_OPEN = "NEED_LEVEL_UP_PANEL_OPEN";
    public const string NEWBIE_STEP_SEND = "Newbie_Step_Send";
    public const string PET_WAKEUP_FLY_FLAG = "Pet_Wakeup_Fly_Flag";
    public const string GUIDE_QUIKE_FINISH_TASK = "GUIDE_QUIKE_FINISH_TASK";
    public const string GUIDE_WAREHOUSE = "GUIDE_WAREHOUSE";
    public const string GUIDE_AUTION = "GUIDE_AUTION";
    public const string GUIDE_SURPRISECHEST = "GUIDE_SURPRISECHEST";
    public const string GUIDE_SNACKS = "GUIDE_SNACKS";
    public const string GUIDE_EXCCOPY = "GUIDE_EXCCOPY";
    public const string FIRST_EXP_TASK = "FIRST_EXP_TASK";
    public const string GUIDE_FLAG = "Guide_Flag";
    public const string GUIDE_LOVE_HOME = "Guide_Love_Home";
    public const string GUIDE_SOUL = "Guide_Soul";
    public const string IS_TEST_UPDATE_MODE = "Is_Test_Update_Mode";
    public const string TENCENT_PAY_NEED_CONFIRM = "Tencent_Pay_Need_Confirm";
    public const string TENCENT_PAY_ORDER_LIST = "Tencent_Pay_Order_List";
    public const string TENCENT_PAY_MONEY_LIST = "Tencent_Pay_Money_List";
    public const string WA_BAO = "wa_bao";
    public const string CROSS_MAP_QUICK_TRANSFER = "Cross_Map_Quick_Transfer";
    public const string GUIDE_FIRST_OPEN = "GUIDE_FIRST_OPEN";
    public const string AVATAR_ETAG = "AVATAR_ETAG";
    public const string AVATAR_LOAD_TIME = "AVATAR_LOAD_TIME";
    public const string FACEBOOK_INVITE_USER_LIST = "facebook_invite_user_list";
    public const string FACEBOOK_HAS_INVITE_USER_LIST = "facebook_has_invite_user_list";
    public const string LAST_AUTO_OPEN_GONGGAO_DAY = "last_auto_open_gonggao_day";
    public const string LAST_FIGHT_COPYID = "last_fight_copyid";

    /// <summary>The numbers that follow <see cref="NEWBIE_STEP_SEND"/>: a new player's 45 first times.</summary>
    public static readonly ushort[] NewbieSteps = [.. Enumerable.Range(0, 45).Select(static step => (ushort)(10000 + 10 * step))];
}
