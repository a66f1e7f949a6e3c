/*
 * Keeps one flag, false until a caller sets it.
 */
namespace com.game.module.BraveDuel;

[Unbuilt]
public sealed partial class BraveDuelMode : BaseMode<BraveDuelMode>
{
    public bool isStart { get; set; }
}
