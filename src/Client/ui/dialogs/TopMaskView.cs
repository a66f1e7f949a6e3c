namespace com.game.module.Waiting;

/// <summary>Catches all touches while a panel is on its way in.</summary>
public sealed class TopMaskView : Singleton<TopMaskView>
{
    private SceneObject? owner;

    public void OpenView(SceneObject? go) => owner = go;

    public void CloseView(SceneObject? go)
    {
        if (owner == go) owner = null;
    }
}
