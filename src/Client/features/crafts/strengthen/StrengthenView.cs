namespace com.game.module.Strengthen;

/// <summary>A place now and one level on, with the chance and the cost of getting there.</summary>
[InTemplate(AlchemyView.Template, "EquipmentIntensify")]
public sealed partial class StrengthenView : PlaceTab<StrengthenView>
{
    private const string TenThousands = "StrengthenView_1700";

    [Child("info")] private SceneObject info;
    [Child("bare")] private SceneObject nothingWorn;
    [Child("info/equipInfo/icon")] private ItemContainer equipIcon;
    [Child("info/equipInfo/nextIcon")] private ItemContainer nextEquipIcon;
    [Child("info/equipInfo/name")] private Label equipName;
    [Child("info/equipInfo/Sprite")] private SceneObject properSprite;
    [Child("info/equipInfo/Sprite/curPropLabel")] private Label curPropLabel;
    [Child("info/equipInfo/Sprite/nextPropLabel")] private Label nextPropLabel;
    [Child("info/equipInfo/Sprite/curAtk")] private Label curProperty;
    [Child("info/equipInfo/Sprite/nextAtk")] private Label nextProperty;
    [Child("info/equipInfo/Sprite/curStrengthenLvl")] private Label curStrengthenLvl;
    [Child("info/equipInfo/Sprite/nextStrengthenLvl")] private Label nextStrengthenLvl;
    [Child("info/equipInfo/Sprite/rate")] private Label rate;
    [Child("info/equipInfo/Sprite/rateLabel")] private SceneObject rateDesc;
    [Child("info/equipInfo/Sprite/MaxDesc")] private SceneObject MaxDesc;
    [Child("info/consum")] private SceneObject consum;
    [Child("info/consum/gold")] private ItemContainer goldContainer;
    [Child("info/consum/item")] private ItemContainer itemContainer;
    [Child("info/none")] private SceneObject none;
    [Child("info/btnContainer")] private SceneObject container1;
    [Child("info/btnContainer/runs")] private Label runs;
    [Child("info/btnContainer/btn_cer")] private Button btnCer;
    [Child("info/btnContainer/btn_certen")] private Button btn_cer_10;
    [Child("info/btnContainer/btn_auto")] private Button btnAuto;
    [Child("info/btnContainer/btn_stop")] private Button btnStop;
    [Child("info/UpgradeContainer")] private SceneObject container2;
    [Child("info/UpgradeContainer/btn_upgrade")] private Button btnUpgrade;
    [Child("info/UpgradeContainer/reminder")] private Label reminder;
    [Child("info/UpgradeContainer/Lvlreminder")] private Label Lvlreminder;
    [Child("info/autoBuy")] private Toggle autoBuyGo;

    /// <summary>The chosen piece with its place; none while nothing is worn.</summary>
    private (PGoods Worn, PEquipPos Place)? chosen;

    public override int panelID => UIGuideConst.UI_GUIDE_EQUIP;

    private static StrengthenMode Mode => StrengthenMode.Instance;

    public string getLv(int lvl, int grade) => grade < 1 ? $"{lvl}" : Word("StrengthenView_1200", grade, lvl - grade * StrengthenMode.LevelsOfAGrade);

    /// <summary>Shows the stones that the next step takes.</summary>
    public void updateItemCount()
    {
        if (chosen is not var (worn, place)) return;
        var need = Mode.GetStrenItemCost(worn, place);
        if (!GlobalBuffMode.Instance.HavStrengStoneBuff()) itemContainer.ShowNeed(Mode.getUseId(place.stren), (long)need);
        else itemContainer.ShowWith(Mode.getUseId(place.stren), ColorConst.GreenText(Word("StrengthenView_100") + need));
    }

    public override void RegisterUpdateHandler()
    {
        base.RegisterUpdateHandler();
        WhileOpen.Listen<bool>(Mode, StrengthenMode.UPDATE_STREN, DataUpdateStreng);
        WhileOpen.StopWithLink(() => isAuto = false);
    }

    protected override void Init()
    {
        btnCer.onClick = _ => doEquipStren(1);
        btn_cer_10.onClick = _ => onCerClicked_10();
        btnAuto.onClick = _ => onBtnAuto();
        btnStop.onClick = _ => isAuto = false;
        btnUpgrade.onClick = _ => OnUpgrade();
        autoBuyGo.Value = autoBuyGo.StartsOn = Mode.AutoBuyItem;
        autoBuyGo.OnChange.Add(() => Mode.AutoBuyItem = autoBuyGo.Value);
        autoBuyGo.Object.SetActive(false);
    }

