namespace com.game.module.GuardSprite;

/// <summary>The guardian names its item, counts down for longer than a day, and asks before each attempt that it may have to buy for.</summary>
internal sealed class GuardAdvanceBox(SceneObject root) : AdvanceBox(root, GuardSpriteMode.Instance, Words)
{
    private static readonly WishWords Words = new("GuardSpriteView_1500", "GuardSpriteView_1600", "GuardSpriteView_1900");

    protected override void WriteItems(TrackStage stage, int held)
    {
        if (BaseDataMgr.instance.getGoodsVo(stage.Item) is { } item)
            count.Text = $"{item.name} x{stage.Need}".InQuality(item.color) + Word(held < stage.Need ? "GuardSpriteView_1700" : "GuardSpriteView_1800", held);
    }

    /// <summary>The countdown's words have a gap for a leading zero, which the time brings along itself.</summary>
    protected override string ExpiryLine(TrackStage stage, int secondsLeft) =>
        !stage.Expires ? $"[675446]{Word(Words.Lasting)}[-]"
        : Track.Now.Wish == 0 ? $"[f51d00]{Word(Words.Expiring)}[-]"
        : secondsLeft > 0 ? Word(Words.Countdown, "") + AdvancewishvaluetipsView.TimeLeft(secondsLeft)
        : "";

    protected override void Step(TrackStage stage)
    {
        if (BuysMissing && OfferOf(stage.Item) != null) ShowAutoBuyView(stage, () => Send(stage));
        else if (HasItems) Track.Requests.Advance(false);
        else ShowSources(stage);
    }

    /// <summary>With too few diamonds this attempt is the last: bound ones may still pay for it.</summary>
    private void Send(TrackStage stage)
    {
        var offer = MallMode.Instance.GetPLimitgoods(MallMode.ItemPage, stage.Item) ?? OfferOf(stage.Item);
        if (!HasItems && (ulong)stage.Need * offer?.price > MeVo.instance.GetMoneyByType(StoreShopConst.MoneyType.Diamond)) Stop();
        Track.Requests.Advance(!HasItems);
    }
}
