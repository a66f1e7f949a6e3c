namespace com.game.module.Role;

// Getting up again.
public sealed partial class RoleMode
{
    /// <param name="type">1 for diamonds or for nothing, 2 with a scroll of revival, 4 where it is safe.</param>
    public void ReLife(byte type = 1) => AppNet.gameNet.send(Module_3.write_3_20(type));
}