    protected override void HandleAfterOpenView()
    {
        chosen = null;
        isAuto = false;
        ChoiceEquip();
        Draw();
    }

    protected override void Fill()
    {
        ShowCosts();
        updateStrenRate();
    }

    protected override void HandleBeforeCloseView()
    {
        base.HandleBeforeCloseView();
        if (Mode.hasStrengthenTask) TaskNavigator.Instance.SetAllTask(false);
    }

    protected override void OnChosen(PEquipPos? place, PGoods? worn)
    {
        if (worn == null || place == null) return;
        if (place != chosen?.Place) isAuto = false;
        chosen = (worn, place);
        Draw();
    }

    private void ChoiceEquip() => ChoosePiece(static (place, worn) => AlchemyMode.Instance.checkEquipCanStrenOrUp(worn, place), chosen?.Worn);

    private void Draw()
    {
        info.SetActive(chosen != null);
        nothingWorn.SetActive(chosen == null);
        if (chosen is not var (worn, place)) return;
        var (isTop, breaksThrough) = (Mode.IsStrenMax(place.stren), BreaksThrough(place));
        var next = place.DeepCopy();
        next.stren++;
        ShowAt(equipIcon, worn, place);
        ShowAt(nextEquipIcon, worn, isTop ? place : next);
        equipName.Text = GoodsNames.Coloured(worn.goodsId);
        curPropLabel.Text = nextPropLabel.Text = GoodsConst.GetEquipPropertyName(worn.goodsId, true) + "：";
        curProperty.Text = $"+{Mode.GetStrenProperty(worn, place)}";
        nextProperty.Text = $"+{Mode.GetNextStrenProperty(worn, place)}";
        curStrengthenLvl.Text = $"{place.stren}";
        nextStrengthenLvl.Text = $"{next.stren}";

        if (breaksThrough) isAuto = false;
        properSprite.SetActive(!isTop && !breaksThrough);
        container1.SetActive(!isTop && !breaksThrough);
        container2.SetActive(breaksThrough);
        consum.SetActive(!isTop);
        none.SetActive(isTop);
        reminder.Text = Word("StrengthenView_1400", place.stren / StrengthenMode.LevelsOfAGrade, 1);
        Lvlreminder.Text = Word("StrengthenView_1500", $" {place.stren}", place.stren + StrengthenMode.LevelsOfAGrade);
        ShowCosts();
        updateStrenRate();
    }

    private void ShowCosts()
    {
        if (chosen is not var (worn, place)) return;
        if (!BreaksThrough(place))
        {
            goldContainer.ShowWith(GoodsConst.GOLD_GOODS_ID, GoodsConst.GetItemVO(GoodsConst.GOLD_GOODS_ID).getNumStr(Mode.GetStrenGoldCost(worn, place)));
            runs.Text = Mode.GoldForRun(worn, place) is > 0 and var run
                ? Word("StrengthenView.Runs", Mode.GetStrenGoldCost10(worn, place), StringUtils.Short(Math.Min(Me.gold, run))) : "";
            updateItemCount();
        }
        else if (Mode.GetUpCost(place) is [[_, var gold], [var material, var count], ..])
        {
            goldContainer.ShowGold((ulong)gold, TenThousands);
            itemContainer.ShowNeed((uint)material, count);
            btnUpgrade.isEnabled = place.stren < Me.Level;
        }
    }

    private void updateStrenRate()
    {
        if (chosen is not var (_, place)) return;
        MaxDesc.SetActive(IsAtLimit);
        rate.Object.SetActive(!IsAtLimit);
        rateDesc.SetActive(!IsAtLimit);
        var usual = Math.Max(1, Mode.GetRate(place) / 100);
        var extra = place.strenRate + GlobalBuffMode.Instance.GetStrengthenRateAdd(usual);
        rate.Text = usual + extra >= 100 ? "[6cd000]100%[-]" : StringUtils.Format(extra > 0 ? "[291e1c]{0}% [-][6cd000]+ {1}%[-]" : "[291e1c]{0}%[-]", usual, extra);
    }

    private static bool BreaksThrough(PEquipPos place) => Mode.IsUp(place) && !Mode.IsStrenMax(place.stren);

    private static void ShowAt(ItemContainer slot, PGoods worn, PEquipPos place)
    {
        slot.Show(worn);
        slot.setEquipPos(place);
        slot.GoodsInfo = worn; // again, for the level of this record
        slot.setEquipEffect(place);
    }
}
