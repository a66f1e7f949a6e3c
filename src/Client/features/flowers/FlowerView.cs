/*
 * Declares a view whose OpenView takes a role id and returns at once.
 */
namespace com.game.module.Flowers;

/// <summary>Sends flowers.</summary>
[Unbuilt]
public sealed partial class FlowerView : BaseView<FlowerView>
{
    public void OpenView(ulong roleId) { }
}
