namespace com.game.vo;

/// <summary>Levels count on across rebirths: every 150 of them make one.</summary>
public sealed partial class RoleRebornMode : BaseMode<RoleRebornMode>
{
    public const byte REBORN_LV = 150;

    /// <summary>The server has confirmed a rebirth.</summary>
    public const byte UPDATE_REBORN = 1;

    /// <summary>How often a character can be reborn; 255 while nothing is known of rebirths.</summary>
    public byte RebornMax => (byte)(BaseDataMgr.instance.GetDicByType<SysRoleRebirthVo>()?.Count - 1 ?? byte.MaxValue);

    /// <summary>The player has reached the end of this life.</summary>
    public override bool ShowTips =>
        OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_ROLEREBIRTH, false)
        && MeVo.instance.Level >= (MeVo.instance.RebirthLevel + 1) * REBORN_LV;

    /// <summary>The player can be reborn now.</summary>
    public bool ShowReborenTips =>
        ShowTips && BaseDataMgr.instance.GetDataById<SysRoleRebirthVo>((uint)MeVo.instance.RebirthLevel) is { } next
        && MeVo.instance.gold >= next.gold && MeVo.instance.FightPoint >= next.power;

    public static bool IsReborn(int lv) => lv > REBORN_LV;

    public static byte GetReborn(int lv) => (byte)((lv - 1) / REBORN_LV);

    public static int GetLv(int lv) => lv - GetReborn(lv) * REBORN_LV;

    public static string GetRebornAndLv() => GetRebornAndLv(MeVo.instance.Level);

    public static string GetRebornAndLv(int lv) => GetRebornAndLv(GetReborn(lv), GetLv(lv));

    public static string GetRebornAndLv(uint lv) => GetRebornAndLv((int)lv);

    public static string GetRebornAndLv(byte reborn, int lv) =>
        reborn == 0 ? $"{lv}" : $"{reborn}{LanguageManager.GetWord("RoleRebornMode_100")}{lv}";

    /// <summary>The level with its unit.</summary>
    public static string GetShowLv(int lv) =>
        LanguageManager.WithUnit(GetRebornAndLv(lv), IsReborn(lv) ? "RoleRebornMode_200" : "RoleRebornMode_300");
}
