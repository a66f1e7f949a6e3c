/*
 * Shows what a fight against a guild boss brought: the reward, the damage done and the entries
 * left. GuildBossControl opens it with the server's message, and a click on the mask closes it.
 */
namespace com.game.module.GuildBoss;

/// <summary>After a fight against a guild's boss: the harm done, and the pay for it.</summary>
public sealed partial class GuildBossRewardView : WindowView<GuildBossRewardView>
{
    private const uint BoundDiamonds = 900002;

    [Child] private UIWidgetContainer mask;
    [Child("window/body/Award/item")] private ItemContainer item;
    [Child("window/body/Award/itemName")] private Label labItemName;
    [Child("window/body/Damage/Value")] private Label labDamage;
    [Child("window/body/RemainTime/Value")] private Label labTime;

    /// <summary>
    /// Starts as an empty message, so HandleAfterOpenView has something to read even if the window
    /// is opened without one.
    /// </summary>
    private GuildBossRewardMsg_31_31 rewardMsg = new();

    public override string url => "UI/Guild/GuildBossRewardView.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    public void OpenView(GuildBossRewardMsg_31_31 msg)
    {
        // Stored before opening, because HandleAfterOpenView fills the labels from it and would
        // otherwise show the fight before.
        rewardMsg = msg;
        OpenView();
    }

    protected override void Init() => mask.onClick = _ => CloseView();

    protected override void HandleAfterOpenView()
    {
        item.Show(BoundDiamonds, rewardMsg.goldReward);
        labItemName.ShowName(BoundDiamonds);
        labDamage.Text = $"{rewardMsg.myDamge}";
        labTime.Text = $"{rewardMsg.restEnterTimes}";
    }
}
