namespace com.game.module.KingWar;

[Unbuilt]
public sealed partial class KingWarMode : BaseMode<KingWarMode>
{
    public bool isDoubleCharm(ulong roleId) => false;
}
