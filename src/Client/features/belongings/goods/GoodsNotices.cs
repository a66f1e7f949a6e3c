namespace com.game.module.Goods;

/// <summary>Worn gear is about to break. It is mended at the smith's, or on the spot for those of a high VIP level.</summary>
internal sealed class RepairNotice() : NoticeButton(Notice.durable)
{
    private const uint DURABLE_NPCID = 100006;
    private const int MendsAnywhere = 3;

    protected override bool IsWanted => GoodsMode.Instance.IsDurable();

    protected override void Open()
    {
        var question = $"{Word("MainBottomView_800")}[09C600]{Word("MainBottomView_900")}";
        var smith = BaseDataMgr.instance.GetDataById<SysNpcVo>(DURABLE_NPCID)?.name;
        Lifetimes.Map.Ask(StringUtils.Format(question, smith), Mend);
    }

    private static void Mend()
    {
        if (MeVo.instance.vip < MendsAnywhere) AutoRoad.MoveToNpc(DURABLE_NPCID, false);
        else GoodsMode.Instance.CheckDurable();
    }
}

internal sealed class ScrapNotice() : NoticeButton(Notice.resolveTips)
{
    private const int Heap = 50;

    protected override bool IsWanted => GoodsMode.Instance.rubbishNum >= Heap;

    protected override void Open() => EquipDestroyView.Instance.OpenView(false);
}

internal sealed class BetterGearNotice() : NoticeButton(Notice.EquipReplaceTips)
{
    protected override bool IsWanted => GoodsMode.Instance.IsEquipReMind;

    protected override void Open() => GoodsView.Instance.OpenView(GoodsMode.BagCategory.Equip);
}
