namespace com.game.module.Goods;

// Ready-made slot parts: a slot takes from a copy what it lacks, and gives it back in the end.
public sealed partial class ItemManager
{
    private const string URL = "UI/Icon/ItemContainer.assetbundle";
    private const int Prepared = 50;

    /// <summary>The spare copies, and those that are lent. Neither is ever seen.</summary>
    private SceneObject? poolGO, poolUseGO;

    private SceneObject template = null!;
    private uint id;

    [At(SignedIn.ItemSlots)]
    public static void Init() => AssetManager.Instance.LoadAsset<SceneObject>(URL, Instance.Prepare);

    /// <summary>Nothing before the template has come.</summary>
    public SceneObject? GetItemContainer()
    {
        if (poolGO is not { IsDestroyed: false }) return null;
        var copy = poolGO.Children is [var first, ..] ? first : MakeCopy();
        copy.SetParent(poolUseGO);
        return copy;
    }

    public void AddItemContainer(SceneObject? item)
    {
        if (item.Exists && poolGO.Exists) item!.SetParent(poolGO);
    }

    private void Prepare(SceneObject? loaded)
    {
        if (loaded == null || poolGO.Exists) return;
        template = loaded;
        poolGO = Shelf("ItemContainerPool");
        poolUseGO = Shelf("ItemContainerUsePool");
        for (var i = 0; i < Prepared; i++) MakeCopy();
    }

    private SceneObject MakeCopy()
    {
        var copy = SceneObject.Copy(template, poolGO);
        copy.Name = $"{id++}";
        return copy;
    }

    private static SceneObject Shelf(string name) => new(name) { SurvivesSceneChange = true, ActiveSelf = false };
}
