namespace com.game.module.Battle;

/// <summary>A banner that tells what a dungeon asks for. It stays as long as its effect plays.</summary>
public sealed partial class CopyTargetView : BaseView<CopyTargetView>
{
    private const float Lower = 50, FadeSeconds = 0.3f;

    [Child("copy_target_description")] private Label lblCopyTargetDescription;

    private string _description = "";

    public override string url => "UI/CopyTarget/CopyTargetDescView.assetbundle";
    public override ViewTraits traits => ViewTraits.LeavesKeys;

    public void setDescription(string description) => _description = description;

    /// <param name="type">The effect.</param>
    public void showTargetView(string type, string desc)
    {
        setDescription(desc);
        OpenView();
        EffectMgr.Instance.CreateUIEffect(type, default, FadeOut);
    }

    protected override void Init() => transform!.LocalPosition = new(transform.LocalPosition.X, transform.LocalPosition.Y - Lower, 0);

    protected override void HandleAfterOpenView()
    {
        lblCopyTargetDescription.Text = _description;
        WhileOpen.Stop(CloseView);
        FindInChild<AlphaTween>()?.Enabled = false;
        FindInChild<Panel>()!.Alpha = 1;
    }

    private void FadeOut()
    {
        if (!IsOpened) return;
        if (gameObject is { } banner) AlphaTween.Begin(banner, FadeSeconds, 0);
        WhileOpen.After(FadeSeconds, CloseView);
    }
}
