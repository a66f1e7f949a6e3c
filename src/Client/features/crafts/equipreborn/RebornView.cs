namespace com.game.module.EquipReborn;

/// <summary>Two slots for like pieces, the choice between their attributes, and what will remain.</summary>
[InTemplate(AlchemyView.Template, "Reborn")]
public sealed partial class RebornView : WorkTab<RebornView>
{
    private const int MainTakenOut = 1, SecondTakenOut = 2, Sent = 3;

    [Child] private ItemContainer item1;
    [Child] private ItemContainer item2;
    [Child] private ItemContainer item3;
    [Child] private Button rm1;
    [Child] private Button rm2;
    [Child("btn_up")] private Button btnUp;
    [Child("exp")] private ProgressBar sliderExp;
    [Child("exp/label")] private Label labExp;
    [Child("gold/num")] private Label labGold;
    [Child("bg/plan")] private Label labRebornPlan;
    [Child("chb_left")] private Toggle ckb_left;
    [Child("chb_left/label")] private Label left_desc;
    [Child("chb_right")] private Toggle ckb_right;
    [Child("chb_right/label")] private Label right_desc;
    [Child("bg/desc")] private SceneObject lbl_desc;

    private PGoods? main, second;
    private ulong price;

    public override int panelID => UIGuideConst.UI_GUIDE_REBORN;

    private PGoods? Preview => main != null && second != null ? RebornMode.Instance.TryReborn(main, second) : null;

    /// <summary>Into the first free slot; tells whether there was one.</summary>
    public bool SetItem(uint goodsId, uint id)
    {
        if (second != null || GoodsConst.GetEquipPGoodsInfoById(id) is not { } piece) return false;
        (main == null ? left_desc : right_desc).Text = GoodsConst.getEquipAttrStr(piece);
        if (main == null) Picker.ChangeFromGoodsId(goodsId);
        (main, second) = main == null ? (piece, null) : (main, piece);
        lbl_desc.SetActive(second != null);
        Draw();
        return true;
    }

    public void RemoveItem1()
    {
        main = second = null;
        Picker.ReLoad(false);
        resetAttr(MainTakenOut);
        Draw();
    }

    public void RemoveItem2()
    {
        second = null;
        Picker.ReLoad(isLoadData: main != null);
        if (main != null)
        {
            Picker.ChangeFromGoodsId(main.goodsId);
            Picker.UpdateCurItem(main);
        }
        resetAttr(SecondTakenOut);
        Draw();
    }

    public void Reborn()
    {
        if (main == null || second == null) return;
        if (!ckb_left.Value && !ckb_right.Value) Say("RebornView_600");
        else if (GoodsConst.isGoldEnough(price, null))
            RebornControl.Instance.Reborn(main.id, second.id, (byte)(ckb_left.Value ? 1 : 2));
    }

    public void resetAttr(int removeId)
    {
        if (removeId == MainTakenOut) left_desc.Text = "";
        if (removeId == Sent && ckb_right.Value) left_desc.Text = right_desc.Text;
        right_desc.Text = "";
        clearSelectPro();
        lbl_desc.SetActive(false);
    }

    public void clearSelectPro() => ckb_left.Value = ckb_right.Value = false;

    /// <summary>For a script that gives reforging a price and steps of its own.</summary>
    public void SetExp(ulong gold, uint exp, uint transExp)
    {
        sliderExp.Object.SetActive(gold != 0);
        (labExp.Text, sliderExp.Value) = gold == 0 ? ("", 0) : ($"{transExp}/{exp}", exp == 0 ? 0 : (float)transExp / exp);
        updateGold(gold);
    }

    // Scripts know these three; each shows anew what lies in the slots.
    public void SetExp() => Draw();
    public void SetItem3() => Draw();
    public void InitRebornOther() => Draw();

    public void updateGold(ulong gold)
    {
        price = gold;
        labGold.Text = $"{gold}";
        labGold.Color = Me.gold >= gold ? ColorConst.WHITE_COLOR : ColorConst.RED_COLOR;
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen<uint>(RebornMode.Instance, RebornMode.UPDATE_REBORN, OnResult);

    protected override void Init()
    {
        item1.onClick = clicked => OnItemTips(clicked, item1);
        item2.onClick = clicked => OnItemTips(clicked, item2);
        item3.onClick = clicked => OnItem3Tips(clicked, item3);
        rm1.onClick = _ => RemoveItem1();
        rm2.onClick = _ => RemoveItem2();
        btnUp.onClick = _ => Reborn();
    }

    protected override void HandleAfterOpenView()
    {
        RemoveItem1();
        Picker.OpenView(gameObject!, SimpleBagState.BAG_STAR_BODY, BagSelectCallBack, ShowRule,
            showArrowRule: showArrowRule, wanted: Word("RebornView.Wanted"), sources: GearSources.Orange);
    }

    protected override void HandleBeforeCloseView()
    {
        RemoveItem1();
        Picker.CloseView();
    }

    /// <summary>What has been used up leaves its slot, even if the answer was lost.</summary>
    protected override void Fill()
    {
        if (main == null) return;
        if (GoodsConst.GetEquipPGoodsInfoById(main.id) is not { } now) RemoveItem1();
        else if (second != null && GoodsConst.GetEquipPGoodsInfoById(second.id) == null)
        {
            main = now;
            left_desc.Text = GoodsConst.getEquipAttrStr(now);
            RemoveItem2();
        }
    }

    private void Draw()
    {
        foreach (var (slot, piece) in (ReadOnlySpan<(ItemContainer, PGoods?)>)[(item1, main), (item2, second), (item3, Preview)])
        {
            slot.ShowQuietly(piece);
            slot.SetActive("label", piece == null);
        }
        ckb_left.Object.Find("hint")!.SetActive(left_desc.Text == "");
        ckb_right.Object.Find("hint")!.SetActive(right_desc.Text == "");
        rm1.Object.SetActive(main != null);
        rm2.Object.SetActive(second != null);
        if (main == null) SetExp(0, 0, 0);
        labRebornPlan.Text = (Preview ?? main)?.equip is not [var shown, ..] ? Word("RebornView_400")
            : shown.transLvl == 0 ? Word("RebornView_300") : Word("RebornView_200", shown.transLvl);
    }

    private void OnResult(uint remaining)
    {
        resetAttr(Sent);
        main = main?.id == remaining ? GoodsConst.GetEquipPGoodsInfoById(remaining) : null;
        if (main == null) RemoveItem1();
        else RemoveItem2();
        OnItemTips(item1.Object, item1);
    }

    public void OnItem3Tips(SceneObject clicked, ItemContainer item)
    {
        if (Preview is not { } result) return;
        result.equip[0].appraiseAttr = (ckb_right.Value ? second : main)!.equip[0].appraiseAttr;
        OpenTip(result, clicked);
    }

    public void OnItemTips(SceneObject clicked, ItemContainer item)
    {
        var isMain = item == item1;
        if ((isMain ? main : second) is not { } piece) return;
        EquiptTipsView.Instance.AddFuncBtns(Word("RebornView_100"), _ =>
        {
            EquiptTipsView.Instance.CloseView();
            if (isMain) RemoveItem1(); else RemoveItem2();
        });
        OpenTip(piece, clicked);
    }

    private static void OpenTip(PGoods piece, SceneObject beside) =>
        EquiptTipsView.Instance.OpenViewByVo(piece, EquiptTipsState.FuncBtns, PopupRule.A_AutoRule, beside);
}
