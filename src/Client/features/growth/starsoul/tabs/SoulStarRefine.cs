namespace com.game.module.StarSoul;

/// <summary>Each smelt level makes a soul stronger and smaller.</summary>
[InTemplate(SoulStarView.Template, "panel2")]
public sealed partial class SoulStarRefine() : SoulChanceTab(new(UIGuideConst.UI_SOUL_REFINE, "btn_cuiLian", "btn_autocuiLian", "soul_star_refine",
    Running: "SoulStarRefine_500", Idle: "SoulStarRefine_600", Unfit: ("SoulStarRefine_300", null, "SoulStarRefine_300")))
{
    protected override string BaseLine => "{0}：   +{1}";

    protected override bool Fits(PGoods soul) => !isfull(soul);

    protected override (uint[] Material, uint Gold)? CostOf(PGoods soul) => RefineRow(soul) is { } row ? (row.goods_re, row.gold) : null;

    protected override long ChanceOf(PGoods soul) => RefineRow(soul)?.pro ?? 0;

    protected override string NextOf(PGoods soul, string attribute, int perLevel) =>
        isfull(soul) ? Word("SoulStarRefine_100") : $"+{perLevel * (soul.Soul.smeltLvl + 1)}";

    protected override string LockKey(bool isLocked, bool hasChanged) => isLocked ? "SoulStarRefine_700" : "SoulStarRefine_800";

    protected override Action<bool> Request(PGoods soul, bool isRun) => buysMissing => Control.requestRefine(soul.id, buysMissing);

    protected override void RanOut(uint material) => MessageManager.ShowError(Word("SoulStarRefine_400"));
}
