namespace com.game.module.StarSoul;

/// <summary>Enchanting gives a fully refined soul a new attribute for an old one.</summary>
[InTemplate(SoulStarView.Template, "panel4")]
public sealed partial class SoulStarFumo() : SoulChanceTab(new(UIGuideConst.UI_SOUL_FUMO, "btn_fumo", "btn_autofumo", "soul_star_fumo",
    Running: "SoulStarFumo_1300", Idle: "SoulStarFumo_1400", Unfit: ("SoulStarFumo_1500", "SoulStarFumo_1000", "SoulStarFumo_1100")))
{
    private static readonly string[] ColorNames =
        ["SoulStarFumo_1800", "SoulStarFumo_1900", "SoulStarFumo_2000", "SoulStarFumo_2100", "SoulStarFumo_2200", "SoulStarFumo_2400"];

    [Child("infoPanel/bottom/autoReplace")] private Toggle autoReplace;
    [Child("infoPanel/bottom/btn_colorSelect")] private Button btn_colorSelect;
    [Child("infoPanel/colorView")] private SoulChoices colorView;

    private byte replaceColor = 3;

    protected override void Init()
    {
        base.Init();
        colorView.DropFrom(btn_colorSelect, ColorNames, () => replaceColor, color => replaceColor = color);
    }

    protected override bool Fits(PGoods soul) => isfull(soul);

    protected override (uint[] Material, uint Gold)? CostOf(PGoods soul) => SoulStarMode.EnchantRow(soul.Stars) is { } row ? (row.goods_re, row.gold) : null;

    protected override long ChanceOf(PGoods soul) => SoulStarMode.EnchantRow(soul.Stars)?.pro ?? 0;

    /// <summary>Whatever can be enchanted has the last level.</summary>
    protected override string NextOf(PGoods soul, string attribute, int perLevel) => Word("SoulStarRefine_100");

    protected override string LockKey(bool isLocked, bool hasChanged) =>
        hasChanged ? isLocked ? "SoulStarFumo_800" : "SoulStarFumo_900" : isLocked ? "SoulStarFumo_1600" : "SoulStarFumo_1700";

    protected override Action<bool> Request(PGoods soul, bool isRun)
    {
        var color = isRun && autoReplace.Value ? replaceColor : (byte)0;
        return buysMissing => Control.requestFumo(soul.id, buysMissing, color);
    }

    protected override void RanOut(uint material) => MessageManager.ShowError(Word("SoulStarFumo_1200"));

    protected override void OnOutcome(PGoods shown, int code, object? data)
    {
        base.OnOutcome(shown, code, data);
        if (code != SoulStarMode.UPDATE_SOUL_FUMO_SUCC) return;
        b_IsSend = false;
        b_IsAuto = b_IsAuto && autoReplace.Value;
        ShowInfo(shown);
    }
}
