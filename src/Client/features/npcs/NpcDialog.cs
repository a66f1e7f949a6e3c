namespace com.game.module.Npc;

/// <summary>Whom the player talks to.</summary>
public sealed partial class NpcDialogModel : BaseMode<NpcDialogModel>
{
    public uint CurrentNpcId { get; set; }
}

/// <summary>What the people of the world have to say.</summary>
[Unbuilt]
public sealed partial class NpcDialogView : BaseView<NpcDialogView>
{
    /// <summary>The actor, when the server has sent it.</summary>
    public ulong ServerNpcId { get; set; }

    public override void OpenView() { }

    /// <summary>Where the NPC stands at which the camera looks; zero while it follows the player.</summary>
    public System.Numerics.Vector3 npcDisPlay { get; set; }
}
