namespace com.game.module.Goods;

/// <summary>What the player's figure wears, for a panel. The figure itself is there, but unseen.</summary>
public abstract class LoneGear : RoleDisplay
{
    private SceneObject[] hidden = [];

    protected void Hide(IEnumerable<SceneObject> parts)
    {
        hidden = [.. parts];
        foreach (var part in hidden) part.SetActive(false);
    }

    public override void Dispose()
    {
        foreach (var part in hidden) part.SetActive(true); // the body serves somebody else next
        hidden = [];
        base.Dispose();
    }
}
