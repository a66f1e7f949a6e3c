using static com.game.module.StarSoul.SoulStarMode;

namespace com.game.module.StarSoul;

/// <summary>What sets refining, enchanting and carving apart: the names of their buttons, and the keys of their words.</summary>
/// <param name="Command">With the material's id, it names the question whether to buy.</param>
/// <param name="Unfit">For a soul on which the work cannot be done: at a single try, at the start of a run (none lets it start), and during one.</param>
public sealed record SoulWork(int Rules, string Once, string Auto, string Command, string Running, string Idle, (string Once, string? Start, string Run) Unfit);

/// <summary>A tab that works on the chosen soul for a material: once, or again and again, each try after the outcome of the last.</summary>
public abstract partial class SoulWorkTab(SoulWork work) : SoulStarTab(work.Rules)
{
    private const float BetweenTries = 0.2f;

    [Child] private SceneObject infoPanel;
    [Child] private SceneObject none;
    [Child] private Button btn_get;
    [Child("infoPanel/soulName")] private Label soulName;
    [Child("infoPanel/grid")] private Grid starGrid;
    [Child("infoPanel/grid/star{0}", SOUL_STAR_MAX, From = 1)] private SceneObject[] stars;
    [Child("infoPanel/curBaseAttr")] private Label curBaseAttr;
    [Child("infoPanel/nextBaseAttr")] private Label nextBaseAttr;
    [Child("infoPanel/attachAttr")] private RowList attachAttr;
    [Child("infoPanel/bottom")] private SceneObject bottom;
    [Child("infoPanel/bottom/icon1")] private Sprite materialIcon;
    [Child("infoPanel/bottom/stoneNum")] private Label stoneNum;
    [Child("infoPanel/bottom/autoBuy")] private Toggle autoBuy;

    protected Button once = null!, auto = null!;
    protected PGoods? goods;

    /// <summary>The run is on; one of its tries awaits its outcome.</summary>
    protected bool b_IsAuto, b_IsSend;

    private float f_AutoTime;

    /// <summary>The attribute's name and its amount.</summary>
    protected virtual string BaseLine => "{0}：+{1}";

    public override void updateView(object? data)
    {
        goods = data as PGoods;
        infoPanel.SetActive(goods != null);
        none.SetActive(goods == null);
        btn_get.SetActive(goods == null);
        if (goods != null) onSelect(goods);
        else once.SetActive(RedDots.Node, false);
    }

    public virtual void onSelect(PGoods goods) => ShowInfo(goods);

    public override void Show()
    {
        b_IsAuto = false;
        base.Show();
    }

    /// <summary>One step of the run; the window takes it.</summary>
    public void UpdateAutoRefine()
    {
        if (!b_IsAuto) b_IsSend = false;
        else
        {
            if ((f_AutoTime -= Clock.Delta) > 0) return;
            f_AutoTime = BetweenTries;
            if (!b_IsSend) Try(isRun: true);
        }
        auto.label!.Text = Word(b_IsAuto ? work.Running : work.Idle);
        once.SetActive(!b_IsAuto);
    }

    /// <summary>Whether there is anything to be done on it.</summary>
    protected abstract bool Fits(PGoods soul);

    /// <summary>What one try takes: an item id and a count, and gold.</summary>
    protected abstract (uint[] Material, uint Gold)? CostOf(PGoods soul);

    protected abstract string NextOf(PGoods soul, string attribute, int perLevel);

    /// <summary>The request of a try as it is meant now. It is told whether to buy what is missing.</summary>
    protected abstract Action<bool> Request(PGoods soul, bool isRun);

    protected abstract void RanOut(uint material);

    protected override void Init()
    {
        base.Init();
        once = FindInChild<Button>(work.Once)!;
        auto = FindInChild<Button>(work.Auto)!;
        once.onClick = _ => Try(isRun: false);
        btn_get.onClick = static _ => GoodsGuideToGetView.Instance.OpenTheView(GoodsConst.SOULSTAR);
        auto.onClick = _ =>
        {
            if (!b_IsAuto && goods != null && !Fits(goods) && work.Unfit.Start is { } refusal) MessageManager.ShowError(Word(refusal));
            else b_IsAuto = !b_IsAuto;
        };
    }

    protected override void OnRegiest()
    {
        WhileOpen.Listen(Mode, (_, code, data) =>
        {
            if (goods != null) OnOutcome(goods, code, data);
        });
        WhileOpen.Listen(GoodsMode.Instance, () =>
        {
            if (goods != null) ShowInfo(goods);
        }, GoodsMode.UPDATE_GOODS);
        WhileOpen.StopWithLink(() => b_IsAuto = false);
    }

    protected virtual void OnOutcome(PGoods shown, int code, object? data)
    {
        if (code is UPDATE_SOUL_STAR_BAG or UPDATE_SOUL_AUTO_STOP) b_IsSend = false;
        if (code == UPDATE_SOUL_AUTO_STOP) b_IsAuto = false;
    }

    protected virtual void ShowInfo(PGoods soul)
    {
        soulName.Text = Mode.GetSoulName(soul);
        foreach (var (index, star) in stars.Index()) star.SetActive(index < soul.Stars);
        starGrid.Reposition();
        var (type, perLevel) = StarSoulFacts.GiftOf(soul.goodsId);
        curBaseAttr.Text = StringUtils.Format(BaseLine, VoUtils.GetRoleAttr(type), Mode.Carved(soul.goodsId, soul.Soul.smeltLvl, soul.Soul.carveColor));
        nextBaseAttr.Text = NextOf(soul, VoUtils.GetRoleAttr(type), perLevel);
        ShowLines(attachAttr, Mode.getSmeltPropDesc(soul), SmeltSlots);
        ShowCost(Fits(soul) ? CostOf(soul) : null);
    }

    private void ShowCost((uint[] Material, uint Gold)? cost)
    {
        bottom.SetActive(cost != null);
        once.SetActive(RedDots.Node, cost is var (material, gold) && IsWellStocked(material, gold));
        if (cost?.Material is not [var item, var need, ..]) return;
        var have = Holdings.Count(item);
        materialIcon.SetItemIcon(StarSoulFacts.RowOf(item)?.icon ?? 0);
        stoneNum.Text = $"{(have >= need ? "[279800]" : "[ff0000]")}{have}[-][4e321e]/{need}[-]";
    }

    /// <summary>A run is off from here until its request has gone, which may be after a question.</summary>
    private void Try(bool isRun)
    {
        if (isRun) b_IsAuto = false;
        if (goods == null) return;
        if (!Fits(goods))
        {
            MessageManager.ShowError(Word(isRun ? work.Unfit.Run : work.Unfit.Once));
            return;
        }
        if (CostOf(goods)?.Material is not [var item, var need, ..]) return;
        var request = Request(goods, isRun);
        if (Holdings.Count(item) >= need) Send(autoBuy.Value);
        else if (autoBuy.Value) MallMode.Instance.ShowAutoBuyView(item, work.Command + item, true, () => Send(true));
        else if (isRun) RanOut(item);
        else GoodsGuideToGetView.Instance.OpenTheView(item);

        void Send(bool buysMissing)
        {
            if (isRun) b_IsAuto = b_IsSend = true;
            request(buysMissing);
        }
    }
}
