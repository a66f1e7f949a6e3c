namespace com.game.module.Collections;

/// <summary>The three looks of a mount or pet side by side, each with a button to use it.</summary>
public abstract partial class PreviewPanel<T> : BaseView<T> where T : PreviewPanel<T>, new()
{
    private const int Looks = 3;

    [Child("guard{0}", Looks)] private SceneObject[] columns;
    [Child("guard{0}/model", Looks)] private ModelStage[] modelPoints;
    [Child("guard{0}/btn_on", Looks)] private Button[] buttons;

    public override bool isDestroy => true;

    /// <param name="look">From 1.</param>
    protected abstract void LoadLook(ModelStage stage, byte look);

    protected abstract void ShowLook(SceneObject column, Button use, byte look);

    protected override void HandleAfterOpenView()
    {
        foreach (var (i, stage) in modelPoints.Index()) LoadLook(stage, (byte)(i + 1));
    }

    protected override void Fill()
    {
        foreach (var (i, column) in columns.Index()) ShowLook(column, buttons[i], (byte)(i + 1));
    }
}
