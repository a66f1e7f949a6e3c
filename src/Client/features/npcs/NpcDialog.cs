namespace com.game.module.Npc;

/// <summary>Whom the player talks to.</summary>
public sealed partial class NpcDialogModel : BaseMode<NpcDialogModel>
{
    public uint CurrentNpcId { get; set; }
}

/// <summary>What the people of the world have to say.</summary>
public sealed partial class NpcDialogView : Singleton<NpcDialogView>
{
    public bool IsOpened { get; private set; }

    /// <summary>The actor, when the server has sent it.</summary>
    public ulong ServerNpcId { get; set; }

    public void OpenView() { }
}
