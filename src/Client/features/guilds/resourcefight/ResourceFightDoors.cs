namespace com.game.module.ResourceFight;

/// <summary>Where the guide ids of the four events lead.</summary>
internal static class ResourceFightDoors
{
    [Guide(UIGuideConst.UI_RESOURCE_FIGHT)]
    private static void ToLottery() => ResourceFightControl.Instance.GetInfo();

    [Guide(UIGuideConst.UI_TREASURE_ROB)]
    private static void ToTreasure() => ResourceFightControl.Instance.GetTreasureRobInfo();

    [Guide(UIGuideConst.UI_CRYSTAL)]
    private static void ToCrystals() => MapMode.LeaveFor(static () => MapMode.Instance.changeScene(ResourceFightMode.Cavern));

    [Guide(UIGuideConst.UI_SKY_DROP_ITEM)]
    private static void ToSkyDrop()
    {
        if (!ResourceFightMode.Instance.IsSkyDropItemOpen) MessageManager.Show(Word("UIGuideConst_200"));
        else TreasureRobView.Instance.OpenView(UIGuideConst.UI_SKY_DROP_ITEM, static () => MapMode.Instance.changeScene(MapTypeConst.FirstCityMap));
    }
}

internal sealed class ResourceRobButton() : FeatureButton(BarButton.btn_act_171)
{
    protected override bool IsWanted => ResourceFightMode.Instance.IsResoureRobOpen;
}

internal sealed class TreasureRobButton() : FeatureButton(BarButton.btn_act_174)
{
    protected override bool IsWanted => ResourceFightMode.Instance.IsTreasureRobOpen;
}

internal sealed class CrystalButton() : FeatureButton(BarButton.btn_act_178)
{
    protected override bool IsWanted => ResourceFightMode.Instance.IsCrystalOpen;
}

internal sealed class SkyDropButton() : FeatureButton(BarButton.btn_skyDropItem)
{
    protected override bool IsWanted => ResourceFightMode.Instance.IsSkyDropItemOpen;

    protected internal override void Tick() => CountDown(new(ClockKind.Real, ResourceFightMode.Instance.Timer), TimeUtil.GetTimeMmss);
}
