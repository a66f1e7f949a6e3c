namespace com.game.module.Copy;

/// <summary>Sweeps a dungeon without entering it. It keeps the sweep, so that a question or a purchase can take it up again.</summary>
public sealed partial class FastFightHelp : Singleton<FastFightHelp>
{
    private const int SingleSweeps = 17;

    private uint copyId;
    private int fightCountTemp;

    public bool auto { get; private set; }

    /// <param name="fubennum">The entries that are left of the point's difficulty; with 0 the player has agreed to the price of missing brooms.</param>
    public void FastFightJudge(uint copyId, int fightCount, Button? btn, bool auto, uint fubennum)
    {
        this.copyId = copyId;
        fightCountTemp = fightCount;
        this.auto = auto;
        var neededVip = BaseDataMgr.instance.GetVIPLowestGrade(SingleSweeps);
        if (fightCount == 1 && MeVo.instance.vip < neededVip) VIPControl.Instance.OpenVipConfirm(neededVip);
        else if (fubennum != 0 && Brooms.Held < fightCount) openDiamSD(fightCount - Brooms.Held);
        else fastFight();
    }

    public void buyVigourFastFight() => FastFightJudge(copyId, fightCountTemp, btn: null, auto: false, 0);

    public void openDiamSD(int count) => Brooms.Offer(count, fastFight);

    public void fastFight()
    {
        var isCommon = BaseDataMgr.instance.GetMapVo(copyId)?.subtype == MapTypeConst.MAIN_COPY;
        FastFightView.Instance.oldPrayCount = isCommon ? GuildMode.Instance.AnimalPrayCount : 0;
        CopyPointMode.Instance.fightNum = fightCountTemp;
        CopyPointMode.Instance.ApplyFastFight(copyId, (byte)fightCountTemp, auto);
    }

    /// <summary>Offers today's entries of a point anew.</summary>
    public void ResetCopyCount(PDungeonMapInfo? copyPointData)
    {
        if (copyPointData == null) return;
        var point = copyId = copyPointData.mapid;
        Lifetimes.Map.Ask(Word("FastFightView_800") + DungeonTree.Price(PriceConst.ResetCopyCount, copyPointData.resetCount) + Word("FastFightView_900"),
            () => CopyPointMode.Instance.ResetCopyCount(point), Word("ConfirmView.BuyVigourButton"));
    }
}
