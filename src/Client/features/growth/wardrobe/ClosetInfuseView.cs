namespace com.game.module.Wardrobe;

/// <summary>Raises all enchantments of a look by a little. The dearer the way of paying, the more.</summary>
[InTemplate(RoleView.Template, "Closet/1/panel/guanzhu")]
public sealed partial class ClosetInfuseView : BaseView<ClosetInfuseView>
{
    private const int Ways = 4;

    [Child("power")] private Label labelFightPoint;
    [Child("range")] private Label labelRate;
    [Child("rows/{0}/name", LookRules.Enchantments)] private Label[] names;
    [Child("rows/{0}/value", LookRules.Enchantments)] private Label[] values;
    [Child("rows/{0}/rate", LookRules.Enchantments)] private Label[] rates;
    [Child("togs/{0}", Ways, From = 1)] private Toggle[] togs;
    [Child("togs/{0}/value", Ways, From = 1)] private Label[] prices;
    [Child("togs/4/icon")] private Sprite itemIcon;
    [Child] private Button btn_infuse;

    private uint fashionId;

    public override ViewType viewType => ViewType.CityView;
    public override int panelID => ClosetMode.InfuseGate;

    private static ClosetMode Mode => ClosetMode.Instance;
    private PWardrobe? data => Mode.getMyWardrobe(fashionId);
    private PWardrobePourCost? ChosenWay => Mode.ListInfuseCostInfo?.ElementAtOrDefault(Array.FindIndex(togs, static toggle => toggle.Value));

    public void OpenView(uint fashionId)
    {
        this.fashionId = fashionId;
        OpenView();
    }

    public void UpdateInfo()
    {
        ShowGains(null);
        Fill();
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, DataUpdatedWithParam);

    protected override void Init()
    {
        btn_infuse.onClick = _ => onInfuse();
        foreach (var toggle in togs) toggle.OnChange.Add(ShowRange);
    }

    protected override void AskServer() => ClosetControl.Instance.GetCostInfo();

    protected override void HandleAfterOpenView() => ShowGains(null);

    protected override void Fill()
    {
        setFashionProperty();
        setInfuseCostInfo();
    }

    private void DataUpdatedWithParam(object sender, int code, object? param)
    {
        if (code == ClosetMode.UPDATE_INFUSE && param is Tuple_Old<uint, List<ushort>> infusion && infusion.item1 == fashionId) ShowGains(infusion.item2);
    }

    /// <param name="gains">Of the last infusion; none at the opening.</param>
    private void ShowGains(List<ushort>? gains)
    {
        for (var i = 0; i < rates.Length; i++)
            rates[i].Text = data == null || i >= data.enchantAttr.Count ? "" : gains == null ? "[FF0001]0[-]" : $"[09C600]{gains.ElementAtOrDefault(i) * 0.01:F2}%[-]";
    }

    private void setFashionProperty()
    {
        labelFightPoint.Text = Word("ClosetInfuseView_100") + Mode.GetFightPoint(data);
        for (var i = 0; i < names.Length; i++)
            (names[i].Text, values[i].Text) = data is { } look && i < look.enchantAttr.Count
                ? (Mode.GetFumoAttrDesc(look.enchantAttr[i]),
                    $"[009CED]+{look.InfusedAt(i)}[-][09C600]（{look.RateAt(i) * 100:F2}%）[-]")
                : ("", "");
    }

    private void setInfuseCostInfo()
    {
        foreach (var (label, way) in prices.Zip(Mode.ListInfuseCostInfo ?? []))
            if (label == prices[^1]) ShowItemCost(label, way);
            else label.Text = $"{way.num}";
        ShowRange();
    }

    private void ShowItemCost(Label label, PWardrobePourCost way)
    {
        var own = Holdings.Count(way.goodsId);
        itemIcon.SetItemIcon(BaseDataMgr.instance.getGoodsVo(way.goodsId)?.icon ?? 0);
        label.Text = $"{(own < way.num ? "[FF0001]" : "[09C600]")}{own}[-][5b3818]/{way.num}[-]";
    }

    private void ShowRange() => labelRate.Text = ChosenWay is { } way ? $"{way.min / 100f}%~{way.max / 100f}%" : "";

    private void onInfuse()
    {
        if (ChosenWay is { type: LookRules.InfusedByItem } way && Holdings.Count(way.goodsId) < way.num) GoodsGuideToGetView.Instance.OpenTheView(way.goodsId);
        else if (data is not { enchantAttr.Count: > 0 }) MessageManager.Show(Word("ClosetInfuseView_200"));
        else ClosetControl.Instance.Infuse(fashionId, ChosenWay?.type ?? 1);
    }
}
