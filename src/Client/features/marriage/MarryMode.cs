/*
 * Keeps the ids of the two players being married and tells whether a given player is one of them.
 */
namespace com.game.module.marry;

public sealed partial class MarryMode : BaseMode<MarryMode>
{
    /// <summary>Who is being married now.</summary>
    public ulong MarryIdA { get; set; }
    public ulong MarryIdB { get; set; }

    /// <summary>
    /// Zero is ruled out first, because both ids are 0 while unset and would match it.
    /// </summary>
    public bool IsMarryPlayer(ulong id) => id != 0 && (id == MarryIdA || id == MarryIdB);

    [Unbuilt]
    public bool IsMarryCruiseRole(ulong id) => false;

    [Unbuilt] public void Firstmarry() { }
    [Unbuilt] public const int UPDATE_LOVE_ONLINE = 21;
    [Unbuilt] public MarryWeddingStateMsg_61_29? MarryWeddingStateMsg { get; set; }
    [Unbuilt] public bool FirstMarry => false;
}
