namespace com.game.module.FortuneCat;

/// <summary>What ten draws of the gold cat have given.</summary>
public sealed partial class FortunecatRewardView : BaseView<FortunecatRewardView>
{
    private const int rewardNum = 10, Myriad = 10_000;
    private const float canCloseTime = 1, FastTurn = 0.5f;

    [Child] private Button btn_again, btn_ok;
    [Child] private Label desc1, lab_txt, lab_desc;
    [Child] private SceneObject flash;
    [Child("desc1/Sprite")] private Sprite coin;
    [Child("Grid10/{0}", rewardNum)] private SceneObject[] list10;
    [Child("icon/{0}", rewardNum)] private ItemContainer[] items;
    [Child("pic2")] private RotationTween pic2tr;

    private List<PGoodsSimple> reward = [];
    private bool canClose;

    public override string url => "UI/Fortunecat/FortunecatRewardView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool IsFullUI => true;
    public override bool isDestroy => true;

    private static FortunecatMode Mode => FortunecatMode.Instance;

    public void OpenView(List<PGoodsSimple> reward)
    {
        this.reward = reward;
        canClose = false;
        if (!IsOpened) OpenView();
        else if (isInited) InitItem();
    }

    public void OnDivine(GoldDraw n)
    {
        if (Mode.Gold is { } cat) FortunecatControl.Instance.Send_79_6(cat.id, n);
    }

    public override void OnReConnect() => CloseView();

    protected override void Init()
    {
        btn_again.onClick = _ => DrawAgain();
        btn_ok.onClick = _ =>
        {
            if (canClose) CloseView();
        };
    }

    protected override void HandleAfterOpenView() => InitItem();

    protected override void Fill()
    {
        if (Mode.Gold is { } cat)
        {
            desc1.Text = $"{cat.TenDrawEstimate}";
            coin.SpriteName = GoldCat.MoneyIcon(cat.moneyType);
            lab_desc.Text = Word("FortunecatRewardView_1100", cat.DrawsLeft);
        }
    }

    private void InitItem()
    {
        lab_txt.Text = Word("FortunecatRewardView_1000", Myriads(reward), Myriads(Mode.m_LuckyGoldRoulette?.blessReward ?? []));
        Sparkle.Play(flash, EffectId.UI_HunXiaOpen);
        pic2tr.Duration = FastTurn;
        items.HideAll();
        WhileOpen.After(canCloseTime + PrizeSlot.Flight * Math.Clamp(reward.Count - 1, 0, rewardNum - 1), AllowClosing);
        new Reveal(Fly) { Flight = PrizeSlot.Flight, Landed = Land }.Play(WhileOpen, Math.Min(reward.Count, rewardNum));

        static long Myriads(List<PGoodsSimple> goods) => goods.Sum(static one => (long)one.count) / Myriad;
    }

    private void Fly(int index)
    {
        items[index].FlyTo(list10[index].Transform.LocalPosition);
        items[index].ShowPrize(reward[index].id, reward[index].count, reward[index].bind);
    }

    private void Land(int index, Action next)
    {
        items[index].Flash();
        next();
    }

    private void AllowClosing()
    {
        canClose = true;
        MoneyView.Instance.OpenView(); // this window has covered it
    }

    private void DrawAgain()
    {
        if (!canClose || Mode.Gold is not { } cat) return;
        if (cat.DrawsLeft == 0) GoldCat.OfferRecharge("FortunecatRewardView_100", "FortunecatRewardView_200");
        else cat.AskForTen(WhileOpen, "FortunecatRewardView_300", "FortunecatRewardView_600",
            "FortunecatRewardView_700", "FortunecatRewardView_800", () => OnDivine(GoldDraw.Ten));
    }
}
