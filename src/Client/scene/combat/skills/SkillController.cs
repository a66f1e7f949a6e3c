namespace com.world.bases;

/// <summary>Which kind of actor a report of a skill's result is about.</summary>
public enum SkillSynType { Monster = 1, Player = 2, Pet = 3, FOLLOW = 7, Elf = 9 }

/// <summary>Casts an actor's skills.</summary>
public partial class SkillController : Component
{
    private static ulong lastFollowId = 1000;

    public ActionControler? MeController;

    /// <summary>An id that no follower has had yet.</summary>
    public static ulong MinFollowId => ++lastFollowId;

    public void Init() { }
}
