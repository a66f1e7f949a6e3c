namespace com.game.module.Welfare;

/// <summary>A page of the hub: for so much of one thing spent, so much of another comes back.</summary>
[InTemplate(ActivityView.Template, "right_giftReturn")]
public sealed partial class GiftReturnView : BaseView<GiftReturnView>
{
    public uint ActivityId;

    [Child("list/grid")] private RowList grid;

    public void update(List<PCostReturnGift>? list)
    {
        if (list?.Find(activity => activity.id == ActivityId) is { } shown) grid.Show<ClaimRow, PCostReturnGoods>(shown.list, setInfo);
    }

    protected override void Fill() => update(ActivityMode.Instance.ListGiftReturn);

    private void setInfo(ClaimRow row, PCostReturnGoods vo)
    {
        row.Text("desc", $"[ffffff]{Word("GiftReturnView_100", vo.costNum, Named(vo.costId), vo.returnNum, Named(vo.returnId))}[-]");
        row.Get<RewardStrip>("items").Show([Rewards.One(vo.returnId, vo.rewardNum)]);
        row.Show(ClaimRow.StateOf(vo.rewardNum != 0, false), () => ActivityMode.Instance.GetGiftReturn(ActivityId, vo.pos));

        static string Named(uint goodsId) => $"[5b3818]{GoodsNames.Plain(goodsId)}[-]";
    }
}
