namespace com.game.module.Goods;

// Ready-made slot parts: a slot takes from a copy what it lacks, and gives it back in the end.
public sealed partial class ItemManager
{
    private const string URL = "UI/Icon/ItemContainer.assetbundle", PoolName = "ItemContainerPool";
    private const int Prepared = 50;

    [At(SignedIn.ItemSlots)]
    public static void Init() => AssetManager.Instance.LoadAsset<SceneObject>(URL, static template =>
    {
        if (template != null && TemplatePool.Find(PoolName) == null) _ = new TemplatePool(PoolName, template, Prepared);
    });

    /// <summary>Nothing before the template has come.</summary>
    public SceneObject? GetItemContainer() => TemplatePool.Find(PoolName)?.Take();

    public void AddItemContainer(SceneObject? item)
    {
        if (item != null) TemplatePool.Find(PoolName)?.Return(item);
    }
}
