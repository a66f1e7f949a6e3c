namespace com.game.module.ClimbTower;

/// <summary>The tower's window. It only houses its three pages.</summary>
public sealed partial class ClimbTowerView : WindowView<ClimbTowerView>
{
    public const string Template = "UI/ClimbTower/ClimbTowerView.assetbundle";

    private const int ReopensFromLevel = 75;

    [Child("Main")] private SceneObject main;
    [Child("Info")] private SceneObject info;
    [Child("Reward")] private SceneObject reward;

    private bool isUpdate;

    public override string url => Template;
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_GUIDE_CLIMB_TOWER;

    private static ClimbTowerMode Mode => ClimbTowerMode.Instance;

    [At(MapLoaded.Tower)]
    public static void TryOpen()
    {
        if (Mode.isUpdate) Mode.GetTowerInfo();
    }

    public override void OpenView() => OpenView(false);

    /// <param name="isUpdate">The player is on the way back from a fight.</param>
    public void OpenView(bool isUpdate)
    {
        if (isUpdate && MeVo.instance.Level < ReopensFromLevel) return;
        if (Mode.Floor is not { next: not 0 })
        {
            MessageManager.Show(Word("ClimbTowerView_100"));
            return;
        }
        this.isUpdate = isUpdate;
        base.OpenView();
    }

    protected override void Init()
    {
        ClimbTowerMainView.Instance.HostIn(main);
        ClimbTowerInfoView.Instance.HostIn(info);
        ClimbTowerRewardView.Instance.HostIn(reward);
    }

    protected override void HandleAfterOpenView()
    {
        ClimbTowerMainView.Instance.OpenView();
        Mode.isUpdate = isUpdate;
        Mode.GetTowerInfo();
    }

    protected override void HandleBeforeCloseView()
    {
        Mode.isUpdate = false;
        ClimbTowerRewardView.Existing?.CloseView();
        ClimbTowerInfoView.Existing?.CloseView();
        ClimbTowerMainView.Existing?.CloseView();
    }

    [Guide(UIGuideConst.UI_GUIDE_CLIMB_TOWER)]
    private static void Lead() => Instance.OpenView(false);
}
