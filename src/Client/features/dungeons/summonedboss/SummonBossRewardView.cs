/*
 * Shows the player's damage and up to three rewards of a fight. OpenView with a message stores it
 * before opening, because HandleAfterOpenView fills the window from that field.
 */
namespace com.game.module.SummonedBoss;

/// <summary>What the fight against a summoned boss has brought. A click anywhere closes it.</summary>
public sealed partial class SummonBossRewardView : WindowView<SummonBossRewardView>
{
    private const float FewMoveRight = 65;
    private const int Few = 2;

    [Child] private UIWidgetContainer mask;
    [Child("window/body/Damage/Value")] private Label labDamage;
    [Child("window/body/Award{0}", 3)] private SceneObject[] places;

    private SummonBossRoundRewardMsg_47_3 rewardMsg = new();
    private float[] usualX = [];

    public override string url => "UI/SummonBoss/SummonBossRewardView.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    public void OpenView(SummonBossRoundRewardMsg_47_3 msg)
    {
        rewardMsg = msg;
        OpenView();
    }

    protected override void Init()
    {
        mask.onClick = _ => CloseView();
        // Taken once, before a place has moved. Adding the shift to the current position instead
        // would push the places further right at each opening with few goods.
        usualX = Array.ConvertAll(places, static place => place.Transform.LocalPosition.X);
    }

    protected override void HandleAfterOpenView()
    {
        var goods = rewardMsg.reward;
        labDamage.Text = $"{rewardMsg.myDamge}";
        foreach (var (i, place) in places.Index())
        {
            place.SetActive(i < goods.Count);
            if (i >= goods.Count) continue;
            // With one or two goods each shown place stands 65 to the right of its usual X; with
            // three the shift is 0, which also undoes an earlier one.
            place.Transform.LocalPosition = place.Transform.LocalPosition with { X = usualX[i] + (goods.Count <= Few ? FewMoveRight : 0) };
            place.Get<ItemContainer>("item")!.Show(goods[i]);
            place.Get<Label>("itemName")!.Text = GoodsNames.Plain(goods[i].id);
        }
    }
}
