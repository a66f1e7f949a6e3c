/*
 * Sells the offer held in ActivityMode.hundredGift. AskServer requests the offer and Fill draws
 * it. A click goes through GetOnClick to Ask, which closes the window on consent and then either
 * buys or opens the mall. pHundredGift remembers the offer whose figure is on the stage, so that a
 * later Fill renews the texts without staging the figure again.
 */
namespace com.game.module.Welfare;

/// <summary>Six rewards to be bought once, for a while. Its first offer flies out of the bar's button, and back if it is not wanted.</summary>
[Guide(UIGuideConst.UI_HUNDREDGIFT)]
public sealed partial class HundredGiftView : FlyingView<HundredGiftView>
{
    private const int Goods = 6, ModelScale = 160;
    private static readonly ButtonEffect.Look Glow = new("30053", new(-3.23f, 1.72f, 0), Width: 1.1f);

    [Child("btn_pay")] private Button btn_get;
    [Child("neikuang/left")] private Label lab_left;
    [Child("neikuang/right")] private Label lab_right;
    [Child("neikuang/down")] private Label lab_down;
    [Child("model/name")] private Label lab_name;
    [Child("time")] private Label? lab_time;
    [Child] private RewardStrip items;
    [Child] private ModelStage model;

    /// <summary>The offer on show. Its figure stays as the player has turned it until another comes.</summary>
    private PHundredGift? pHundredGift;

    public override string url => "UI/Activity/HundredGiftView.assetbundle";
    public override bool isDestroy => false;
    public override int panelID => UIGuideConst.UI_HUNDREDGIFT;

    protected override SceneObject? Nest => MainTopRightView.Instance.btn_hundred;

    private static ActivityMode Mode => ActivityMode.Instance;

    /// <summary>
    /// The time label is optional: without one the call does nothing.
    /// </summary>
    public void UpdateTime(int time) => lab_time?.Text = TimeUtil.GetTimeDdHhmmss2(time);

    public void GetOnClick(SceneObject? go)
    {
        // Without an offer a click does nothing. With one, isOperation is set even if the player
        // then declines the question.
        if (Mode.hundredGift is not { } offer) return;
        isOperation = true;
        // Exactly the price is enough: 100 diamonds for a price of 100 leads to the purchase
        // question, 99 to the mall.
        if (MeVo.instance.diamond < offer.price) Ask(Word("HundredGiftView_200"), static () => MallMainView.Instance.OpenView());
        else Ask(Word("HundredGiftView_100", offer.words1), () => Mode.GetHundredGift(offer.id));
    }

    protected override void Init() => btn_get.onClick = GetOnClick;

    protected override void HandleAfterOpenView()
    {
        // The tweens are switched off before place and size are reset, since a running one would
        // overwrite both. Either may be absent.
        foreach (var flight in (Component?[])[gameObject!.Get<PositionTween>(), gameObject.Get<ScaleTween>()]) flight?.Enabled = false;
        // it may have ended in its button
        transform!.LocalPosition = new(0, 0, transform.LocalPosition.Z);
        transform.LocalScale = new(1);
        btn_get.Object.GetOrAdd<ButtonEffect>().Set(true, Glow);
        base.HandleAfterOpenView();
    }

    protected override void AskServer() => Mode.GetHundredInfo();

    protected override void HandleBeforeCloseView()
    {
        btn_get.Object.GetOrAdd<ButtonEffect>().Set(false, Glow);
        // Forgetting the offer makes the next opening stage its figure again, even when the offer
        // is the same.
        pHundredGift = null;
    }

    /// <summary>
    /// The window closes before the action runs. That loses nothing, because the purchase holds its
    /// own reference to the offer and does not use pHundredGift.
    /// </summary>
    private void Ask(string question, Action yes) => WhileOpen.Ask(question, () =>
    {
        CloseView();
        yes();
    });

    protected override void Fill()
    {
        if (Mode.hundredGift is not { } offer) return;
        lab_left.Text = offer.words1;
        lab_right.Text = offer.words2;
        lab_down.Text = offer.words3;
        lab_name.Text = offer.words3;
        UpdateTime(Deadline.At(offer.endTime).SecondsLeft);
        items.Show(offer.reward.Take(Goods));
        if (offer == pHundredGift) return;
        pHundredGift = offer;
        // An empty model list forces the kind None, whatever modelType says.
        model.Exhibit(offer.model.Count > 0 ? Prizes.KindOf(offer.modelType) : ExhibitKind.None, Prizes.OfJob(offer.model), new(ModelScale), RoleDisplay.Armed);
    }
}
