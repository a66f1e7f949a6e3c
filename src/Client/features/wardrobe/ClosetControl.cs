/*
 * Sends the wardrobe request 72_1 with the type cast to a byte.
 */
namespace com.game.module.Wardrobe;

[Unbuilt]
public sealed partial class ClosetControl : BaseControl<ClosetControl>
{
    public void request1(ClosetDataType type) => AppNet.gameNet.send(Module_72.write_72_1((byte)type));
}
