/*
 * Decides which payment buttons stand in the main bar and which window opens when a payment offer
 * is due. FirstChargeButton and TopUpButton test the same status in opposite ways, so exactly one
 * of them is wanted at a time. TotalRechargeButton depends on RechangeAddMode alone, and
 * OfferAfterDefeat chooses its window by the same two states.
 */
using static com.game.module.Mall.MallMode;

namespace com.game.module.Recharge;

/// <summary>It stands in the bar until the gifts for the first top-ups are all taken.</summary>
internal sealed class FirstChargeButton() : FeatureButton(BarButton.btn_shouchong)
{
    private const int FirstPayTaken = 3;

    private static MallMode Mode => MallMode.Instance;

    protected override bool IsWanted => Mode.firstPayStatus != FirstPayStatus.HASGET;

    protected internal override void Tick()
    {
        // A button that is not shown has its glow turned off, whatever ShowEffect says.
        Glow(IsShown && Mode.ShowEffect);
        // While no next gift is known, the label keeps its text.
        if (Mode.nextipGiftVo != null) Write("label", Word(Mode.isGetFirstPay == FirstPayTaken ? "MainTopRightView_1000" : "MainTopRightView_400"));
    }

    protected override void Open()
    {
        Mode.ClickFirstPay = true;
        base.Open();
    }
}

/// <summary>Then this one takes its place.</summary>
internal sealed class TopUpButton() : FeatureButton(BarButton.btn_chongzhi)
{
    private const int HeldForOpenAmount = 10;

    protected override bool IsWanted => MallMode.Instance.firstPayStatus == FirstPayStatus.HASGET;

    protected override void Open()
    {
        MallMainView.Instance.OpenView(MallMainView.OpenType.onlyPay);
        if (SecondsHeld >= HeldForOpenAmount) PayView.Instance.TestPay();
    }
}

internal sealed class TotalRechargeButton() : FeatureButton(BarButton.btn_ReChange)
{
    protected override bool IsWanted => RechangeAddMode.Instance.isOpenRecharge;

    protected internal override void Appeared() => FirstShow.Prompt("btn_Recharge", static () => RechangeAddView.Instance.Offer());

    protected override void Open()
    {
        // Opening uses up the first-time hint. From then on HasNews depends on isShowHHHd alone,
        // unless the flag is set again.
        MainTopRightView.Instance.isfirstBtn_Recharge = false;
        base.Open();
    }

    [At(MainDot.TotalRecharge)]
    private static bool HasNews() => MainTopRightView.Instance.isfirstBtn_Recharge || RechangeAddMode.Instance.isShowHHHd;
}

internal static class OfferAfterDefeat
{
    private const float Seconds = 18;

    /// <summary>Who comes back to better himself is left to do so first.</summary>
    [At(PayDue.Offer)]
    private static void Await() => Turns.Await(Make);

    private static void Make()
    {
        // The first-payment gift goes before the total recharge view. If InitalChargeView exists,
        // it is told to go home in 18 seconds. When the gift is taken and the total recharge is
        // not open, nothing is offered.
        if (MallMode.Instance.firstPayStatus != FirstPayStatus.HASGET)
        {
            MallMainView.Instance.OpenView(MallMainView.OpenType.FirstPay);
            InitalChargeView.Existing?.GoHomeIn(Seconds);
        }
        else if (RechangeAddMode.Instance.isOpenRecharge) RechangeAddView.Instance.OpenView();
    }
}
