using static com.game.module.StarSoul.SoulStarMode;

namespace com.game.module.StarSoul;

/// <summary>Carving may give a soul a finer colour, which multiplies its base attribute.</summary>
[InTemplate(SoulStarView.Template, "panel5")]
public sealed partial class SoulStarCarve() : SoulWorkTab(new(UIGuideConst.UI_SOUL_CARVE, "btn_carve", "btn_autocarve", "soul_star_carve",
    Running: "SoulStarCarve_400", Idle: "SoulStarCarve_500", Unfit: ("SoulStarCarve_600", "SoulStarCarve_200", "SoulStarCarve_300")))
{
    /// <summary>The row that has the costs for every colour, and the stars of its first entry.</summary>
    private const int CostRow = 1;

    [Child("infoPanel/rate")] private Label rate;
    [Child("infoPanel/item")] private ItemContainer item;

    private static SysStarCarveVo? Finest => CarveRow(Mode.MaxCarveColor);

    public override void onSelect(PGoods goods)
    {
        base.onSelect(goods);
        once.isEnabled = auto.isEnabled = !Fits(goods) || CostOf(goods) != null;
        ShowItem(goods);
    }

    protected override void Init()
    {
        base.Init();
        rate.Text = Word("SoulStarCarve_100", (Finest?.probability ?? 0) / 100);
    }

    protected override bool Fits(PGoods soul) => CarveRow(soul.Soul.carveColor + 1) != null;

    protected override (uint[] Material, uint Gold)? CostOf(PGoods soul) =>
        CarveRow(CostRow)?.cost.ElementAtOrDefault(soul.Stars - SoulStarMode.LeastStars) is [not 0, _, ..] material ? (material, 0) : null;

    protected override string NextOf(PGoods soul, string attribute, int perLevel) =>
        StringUtils.Format(BaseLine, attribute, (int)(Mode.getCarveRate((byte)Mode.MaxCarveColor) * (perLevel * soul.Soul.smeltLvl)));

    protected override Action<bool> Request(PGoods soul, bool isRun) => buysMissing => Control.requestCarve(soul.id, buysMissing);

    protected override void RanOut(uint material) => GoodsGuideToGetView.Instance.OpenTheView(material);

    protected override void OnOutcome(PGoods shown, int code, object? data)
    {
        base.OnOutcome(shown, code, data);
        if (code != UPDATE_SOUL_CARVE_SUCC) return;
        b_IsSend = false;
        ShowInfo(shown);
        MessageManager.Show(Word("SoulStarCarve_700", Mode.GetSoulName(shown)));
        if (data is true) ShowItem(shown);
        if (parentView.curSelectItem is { GoodsInfo: { } listed } slot) slot.setSoulEffect(listed.Soul.carveColor);
    }

    private void ShowItem(PGoods soul)
    {
        item.ShowQuietly(soul);
        item.SetBind(false);
        item.SetActive("equiped", Mode.IsEquiped(soul));
        item.setSoulEffect(soul.Soul.carveColor);
    }
}
