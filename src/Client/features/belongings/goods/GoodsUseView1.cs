namespace com.game.module.Goods;

/// <summary>Help for a hard fight: inspiration that is bought on the spot, or a draught that brings more experience.</summary>
public sealed partial class GoodsUseView1 : WindowView<GoodsUseView1>
{
    private const int Kinds = 2, MostTimes = 5;
    private const uint goodsId_one = 101030, goodsId_half = 101031, ExpBuff = 400100;
    private const float intervalTime = 0.5f;

    private static readonly uint[] Draughts = [goodsId_one, goodsId_half];

    [Child] private SceneObject guwu, exp;
    [Child("guwu/Grid/toggle{0}", Kinds, From = 1)] private Toggle[] kinds;
    [Child("guwu/toggleAuto")] private Toggle toggleAuto;
    [Child("guwu/btn_guwu")] private Button btn_guwu;
    [Child("guwu/btn_guwus")] private Button btn_guwus;
    [Child("exp/Grid/item{0}", Kinds, From = 1)] private SceneObject[] draughts;

    /// <summary>The kind of fight, under which the player's choice of buying by itself is kept.</summary>
    private string str = "";

    private GuWuVO? guWuVo;
    private bool isguwu;
    private double nextClick;

    public override string url => "UI/GoodsUseView/GoodsUseView1.assetbundle";
    public override bool IsShowMoney => true;

    /// <summary>For inspiration.</summary>
    public void OpenView(GuWuVO vo, string str)
    {
        guWuVo = vo;
        this.str = str;
        isguwu = true;
        base.OpenView();
    }

    /// <summary>For the draughts.</summary>
    public override void OpenView()
    {
        isguwu = false;
        base.OpenView();
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(MapMode.Instance, DataHandlerParm);

    public void DataHandlerParm(object sender, int code, object? param)
    {
        if (code != MapMode.UPDATE_GUWU_INFO || param is not GuWuVO state) return;
        guWuVo = state;
        MapMode.Instance.hurtAdd = (uint)state.list.Sum(static kind => kind.hurtAdd);
        ShowTimes();
        if (IsFull(1) && IsFull(2)) CloseView();
        else if (IsFull(1) || IsFull(2)) ChooseOpenKind();
    }

    protected override void Init()
    {
        btn_guwu.onClick = _ => Inspire(checksLimit: true);
        btn_guwus.onClick = _ => Inspire(checksLimit: false);
        toggleAuto.OnChange.Add(() =>
        {
            if (isguwu) LocalVarManager.SetBool(str, toggleAuto.Value);
        });
        foreach (var (kind, price) in kinds.Zip(MapParser.Instance.MapVo?.embrave ?? []))
            kind.FindInChild<Label>("Label")!.Text =
                Word("GoodsUseView_500", price[2], StoreShopConst.getMoneyNameByMoneyType((StoreShopConst.MoneyType)price[1]));
        foreach (var (card, goodsId) in draughts.Zip(Draughts))
        {
            card.Get<ItemContainer>("ic")!.Show(goodsId);
            card.Get<Label>("name")!.Text = GoodsNames.Coloured(goodsId);
            card.Get<Button>("btn_use")!.onClick = _ => OfferDraught(goodsId);
        }
    }

    protected override void HandleAfterOpenView()
    {
        guwu.SetActive(isguwu);
        exp.SetActive(!isguwu);
        if (!isguwu) return;
        toggleAuto.Value = LocalVarManager.GetInt(str) == 1;
        ChooseOpenKind();
        ShowTimes();
    }

    private int Times(int kind) => guWuVo?.list.Find(bought => bought.id == kind)?.num ?? 0;

    private bool IsFull(int kind) => Times(kind) >= MostTimes;

    private void ChooseOpenKind()
    {
        if (!IsFull(1)) kinds[0].Value = true;
        else if (!IsFull(2)) kinds[1].Value = true;
    }

    private void ShowTimes()
    {
        for (var kind = 1; kind <= Kinds; kind++)
            kinds[kind - 1].FindInChild<Label>("num")!.Text =
                Word("GoodsUseView_100", IsFull(kind) ? ColorConst.RedText($"{Times(kind)}") : ColorConst.GreenText($"{Times(kind)}"));
    }

    private void Inspire(bool checksLimit)
    {
        if (Clock.Time < nextClick) return;
        nextClick = Clock.Time + intervalTime;
        var kind = Array.FindIndex(kinds, static toggle => toggle.Value) + 1;
        if (kind == 0 || MapParser.Instance.MapVo is not { } map) return;
        if (checksLimit && IsFull(kind)) MessageManager.Show(Word("GoodsUseView_200"));
        else MapControl.Instance.RequestGuWu(map.id, (uint)kind);
    }

    protected override void Fill()
    {
        foreach (var (card, goodsId) in draughts.Zip(Draughts))
        {
            var count = GoodsMode.Instance.GetPGoodsByGoodsId(goodsId)?.count ?? 0;
            card.Get<Label>("num")!.Text = (count > 0 ? ColorConst.GreenText($"{count}") : ColorConst.Red2Text("0")) + ColorConst.Color1Text("/1");
        }
    }

    private void OfferDraught(uint goodsId)
    {
        if (MeVo.instance.FindtBuffAll(static buff => buff.id == ExpBuff && VoUtils.IsGlobalBuff(buff.buffVo)).Count > 0)
            WhileOpen.Ask(Word("GoodsUseView_700"), () => Drink(goodsId));
        else Drink(goodsId);
    }

    private static void Drink(uint goodsId)
    {
        if (GoodsMode.Instance.GetPGoodsByGoodsId(goodsId) is { count: > 0 } draught) GoodsControl.Instance.UseGoods(draught.id);
        else GoodsGuideToGetView.Instance.OpenTheView(goodsId);
    }
}
