namespace com.world.bases;

/// <summary>Something that lies about for the taking.</summary>
public partial class DropGoodsController : Component
{
    public void BePicked() { }
}
