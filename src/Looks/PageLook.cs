using Lanternvale.Engine;

namespace Lanternvale.Looks;

/// <summary>A look that is one panel, with its widgets by their names.</summary>
public abstract class PageLook(string panel) : Look
{
    protected SceneObject Page { get; private set; } = null!;

    public sealed override void Show()
    {
        Page = InterfaceArt.Open("Look/" + panel);
        Fill();
    }

    /// <summary>Brings the panel to life.</summary>
    protected abstract void Fill();

    protected T Find<T>(string name) where T : Component =>
        Page.GetAllBelow<T>(includeInactive: true).First(component => component.Name == name);
}
