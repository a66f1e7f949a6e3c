/*
 * Remembers a wardrobe type; setting it redraws nothing by itself.
 */
namespace com.game.module.Wardrobe;

[Unbuilt]
public sealed partial class ClosetView : BaseView<ClosetView>
{
    public ClosetDataType closetTogType { get; set; }
}
