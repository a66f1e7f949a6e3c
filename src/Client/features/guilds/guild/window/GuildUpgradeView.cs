/*
 * Shows the guild's present level beside the gold and fund the next one costs, and sends the
 * upgrade on a click. Fill goes through the public UpdateInfo, which compares the player's gold
 * and the guild's fund with the row for that level on each call.
 */
namespace com.game.module.Guild;

/// <summary>What the next level costs. Only the president may pay it.</summary>
public sealed partial class GuildUpgradeView : GuildWindow<GuildUpgradeView>
{
    [Child("tanchuang1/level/value")] private Label labLevel;
    [Child("tanchuang1/gold/value")] private Label labGold;
    [Child("tanchuang1/fund/value")] private Label labFund;
    [Child("tanchuang1/btn_queding")] private Button btnUpgrade;
    [Child("tanchuang1/btn_close")] private Button btnClose;

    public override string url => "UI/Guild/GuildUpgrade.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ShowTweenType isShowTween => ShowTweenType.SCALE;

    public void UpdateInfo()
    {
        // Without a guild of one's own or a row for its level, the labels and the button keep what
        // they last held.
        if (Mode.Own is not { } own || GuildMode.LevelOf(own.info) is not { } level) return;
        var (hasGold, hasFund) = (Me.gold >= (ulong)level.need_gold, own.other.fund >= level.need_fund);
        labLevel.Text = $"{own.info.lvl}";
        ShowPrice(labGold, level.need_gold, hasGold);
        ShowPrice(labFund, $"{own.other.fund}/{level.need_fund}", hasFund);
        // Being president does not make up for a short price: with enough gold but a fund one
        // below need_fund the button stays disabled.
        btnUpgrade.isEnabled = Mode.CheckPresident() && hasGold && hasFund;
    }

    protected override void Init()
    {
        btnClose.onClick = _ => CloseView();
        btnUpgrade.onClick = _ => Mode.GuildLevelUp();
    }

    protected override void Fill() => UpdateInfo();
}
