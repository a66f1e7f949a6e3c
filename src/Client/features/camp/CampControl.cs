/*
 * Accepts two calls without parameters; their empty bodies send nothing.
 */
namespace com.game.module.Camp;

[Unbuilt]
public sealed partial class CampControl : BaseControl<CampControl>
{
    public void Send115_1() { }
    public void Send115_30() { }
}
