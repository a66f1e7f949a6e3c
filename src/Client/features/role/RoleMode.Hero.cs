namespace com.game.module.Role;

// What the player may do with the role in the scene.
public sealed partial class RoleMode
{
    /// <summary>The player may steer.</summary>
    public bool AllowControlSelf { get; set; } = true;

    /// <summary>Lets the game go on without its player (1), or ends that (0).</summary>
    public void UpdateOnLineHookState(byte hook) => AppNet.gameNet.send(Module_3.write_3_65(hook));
}
