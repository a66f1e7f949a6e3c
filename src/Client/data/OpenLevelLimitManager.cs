using com.game.data;
using com.game.vo;

namespace com.game.manager;

/// <summary>Most features open at a level of the player. A feature without a row is open from the start.</summary>
public static class OpenLevelLimitManager
{
    private const string LevelLimit = "OpenLevelLimitManager.levelLimit";

    /// <summary>Whether the player may use the feature; when not, a tip can tell from which level on.</summary>
    public static bool CheckOpenState(int id, bool isShowTips)
    {
        if (Limit(id) is not { } limit || MeVo.instance.Level >= limit.lvl)
            return true;
        if (isShowTips)
            MessageManager.Show(LanguageManager.GetWord(LevelLimit, RoleRebornMode.GetRebornAndLv(limit.lvl)), MessageManager.ShowType.NORMAL);
        return false;
    }

    public static int GetOpenLevel(int id) => Limit(id)?.lvl ?? 0;

    /// <summary>Whether a level is too low for the feature: the opposite answer, and always with a tip.</summary>
    public static bool checkLeveByGuideLimitID(int id, int playerLevel)
    {
        if (Limit(id) is not { } limit || playerLevel >= limit.lvl)
            return false;
        MessageManager.ShowError(LanguageManager.GetWord(LevelLimit, $"{limit.lvl}"));
        return true;
    }

    private static SysGuideLimitVo? Limit(int id) =>
        BaseDataMgr.instance.Find<SysGuideLimitVo>((uint)id) is { } row && row.ID == id ? row : null;
}
