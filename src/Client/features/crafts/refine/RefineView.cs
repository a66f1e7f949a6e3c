namespace com.game.module.Refine;

/// <summary>A place's twelve stars, and what the next one or the next grade costs.</summary>
[InTemplate(AlchemyView.Template, "Refine")]
public sealed partial class RefineView : PlaceTab<RefineView>
{
    [Child] private SceneObject none;
    [Child] private SceneObject showItem;
    [Child("bare")] private SceneObject nothingWorn;
    [Child] private SceneObject arrow;
    [Child("showItem/gold")] private Label gold;
    [Child("showItem/gold/0")] private ItemContainer goldIcon;
    [Child("showItem/rate")] private Label rate;
    [Child("showItem/autoBuy")] private Toggle autoBuy;
    [Child("showItem/automyjz")] private Toggle protect;
    [Child("showItem/useit/{0}", 3)] private ItemContainer[] costSlots;
    [Child("showItem/itemProtec")] private ItemContainer protectSlot;
    [Child("showItem/needLvl")] private Label needLvl;
    [Child] private Label fightpoint;
    [Child] private Button btn;
    [Child] private Button btn_auto;
    [Child] private Button btn_up;
    [Child] private Button btn_stop;
    [Child("stars/{0}", RefineMode.StarsOfAGrade)] private Sprite[] stars;
    [Child] private ItemContainer it1;
    [Child] private ItemContainer it2;
    [Child] private Label reborn;

    private (PGoods Worn, PEquipPos Place)? chosen;

    public override int panelID => UIGuideConst.UI_GUIDE_REFINE;

    private static RefineMode Mode => RefineMode.Instance;

    /// <summary>What keeps a failure from costing a star, as item and count; not every step has it.</summary>
    private uint[]? Protection => chosen is var (_, place) && RefineMode.Step(place.refine + 1)?.goods_hold is [_, _, ..] item ? item : null;

    public void selectEquip(PEquipPos? equipPos, PGoods? goods)
    {
        if (goods == null || equipPos == null) return;
        chosen = (goods, equipPos);
        updateAll();
        updateMyjzItem();
    }

    public override void RegisterUpdateHandler()
    {
        base.RegisterUpdateHandler();
        WhileOpen.Listen(Mode, OnRefined, RefineMode.RefineUpdate);
        WhileOpen.StopWithLink(StopAutoRefine);
    }

    protected override void Init()
    {
        btn.onClick = _ => Begin(isAutomatic: false);
        btn_auto.onClick = _ => Begin(isAutomatic: true);
        btn_stop.onClick = _ => StopAutoRefine();
        btn_up.onClick = _ => RaiseGrade();
        autoBuy.Value = autoBuy.StartsOn = Mode.AutoBuyItem;
        autoBuy.OnChange.Add(() => Mode.AutoBuyItem = autoBuy.Value);
        protect.OnChange.Add(() => UntickIfUnprotected("RefineView_1600"));
    }

    protected override void HandleAfterOpenView()
    {
        goldIcon.Show(GoodsConst.GOLD_GOODS_ID);
        chosen = null;
        autoRefined = null;
        protect.Value = false;
        ChoiceEquip();
        nothingWorn.SetActive(chosen == null);
    }

    protected override void Fill() => ShowCosts();

    protected override void HandleBeforeCloseView()
    {
        autoRefined = null;
        base.HandleBeforeCloseView();
    }

    protected override void OnChosen(PEquipPos? place, PGoods? worn) => selectEquip(place, worn);

    private void ChoiceEquip() => ChoosePiece(static (place, _) => AlchemyMode.Instance.CheckEquiptRefineShowTip(place), chosen?.Worn);

    private void updateAll()
    {
        if (chosen is not var (worn, place)) return;
        var (isTop, isGradeStep) = (RefineMode.IsAtTop(place), RefineMode.IsAtGradeStep(place));
        foreach (var (index, star) in stars.Index()) star.SpriteName = index < RefineMode.LitStars(place) ? "star02" : "star01";
        reborn.Text = place.refineGrade > 0 ? Word("RefineView_2400", place.refineGrade) : "";
        none.SetActive(isTop);
        showItem.SetActive(!isTop);
        protect.Object.SetActive(Protection != null);
        if (isGradeStep) autoBuy.Value = false;
        autoBuy.Object.SetActive(!isGradeStep);
        rate.Object.SetActive(!isGradeStep);
        rate.Text = $"{Math.Max(Mode.GetRate(place.refine + 1) / 100, 1)}%"
            + (Mode.AddRateOf(place.pos) is > 0 and var extra ? ColorUtils.GetColorText(WorkCosts.Plenty, StringUtils.Format("+{0}%", extra / 100f)) : "");
        needLvl.Object.SetActive(isGradeStep);
        needLvl.Text = Word("RefineView_2500", RoleRebornMode.GetRebornAndLv(Mode.LevelForGrade(place)));
        setButton();
        ShowCosts();
        ShowPieces(worn, place);
    }

    private void setButton()
    {
        if (chosen is not var (_, place)) return;
        var canUp = RefineMode.IsAtGradeStep(place) && !RefineMode.IsAtTop(place);
        var refines = !canUp && !RefineMode.IsAtTop(place);
        btn_up.Object.SetActive(canUp);
        btn.Object.SetActive(refines && !isDoingAuto);
        btn_auto.Object.SetActive(refines && !isDoingAuto);
        btn_stop.Object.SetActive(refines && isDoingAuto);
    }

    private void ShowCosts()
    {
        if (chosen is not var (_, place)) return;
        btn_up.isEnabled = Me.Level >= Mode.LevelForGrade(place);
        var cost = Mode.CostOf(place);
        foreach (var (index, slot) in costSlots.Index()) slot.ShowNeed(cost.Items.ElementAtOrDefault(index));
        protectSlot.ShowNeed(Protection);
        gold.Text = cost.Gold == 0 && RefineMode.IsAtGradeStep(place) ? "" : WorkCosts.Gold(cost.Gold, "RefineView_2800");
    }

    private void ShowPieces(PGoods worn, PEquipPos place)
    {
        var (next, isTop) = (place.DeepCopy(), RefineMode.IsAtTop(place));
        next.refine++;
        ShowAt(it1, worn, place);
        ShowAt(it2, worn, next);
        it1.Transform.LocalPosition =
            it1.Transform.LocalPosition with { X = isTop ? arrow.Transform.LocalPosition.X : 2 * arrow.Transform.LocalPosition.X - it2.Transform.LocalPosition.X };
        foreach (var part in (SceneObject[])[it2.Object, arrow, fightpoint.Object]) part.SetActive(!isTop);
        fightpoint.Text = Word("RefineView_2700") + ((long)GoodsConst.CalcEquipFightPoint(worn, next, Me.Level) - GoodsConst.CalcEquipFightPoint(worn, place, Me.Level));
    }

    private static void ShowAt(ItemContainer slot, PGoods worn, PEquipPos place)
    {
        slot.ShowQuietly(worn);
        slot.labelTrans.Object.SetActive(false);
        slot.FindInChild<Label>("refine")!.Text = $" {place.refine}";
        slot.onClick = clicked => EquiptTipsView.Instance.OpenViewByVo(worn, EquiptTipsState.NoBtns, PopupRule.A_AutoRule, clicked, equipPos: place);
    }
}
