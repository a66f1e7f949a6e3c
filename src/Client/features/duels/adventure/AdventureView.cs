namespace com.game.module.Adventure;

/// <summary>Hosts the trail, a stage's panel and an opened chest. It stays open through a fight, hidden with the town's panels.</summary>
[Guide(UIGuideConst.UI_GUIDE_ADVENTURE)]
public sealed partial class AdventureView : WindowView<AdventureView>
{
    public const string Template = "UI/Adventure/AdventureView.assetbundle";

    [Child] private SceneObject MainView, InfoView, ChestView;

    public override string url => Template;
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_GUIDE_ADVENTURE;
    public override bool IsCloseCantrol => false;
    public override bool waiting => false;

    public override void OnReConnect() => AdventureControl.Instance.CloseAdventureView();

    protected override void Init()
    {
        AdventureMainView.Instance.HostIn(MainView);
        AdventureInfoView.Instance.HostIn(InfoView);
        AdventureShowChestView.Instance.HostIn(ChestView);
    }

    protected override void HandleAfterOpenView()
    {
        AdventureMainView.Instance.OpenView();
        gameObject!.SetActive(false); // until the server has told of the chain
    }
}
