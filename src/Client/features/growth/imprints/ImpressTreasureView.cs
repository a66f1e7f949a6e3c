namespace com.game.module.FightAwake;

/// <summary>Draws imprints for tickets, and now and then for nothing. It stays out of sight until the server has told what there is.</summary>
public sealed partial class ImpressTreasureView : BaseView<ImpressTreasureView>
{
    /// <summary>A guided player is led on this long after a draw.</summary>
    private const float GuidedLook = 5;

    /// <summary>A price beside it moves the caption of the single draw to the left.</summary>
    private const float BesidePrice = -18.1f;

    [Child] private Button btn_one, btn_ten;
    [Child("ScrollView/Grid")] private RowList rewards;
    [Child("btn_one/label")] private Label once;
    [Child] private Sprite icon1, icon2;
    [Child("icon1/label")] private Label costSingle;
    [Child("icon2/label")] private Label costTen;
    [Child] private Label timeLabel, numLabel;
    [Child("numLabel/label")] private Label caption;
    [Child("numLabel/icon")] private Sprite ticketIcon;

    private bool isGuide;

    public override string url => "UI/FightAwake/ImpressTreasure.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool isDestroy => true;

    private static ImpressMode Mode => ImpressMode.Instance;
    private static PImprintFind? Pool => Mode.ImpressFindList.FirstOrDefault();
    private static bool IsFree => Mode.nextFreeTime <= 0;
    private static int Tickets => GoodsMode.Instance.getGoodsCountInBag(GoodsConst.IMPRESS_TICKET);

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, Reveal, ImpressMode.UPDATE_BUY_LIST);
        WhileOpen.Listen(Mode, OnDrawn, ImpressMode.UPDATE_BUY);
    }

    protected override void Init()
    {
        btn_one.onClick = _ => Draw(IsFree ? ImpressControl.FreeDraw : ImpressControl.OneDraw, IsFree ? 0 : Pool?.costSingle);
        btn_ten.onClick = _ => Draw(ImpressControl.TenDraws, Pool?.costTen);
    }

    protected override void AskServer() => ImpressControl.Instance.GetImprintActivity();

    protected override void HandleAfterOpenView()
    {
        isGuide = false;
        gameObject!.SetActive(false);
        WhileOpen.Every(1, Tick);
    }

    private void Reveal()
    {
        gameObject!.SetActive(true);
        rewards.Show(Pool?.reward ?? [], static (row, reward) =>
        {
            row.Get<ItemContainer>("icon").Show(reward.id);
            var (name, color) = (row.Get<Label>("name"), GoodsConst.GetColor(reward.id));
            name.Text = GoodsNames.Plain(reward.id);
            name.Color = color == ColorConst.WHITE_COLOR ? ColorConst.Color4_color : color;
        });
        rewards.ScrollToStartIfNew();
    }

    protected override void Fill()
    {
        if (Pool is not { } pool) return;
        icon1.Object.SetActive(!IsFree);
        once.Text = Word(IsFree ? "ImpressTreasureView_300" : "ImpressTreasureView_400");
        once.Transform.LocalPosition = new(IsFree ? 0 : BesidePrice, 1, 0);
        costSingle.Text = $"{pool.costSingle}";
        costTen.Text = $"{pool.costTen}";
        numLabel.Text = $"{Tickets}";
        foreach (var icon in (ReadOnlySpan<Sprite>)[icon1, icon2, ticketIcon]) icon.ShowIconOf(pool.costGoods);
        caption.Text = $"{Word("ImpressTreasureView_1000")}{GoodsNames.Plain(pool.costGoods)}: ";
        if (IsFree) timeLabel.Text = $"[09C600]{Word("ImpressTreasureView_700")}[-]";
        else ShowWait("ImpressTreasureView_800", "ImpressTreasureView_900");
    }

    private void ShowWait(string until, string what) =>
        timeLabel.Text = $"[FF0001]{TimeUtil.GetTimeDdHhmm((int)Mode.nextFreeTime)}[-][5b3818]{Word(until)}[-][FF0001]{Word(what)}[-]";

    private void Tick()
    {
        isGuide |= GuideModel.Instance.IsShowGuide;
        if (IsFree) return;
        Mode.nextFreeTime--;
        if (IsFree) Fill();
        else ShowWait("ImpressTreasureView_100", "ImpressTreasureView_200");
    }

    private void Draw(uint type, uint? cost)
    {
        if (Pool is not { } pool) return;
        if (Tickets < cost)
        {
            GoodsGuideToGetView.Instance.OpenTheView(GoodsConst.IMPRESS_TICKET);
            return;
        }
        isGuide |= GuideModel.Instance.IsShowGuide;
        ImpressControl.Instance.GetImprintDraw(pool.id, type);
    }

    private void OnDrawn()
    {
        if (isGuide) WhileOpen.After(GuidedLook, CloseView);
    }
}
