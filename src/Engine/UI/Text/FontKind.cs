/*
 * Stores a font in a bundle as its description alone and rebuilds it from that.
 */
namespace Lanternvale.Engine.UI;

internal sealed class FontKind() : AssetKind<Font>("font")
{
    protected override void Write(Font asset, BundleOutput to) => to.Write(asset.Description);

    protected override Font Make(string name, BundleInput from) => new(name, from.ReadString());
}
