/*
 * Takes a scene object and a soul, and changes neither.
 */
namespace com.game.module.Souls;

[Unbuilt]
public sealed partial class SoulItemBase
{
    public void Init(SceneObject go, PSoul soul) { }
}
