/*
 * Takes the scene object for the tips and leaves it untouched.
 */
namespace com.game.module.Trump;

[Unbuilt]
public sealed partial class TrumpSkillTips : Singleton<TrumpSkillTips>
{
    public void init(SceneObject _skillGo) { }
}
