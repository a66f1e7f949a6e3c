namespace com.game.module.Roulette;

/// <summary>The prizes of ten spins fly into a ring, the last one first.</summary>
public sealed partial class GiftLuckyRouletteRewardView : BaseView<GiftLuckyRouletteRewardView>
{
    public const int ItemCount = 10;

    private const float Interval = 0.15f, FastTurn = 0.5f;

    [Child] private Button btn_ok, btn_again;
    [Child("price")] private Label rouletteNum;
    [Child("linshi")] private Label linshiNum;
    [Child("icon/{0}", ItemCount)] private ItemContainer[] list_items;
    [Child("pic2")] private RotationTween pic2tr;

    private List<PGoodsSimple> reward = [];
    private bool canClose;

    public override string url => "UI/GiftLuckyRoulette/GiftLuckyRouletteRewardView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool IsFullUI => true;
    public override bool isDestroy => true;

    private static PLuckyRoulette pvo => Mode.currRouletteVO ?? new();
    private static GiftLuckyRouletteMode Mode => GiftLuckyRouletteMode.Instance;

    public void OpenView(List<PGoodsSimple> reward)
    {
        this.reward = [.. reward.Take(ItemCount)];
        if (!IsOpened) OpenView();
        else if (isInited) InitItem();
    }

    public void updateTimes()
    {
        rouletteNum.Text = pvo.limit == 0 ? Word("GiftLuckyRouletteRewardView_200") : Word("GiftLuckyRouletteView_300", pvo.count, pvo.sum);
        btn_again.isEnabled = pvo.limit == 0 || pvo.count >= ItemCount;
    }

    public void CheckItem(int index, Action? callback)
    {
        if (callback == null) return;
        SoundMgr.Instance.PlayUIAudio("3005");
        callback();
    }

    public override void OnReConnect() => CloseView();

    protected override void Init()
    {
        linshiNum.Object.SetActive(pvo.type == GiftLuckyRouletteMode.Linshi_LUNPAN);
        linshiNum.Text = $"{Word("GiftLuckyRouletteRewardView_100")} {pvo.price * ItemCount}";
        btn_again.onClick = _ => DrawAgain();
        btn_ok.onClick = _ =>
        {
            if (canClose) CloseView();
        };
    }

    protected override void HandleAfterOpenView() => InitItem();

    protected override void Fill() => updateTimes();

    protected override void HandleBeforeCloseView()
    {
        foreach (var prize in Enumerable.Reverse(reward)) Mode.AddLog(MeVo.instance.Name ?? "", prize.id, prize.count);
        GiftLuckyRouletteView.Existing?.UpdateRewardLog();
    }

    private void InitItem()
    {
        canClose = false;
        pic2tr.Duration = FastTurn;
        list_items.HideAll();
        new Reveal(Fly) { Flight = Interval, Landed = Land, Done = () => canClose = true }.Play(WhileOpen, reward.Count, lastFirst: true);
    }

    private void Fly(int index)
    {
        list_items[index].FlyToRing(index, ItemCount);
        list_items[index].ShowPrize(reward[index].id, reward[index].count);
    }

    private void Land(int index, Action next)
    {
        list_items[index].Flash();
        next();
    }

    private void DrawAgain()
    {
        if (canClose && GoodsConst.isDiamEnough((ulong)pvo.price * ItemCount, Leave, StoreShopConst.MoneyType.Diamond))
            GiftLuckyRouletteControl.Instance.SendOpenTenRoulette(pvo.id);
    }

    private void Leave()
    {
        CloseView();
        GiftLuckyRouletteView.Existing?.CloseView();
    }
}
