using System.Globalization;

namespace com.game.Public.core;

public enum FUNCTION_MODE { NORMAL = 0, TW_CHECK = 1 }

/// <summary>Which payment tabs the mall shows.</summary>
public enum GOOGLE_PAY_MODE { NORMAL = 1, Contain_Other = 2, ONLY_OTHER = 3 }

/// <summary>
/// What the game server sets after login: numbered values, features that are closed, items that are hidden.
/// </summary>
public static class GameConfig
{
    private static readonly Dictionary<uint, Action<string>> Effects = new()
    {
        [100] = text => FuncMode = (FUNCTION_MODE)Number(text),
        [101] = text => G_PAY_MODE = (GOOGLE_PAY_MODE)Number(text),
        [102] = text => IS_BANSHU = Number(text) == 1,
        [400] = key => { if (key != "") LoginMode.Instance.commonAuthKey = key; },
        [401] = text => QQInviteFriend = Number(text) != 0,
        [402] = text => SandboxPayMode = text,
        [403] = text => NoUploadError = Number(text) != 0,
        [404] = text => AliYun_Key = text,
        [405] = text => AliYun_Psw = text,
        [408] = text => AliYun_Bucket = text,
        [409] = text => AliYun_endpoint = text,
        [410] = text => LoginMode.Instance.ServerUpdateVersion = (ushort)Number(text),
        [411] = text => Money_Pay_MODE = Number(text),
        [413] = text => HeadIconSt = text,
    };

    private static List<PDisplayClose>? listDisplayClose;
    private static List<ushort>? closeFuncList;

    public static int Money_Pay_MODE { get; set; }
    public static GOOGLE_PAY_MODE G_PAY_MODE { get; set; }
    public static FUNCTION_MODE FuncMode { get; set; }

    /// <summary>Hides a set of buttons and tips.</summary>
    public static bool IS_BANSHU;
    public static bool QQInviteFriend { get; set; }
    public static string? SandboxPayMode { get; set; }

    /// <summary>Error texts stay on this machine.</summary>
    public static bool NoUploadError { get; set; }

    /// <summary>The prefix of avatar picture names.</summary>
    public static string? HeadIconSt;

    // The picture store's access, held in memory only.
    public static string AliYun_Key = "", AliYun_Psw = "";
    public static string? AliYun_Bucket, AliYun_endpoint;

    /// <summary>Chooses the price lists of the edition; the server may choose others after login.</summary>
    public static void initMoneyMode() => Money_Pay_MODE =
        GameConst.IsVantorTw ? 1000
        : SDKType.Is("290003") ? 1100
        : GameConst.IsEnglishVer ? 2100
        : GameConst.IsXinmaZh ? 6000
        : SDKType.Is("200001", "200002", "200003") || GameConst.IsYueyu ? 7000
        : GameConst.IsThai ? 8000
        : GameConst.IsXinmaEn ? 9400
        : GameConst.IsKr ? 9600
        : 0;

    /// <summary>Applies the numbered settings in their order; unknown numbers are passed over.</summary>
    public static void setKeyStringDic(List<PKeyString> items)
    {
        foreach (var item in items)
        {
            if (!Effects.TryGetValue(item.key, out var effect)) continue;
            try { effect(item.val); }
            catch (Exception error) when (error is FormatException or OverflowException) { Log.Warning($"server setting {item.key} is no number and is left as it was"); }
        }
    }

    public static void SetDisplayClose(List<PDisplayClose> list) => listDisplayClose = list;

    public static void SetCloseFunctions(List<ushort> list) => closeFuncList = list;

    public static bool isFuncOpen(int func_id) => closeFuncList?.Contains((ushort)func_id) != true;

    public static bool IsDisplayClose(uint id, int type) =>
        listDisplayClose?.Exists(entry => entry.type == (byte)type && entry.list.Contains(id)) == true;

    public static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

/// <summary>What the server may leave out of sight.</summary>
public static class DisplayCloseType
{
    public const int
        Pet = 1,
        Mount = 2,
        Fashion = 3,
        Sprite = 4,
        Title = 5,
        FightSprit = 7,
        Halidom = 8;
}
