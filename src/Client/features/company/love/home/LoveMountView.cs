namespace com.game.module.Love;

/// <summary>The home's window around the mounts for two. It stays hidden until the server has said which the player has.</summary>
public sealed partial class LoveMountView : WindowView<LoveMountView>
{
    public const string Template = "UI/Love/LoveMountView.assetbundle";

    [Child("double")] private SceneObject stable;

    public override string url => Template;
    public override bool IsShowMoney => true;

    public void SetVisible() => gameObject?.SetActive(true);

    public override void CloseView()
    {
        DoubleMountView.Existing?.CloseView();
        base.CloseView();
    }

    protected override void Init()
    {
        DoubleMountView.Instance.HostIn(stable);
        DoubleMountView.Instance.OpenView();
    }

    protected override void AskServer() => LoveControl.Instance.GetMountInfo();

    protected override void HandleAfterOpenView() => gameObject!.SetActive(false);
}
