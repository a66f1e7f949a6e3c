namespace com.game.module.Compose;

/// <summary>Asks whose hidden attributes a composed piece is to keep, and recommends the strongest.</summary>
public sealed partial class ComposeSelect : WindowView<ComposeSelect>
{
    private const int Columns = 3, MostLines = 5;

    [Child("Grid")] private Grid grid;
    [Child("Grid/{0}", Columns, From = 1)] private Toggle[] togs;
    [Child("btn_cancel")] private Button cancel;
    [Child("btn_sure")] private Button sure;
    private List<PGoods> list = [];

    public override string url => "UI/Alchemy/Compose/ComposeSelect.assetbundle";

    public void OpenView(List<PGoods> list)
    {
        this.list = list;
        OpenView();
    }

    /// <summary>What wearing the piece would change.</summary>
    public void UpdatePower(PGoods pgoods, Label power, Sprite sp2)
    {
        var then = VoUtils.GetEquiptVo(pgoods)?.job == MeVo.instance.job ? (long)GoodsMode.Instance.GetUpdateEquipFight(pgoods.id) : 0;
        var gain = then - (long)MeVo.instance.FightPoint;
        power.Object.SetActive(then != 0);
        (power.Text, sp2.SpriteName) = gain > 0 ? (WorkCosts.Plenty + gain, "zhiyin_2") : (WorkCosts.Lacking + -gain, "zhiyin_3");
        sp2.Transform.LocalEuler = new(0, 0, gain > 0 ? 90 : -90);
    }

    protected override void Init()
    {
        cancel.onClick = _ => CloseView();
        sure.onClick = _ => Confirm();
    }

    protected override void HandleAfterOpenView()
    {
        var best = togs.Select((column, index) => (Column: column, Power: Fill(column, list.ElementAtOrDefault(index)))).MaxBy(static filled => filled.Power).Column;
        grid.Reposition();
        best.SetActive("value/tuijian", true);
        best.Value = best.StartsOn = true;
    }

    /// <summary>There is nothing to choose without the pieces.</summary>
    protected override void Fill()
    {
        if (list.Exists(static piece => GoodsConst.GetEquipPGoodsInfoById(piece.id) == null)) CloseView();
    }

    /// <summary>Tells what the attributes are worth.</summary>
    private static uint Fill(Toggle column, PGoods? piece)
    {
        column.Object.SetActive(piece != null && IdentifyPGoods.IsIdentify(piece));
        if (!column.Object.ActiveSelf) return 0;
        var attrs = piece!.equip[0].appraiseAttr;
        column.FindInChild<Label>("value")!.Text = GoodsConst.getEquipAttrValue(attrs);
        column.FindInChild<Label>("value/Name")!.Text = GoodsConst.getEquipAttrName(attrs);
        for (var line = 1; line <= MostLines; line++) column.SetActive($"bg/{line}", line <= attrs.Count);
        var sums = attrs.AggregateBy(static attr => (PropertyConst)attr.type, 0, static (sum, attr) => sum + (int)attr.val).ToDictionary();
        return GoodsConst.CalcFightPoint(sums, VoUtils.getAttType(VoUtils.GetEquiptVo(piece)!.job), MeVo.instance.Level);
    }

    private void Confirm()
    {
        var selectIndex = Array.FindIndex(togs, static column => column.Object.ActiveSelf && column.Value) + 1;
        if (selectIndex == 0)
        {
            MessageManager.Show(Word("ComposeSelect_100"));
            return;
        }
        CloseView();
        ComposeControl.Instance.RequestCompose(list, (byte)selectIndex, GoodsConst.REPOS_BAG);
    }
}
