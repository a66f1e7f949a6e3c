namespace com.game.module.Copy;

/// <summary>A guide id, 0 for none, and what its panel is opened with.</summary>
public readonly record struct AfterExitCopyOpenPanel(int PanelId, object? PanelData);

/// <summary>The instance that the player is in, of whatever kind.</summary>
public sealed partial class CopyMode : BaseMode<CopyMode>
{
    private const uint FightSpiritTrial = 30001;

    /// <summary>Before this level the tasks lead on, and the dungeon window would only stand in their way.</summary>
    private const int BackToDungeonsFrom = 76;

    /// <summary>The player runs towards the gate of a dungeon.</summary>
    [OfPlayer] public static bool IsRunOpenCopy { get; set; }

    /// <summary>For scripts.</summary>
    public bool openCopyViewFlag, autoChangeFlag;
    public uint autoChangeToNextMapId;

    /// <summary>The dungeon window was last opened at one point, rather than at a difficulty.</summary>
    public bool openCopyById;

    /// <summary>The guide id of the material tab that the player set out from.</summary>
    public uint CopyPointId { get; set; }

    public AfterExitCopyOpenPanel AfterExitCopyOpenPanelStruct { get; set; }

    /// <summary>Where the server settles the fights, nobody can stop them.</summary>
    [At(Moment.Paused)]
    public void PauseCopy()
    {
        if (!MapParser.Instance.NeedSyn) Send(Module_8.write_8_6());
    }

    [At(Moment.Resumed)]
    public void ResumeCopy() => Send(Module_8.write_8_7());

    /// <summary>An instance of one's own stands still while the player thinks about a question.</summary>
    internal void WaitFor(Question question)
    {
        if (question.IsAnswered || !ExitQuestions.IsAlone || !MapParser.Instance.IsShowQuitTips) return;
        question.WhileAsked.AtEnd(question, ResumeCopy);
        question.WhileAsked.StopTime();
        PauseCopy();
    }

    /// <summary>Lets the monsters of the present wave come.</summary>
    public void StartCopyMonsterBorn() => Send(Module_8.write_8_44());

    /// <summary>Reports a fight that the client has judged.</summary>
    public void RequestResult(byte result) => Send(Module_4.write_4_42(result));

    public void NotifyGetGoldItem(uint gold, uint goodsId) => Send(Module_8.write_8_32(gold, goodsId));

    /// <summary>Leaves the instance, for where the player came from or for a place of one's own choice.</summary>
    public void ApplyQuitCopy(bool fixedPos = false, uint map = 0, ushort transX = 0, ushort transY = 0)
    {
        Moments.Run<LeavingInstance>();
        Send(Module_8.write_8_4(fixedPos, map, transX, transY));
    }

    [At(LeavingInstance.FightSpirit)]
    private static void LeaveSpiritBehind()
    {
        if (MapParser.Instance.MapId == FightSpiritTrial) FightAwakeMode.Instance.canCreatFight = false;
    }

    [At(LeavingInstance.Drops)]
    private static void PickUpDrops() => MapControl.Instance.PickDropItems();

    /// <summary>Names the panel that opens when the player is back in the open world; 0 for none.</summary>
    public void SetAfterExitCopyOpenPanel(int panelId, object? data)
    {
        if (!IsDungeonWindow(panelId) || MeVo.instance.Level >= BackToDungeonsFrom) AfterExitCopyOpenPanelStruct = new(panelId, data);
    }

    private static bool IsDungeonWindow(int panelId) =>
        panelId is UIGuideConst.UI_GUIDE_WUXINGSHILIAN or UIGuideConst.UI_GUIDE_TEAMCOPY or UIGuideConst.UI_DAILY_DUNGEON_EXP
            or UIGuideConst.UI_DAILY_DUNGEON_GOLD or UIGuideConst.UI_JUQINGFUBEN
            or (>= UIGuideConst.UI_MATERIAL_MOUNT and <= UIGuideConst.UI_MATERIAL_SPELLBOOK);

    [At(EnterWild.AfterExitPanel)]
    private void OpenAfterExitPanel()
    {
        if (AfterExitCopyOpenPanelStruct.PanelId <= 0) return;
        Moments.RunFirstMatch<AfterExit>();
        SetAfterExitCopyOpenPanel(0, null);
    }

    [At(AfterExit.GoldDungeon)]
    private bool OpensNothing() => AfterExitCopyOpenPanelStruct.PanelId == UIGuideConst.UI_DAILY_DUNGEON_GOLD;

    [At(AfterExit.Guide)]
    private void FollowGuide() => UIGuideConst.openByUIGuideID(AfterExitCopyOpenPanelStruct.PanelId, AfterExitCopyOpenPanelStruct.PanelData);

    public static bool isCopyMap(SysMapVo? map) =>
        map is { type: MapTypeConst.COPY_MAP, subtype: MapTypeConst.MAIN_COPY or MapTypeConst.ELITE_COPY or MapTypeConst.HARD_COPY };

    public static bool isEliteCopy(SysMapVo? map) => map is { type: MapTypeConst.COPY_MAP, subtype: MapTypeConst.ELITE_COPY };

    public static bool isHardCopy(SysMapVo? map) => map is { type: MapTypeConst.COPY_MAP, subtype: MapTypeConst.HARD_COPY };

    /// <summary>For scripts to replace.</summary>
    public static int AdjustPosX(int x) => x;

    public static int AdjustPosY(int y) => y;
}
