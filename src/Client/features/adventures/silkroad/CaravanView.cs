namespace com.game.module.SilkRoad;

/// <summary>A panel about one player's caravan. It opens only with that player.</summary>
public abstract class CaravanView<T> : WindowView<T> where T : CaravanView<T>, new()
{
    protected ulong roleId { get; private set; }
    protected PSilkRoads? vo => SilkRoadMode.Instance.GetInfo(roleId);

    public override void OpenView() { }

    public void Open(ulong roleId)
    {
        this.roleId = roleId;
        base.OpenView();
    }

    protected abstract void Show(PSilkRoads caravan);

    protected override void Init() => FindInChild<Button>("rule")!.onClick = static _ => RulesView.instance.ShowWindow(UIGuideConst.UI_SILK_ROAD);

    protected override void Fill() => updateInfo(roleId);

    public void updateInfo(ulong roleId)
    {
        if (SilkRoadMode.Instance.GetInfo(roleId) is { } caravan) Show(caravan);
    }
}
