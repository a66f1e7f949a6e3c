namespace com.game.module.GodTree;

/// <summary>A tree that grows by being watered, for as long as its event lasts. Only the first update code comes without a parameter.</summary>
public sealed partial class GodTreeMode : BaseMode<GodTreeMode>
{
    /// <summary>The event, the player's tree, a watering, a claim.</summary>
    public const int UPDATE_CODE_1 = 1, UPDATE_CODE_2 = 2, UPDATE_CODE_3 = 3, UPDATE_CODE_4 = 4;

    public PGodtreeData? pGodTreeData { get; private set; }
    public PGodtreeInfo? pGodTreeInfo { get; private set; }

    /// <summary>One for each level, from 0.</summary>
    public List<PGodtreeLvl> pGodTreeDatalist => pGodTreeData?.list ?? [];

    public bool isactivity { get; private set; }
    public int activityOverTime { get; private set; }

    /// <summary>When the free watering can be used.</summary>
    public int FreeCountTime { get; private set; }

    /// <summary>The last watering has raised the level.</summary>
    public bool up { get; private set; }

    /// <summary>A free watering is in store, if perhaps not ready yet.</summary>
    public bool HasFreeWatering => pGodTreeInfo is { isFreeEmpty: 1 };

    public bool IsFree => HasFreeWatering && Now >= FreeCountTime;

    public bool ShowGodTree => OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GodTree, false) && isactivity && Now < activityOverTime;

    public override bool ShowTips => isactivity && (IsFree || pGodTreeDatalist.Exists(static level => Instance.CanClaim(level)));

    private static int Now => ServerTime.Instance.Timestamp;

    public bool IsClaimed(PGodtreeLvl level) => pGodTreeInfo?.lvlReward.Contains(level.lvl) == true;

    public bool CanClaim(PGodtreeLvl level) => level.lvlReward is not [] && level.lvl <= pGodTreeInfo?.lvl && !IsClaimed(level);

    public void UpdateGodTreeData(GodtreeDataMsg_122_1 message)
    {
        isactivity = message.list is not [];
        if (message.list is [var running, ..])
        {
            pGodTreeData = running;
            activityOverTime = Now + (int)running.time;
            GodTreeControl.Instance.requestPGodtreeInfo();
        }
        DataUpdate(UPDATE_CODE_1);
    }

    public void UpdateGodTreeInfo(GodtreeInfoMsg_122_2 message)
    {
        if (message.list is not [var tree, ..]) return;
        pGodTreeInfo = tree;
        FreeCountTime = Now + tree.freeTime;
        DataUpdateWithParam(UPDATE_CODE_2, null);
    }

    public void UpdateGodTreeWater(GodtreeWaterMsg_122_3 message)
    {
        if (pGodTreeInfo is not { } tree || message.list is not [var watered, ..]) return;
        up = watered.lvl != tree.lvl;
        tree.lvl = watered.lvl;
        tree.exp = watered.exp;
        DataUpdateWithParam(UPDATE_CODE_3, null);
    }

    public void UpdateGodTreeLvlReWard(GodtreeLvlRewardMsg_122_4 message)
    {
        pGodTreeInfo?.lvlReward.Add(message.lvl);
        DataUpdateWithParam(UPDATE_CODE_4, null);
    }

    [At(MainDot.GodTree)]
    private bool HasNews() => ShowGodTree && ShowTips;
}
