/*
 * Declares a control whose OpenView returns at once.
 */
namespace com.game.module.Exploration;

[Unbuilt]
public sealed partial class ExplorationControl : BaseControl<ExplorationControl>
{
    public void OpenView() { }
}
