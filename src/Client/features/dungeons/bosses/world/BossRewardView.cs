namespace com.game.module.WildBoss;

/// <summary>What the fight against the world boss has earned. A click anywhere leaves its map.</summary>
public sealed partial class BossRewardView : WindowView<BossRewardView>
{
    [Child] private UIWidgetContainer mask;
    [Child("window/body/Award/item")] private ItemContainer item;
    [Child("window/body/Award/itemName")] private Label labItemName;
    [Child("window/body/Damage/Value")] private Label labDamage;
    [Child("window/body/RemainTime/Value")] private Label labTime;

    private WorldBossRewardMsg_22_5 rewardMsg = new();

    public override string url => "UI/Boss/WorldBossRewardView.assetbundle";

    public void OpenView(WorldBossRewardMsg_22_5 msg)
    {
        rewardMsg = msg;
        OpenView();
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(MapMode.Instance, CloseView, MapMode.CHANGE_MAP);

    protected override void Init() => mask.onClick = _ => Leave();

    protected override void HandleAfterOpenView()
    {
        item.Show(BossMode.RewardItem, rewardMsg.expReward);
        labItemName.Text = GoodsNames.Plain(BossMode.RewardItem);
        labDamage.Text = $"{rewardMsg.myTotalDamge}";
        labTime.Text = $"{BossMode.Instance.RestTimes}";
    }

    private void Leave()
    {
        if (MeVo.instance.CurHp != 0) CopyMode.Instance.ApplyQuitCopy();
        else CopyFailView.Instance.ReviveReturnCity();
        CloseView();
    }
}
