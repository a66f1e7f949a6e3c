namespace com.game.module.main;

/// <summary>The experience bar along the foot of the screen.</summary>
[InMain(MainPart.Experience), InTemplate(MainView.Template, "exp")]
public sealed partial class MainExp : BaseView<MainExp>
{
    private readonly Pulse second = new();
    [Child("Label")] private Label labExp;
    [Child] private Sprite background;
    [Child] private Sprite foreground;
    private (ulong Has, ulong Needs) shown;

    public override void Update()
    {
        FitWindow();
        if (!second.IsDue() || shown == (MeVo.instance.exp, MeVo.instance.expFull)) return;
        shown = (MeVo.instance.exp, MeVo.instance.expFull);
        FindInChild<ProgressBar>()!.Value = shown.Needs == 0 ? 0 : (float)shown.Has / shown.Needs;
        labExp.Text = $"{shown.Has}/{shown.Needs}";
    }

    private void FitWindow()
    {
        var width = (int)MathF.Ceiling(UIRoot.ViewSize.X);
        if (background.Width != width) background.Width = foreground.Width = width;
    }
}
