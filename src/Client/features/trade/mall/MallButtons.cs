namespace com.game.module.Mall;

/// <summary>On the main screen while the server pushes a bargain.</summary>
internal sealed class PushedGoodsButton() : FeatureButton(BarButton.btn_pushgoods)
{
    private int secondsShown;

    protected override bool IsWanted => MallMode.Instance.PushGoodsID != 0 && MallMode.Instance.PushGoodsCountdown > Clock.Time;

    protected internal override void Step()
    {
        Refresh();
        var left = (int)Math.Round(MallMode.Instance.PushGoodsCountdown - Clock.Time);
        if (IsShown && left != secondsShown) Write("value", TimeUtil.GetTimeHhmmss(secondsShown = left));
    }

    protected override void Open()
    {
        MainTopRightView.Instance.isClickPushGoods = false;
        MallShopView.Instance.OpenPushGoods();
    }

    [At(MainDot.PushedGoods)]
    private static bool IsUnseen() => MainTopRightView.Instance.isClickPushGoods;
}

/// <summary>At one level, a card for the next is on sale for two hours.</summary>
internal sealed class LevelCardButton() : FeatureButton(BarButton.btn_LevelCard)
{
    private const uint Card = LevelCardShowcase.Card;
    private const int Level = 79, Seconds = 2 * 3600;

    private bool wasWanted;

    private static MallMode Mode => MallMode.Instance;
    private static bool IsBought => Mode.MallDiscountGoodsMsgList.Contains(Card);

    protected override bool IsWanted => ServerTime.Instance.Timestamp < Mode.LEVEL59_Time && !IsBought;

    protected internal override void Tick()
    {
        if (IsWanted) CountDown(Deadline.At(Mode.LEVEL59_Time), TimeUtil.GetTimeHhmmss, label: "ok");
        else if (wasWanted && MainActiveThingView.Existing is { IsOpened: true, type: MainActiveThingView.Type.LevelCard } offer) offer.CloseView();
        wasWanted = IsWanted;
    }

    protected override void Open() => Show();

    [At(BarLevelUp.LevelCard)]
    internal static void HintBuyLevelCard()
    {
        if (MeVo.instance.Level != Level || IsBought) return;
        if (LocalVarManager.GetInt(MallMode.LEVEL59_Str) == 0)
        {
            LocalVarManager.SetInt(MallMode.LEVEL59_Str, Mode.LEVEL59_Time = ServerTime.Instance.Timestamp + Seconds);
            App.Settings.Save();
        }
        if (MainTopRightView.Instance.gameObject is { ActiveInWorld: true }) Turns.Await(Introduce);
    }

    private static void Introduce()
    {
        if (IsBought) return;
        MainParts.Close(MainPart.Offer);
        Show();
    }

    private static void Show() => MainActiveThingView.Instance.OpenView(MainActiveThingView.Type.LevelCard, false);
}

/// <summary>Who has gifts for a first payment left is reminded of them twice while growing up.</summary>
internal static class FirstChargePrompts
{
    private const int Teaser = 19, Offer = 32, MostTaken = 2;

    [At(BarLevelUp.FirstCharge)]
    internal static void Prompt()
    {
        var level = Array.FindLast([Teaser, Offer], RoleMode.Instance.HasJustReached);
        if (level == 0 || MallMode.Instance.m_InitalInfo is not { done.Count: <= MostTaken }) return;
        Log.Info($"the first payment's gifts at level {level}; a panel is open: {ViewManager.hasOpen}, in the field: {MapParser.Instance.IsWildMap}");
        if (level == Teaser) FirstShow.Prompt("shouchongSmall", VipTipsView.Instance.OpenView, Unfolding.Never);
        else FirstShow.Prompt("shouchongBig", static () => InitalChargeView.Instance.Offer(), Unfolding.Never);
    }
}

internal static class MallDots
{
    [At(MainDot.FirstCharge)]
    private static bool FirstChargeWaits() => MallMode.Instance.ShowTips;

    [At(MainDot.Vip)]
    private static bool VipGiftWaits() => MallMode.Instance.VipRedPoint;
}
