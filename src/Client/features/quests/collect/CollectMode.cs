namespace com.game.module.Collect;

public enum CollectType { Trap = 1, Monster = 2 }

/// <summary>Gathering from a trap or a monster: the scene tells what the player has come to, and <see cref="CollectView"/> times it.</summary>
public sealed partial class CollectMode : BaseMode<CollectMode>
{
    /// <summary>With the id: the server has agreed, it is over, it must stop. With the record: a trap or a monster is in reach.</summary>
    public const int
        EVENT_COLLECTSTART = 38,
        EVENT_COLLECTSTOP = 39,
        EVENT_COLLECTOUT = 41,
        EVENT_COLLECTIN_TRAP = 40,
        EVENT_COLLECTIN_MONSTER = 42;

    /// <summary>What the player asked to gather last.</summary>
    public uint collectId { get; set; }

    /// <summary>The server has refused that.</summary>
    public bool isCollect { get; set; }

    public bool IsCollecting() => CollectView.Instance.collectId != 0;

    /// <summary>The player has come to something that can be gathered.</summary>
    public void CollectIn(DisplayVo vo, CollectType type)
    {
        CollectView.KeepOpen();
        if (type == CollectType.Monster) DataUpdateWithParam(EVENT_COLLECTIN_MONSTER, vo);
        else if (type == CollectType.Trap) DataUpdateWithParam(EVENT_COLLECTIN_TRAP, vo);
    }

    /// <summary>Ends the gathering before its time.</summary>
    public void CollectOut(uint id) => DataUpdateWithParam(EVENT_COLLECTOUT, id);

    public void CollectOut() => CollectOut(CollectView.Instance.collectId);

    public void CollectStart(uint id, CollectType type)
    {
        collectId = id;
        Send(Module_62.write_62_1((byte)type, id));
    }

    public void CollectEnd() => SendAndWait(Module_62.write_62_2());

    public void CollectQuit() => Send(Module_62.write_62_3());
}
