namespace com.game.module.Copy;

/// <summary>The way into a chapter or material dungeon, with the questions before it.</summary>
public static class DungeonEntry
{
    /// <summary>The role's last point, in its store.</summary>
    public const string LastPoint = "last_fight_copyid";
    private const int WarnedUpTo = 30;

    /// <summary>From a list. The power is compared only where the present map has asked whether to leave it.</summary>
    public static void FromList(uint mapId, bool warnsOnAnyMap)
    {
        StatisLog.SendNewbieStep(StatisLog.S_10080);
        if (!MapMode.AsksToLeave(() => WarnOrEnter(mapId, warnsOnAnyMap))) Enter(mapId);
    }

    public static void FromDetails(SysMapVo map)
    {
        StatisLog.SendNewbieStep(StatisLog.S_10080);
        if (MeVo.instance.vigour < map.withhold_vigour) RoleControl.Instance.OpenBuyVigourTips();
        else MapMode.LeaveFor(() => WarnOrEnter((uint)map.id, warnsOnAnyMap: false));
    }

    private static void WarnOrEnter(uint mapId, bool warnsOnAnyMap)
    {
        var (me, map) = (MeVo.instance, BaseDataMgr.instance.GetMapVo(mapId));
        if (me.Level > WarnedUpTo || map == null || !warnsOnAnyMap && !CopyMode.isCopyMap(map) || me.FightPoint >= (ulong)map.fight_capacity)
        {
            Enter(mapId);
            return;
        }
        LocalVarManager.SetInt(LastPoint, (int)mapId);
        Lifetimes.Map.Ask(new(Word("CopyDetailView_300"))
        {
            Yes = () => Enter(mapId), YesWord = Word("CopyDetailView_400"), Other = SeekAdvice, NoWord = Word("CopyDetailView_500"),
        });
    }

    /// <summary>The stand-alone window does not close with the others, and would hide the advice.</summary>
    private static void SeekAdvice()
    {
        ViewManager.CloseAllView(force: false);
        CopyView.Existing?.CloseView();
        UIGuideConst.openByUIGuideID(UIGuideConst.UI_GUIDE_STRONGER);
    }

    private static void Enter(uint mapId)
    {
        MapMode.Instance.SetOut(mapId, toX: 5, toY: 1.8f);
        LocalVarManager.SetInt(LastPoint, (int)mapId);
    }
}
