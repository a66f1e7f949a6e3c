using System.Collections.Frozen;

namespace com.world.bases;

/// <summary>What an actor does, as a number that callers ask for and rules compare, and the clips that show it.</summary>
public static class ActionState
{
    public const int
        IDLE = 0,
        RUN = 1,
        ROLL = 2,
        ATTACK1 = 3,
        ATTACK2 = 4,
        ATTACK3 = 5,
        ATTACK4 = 6,
        SKILL1 = 7,
        SKILL2 = 8,
        SKILL3 = 9,
        HURT1 = 10,
        DEATH = 11,
        HITFLY = 14,
        SKILL4 = 17,
        Win = 18,
        FLOAT = 19,
        JUMP = 20,
        ARDER1 = 30,
        WEDDING = 38,
        SHOW = 100,
        REST1 = 111,
        REST2 = 112,
        UISHOW = 113,
        UIONLINEHOOK = 114;

    /// <summary>How the callings wait to be chosen.</summary>
    public const int CreateRoleIdleOne = 110, CreateRoleIdleTwo = 120, CreateRoleIdleThree = 130;

    public const string
        NAME_IDLE = "idel",
        NAME_RUN = "run",
        NAME_ROLL = "roll",
        NAME_ATTACK1 = "attack1",
        NAME_ATTACK2 = "attack2",
        NAME_ATTACK3 = "attack3",
        NAME_ATTACK4 = "attack4",
        NAME_SKILL1 = "skill1",
        NAME_SKILL2 = "skill2",
        NAME_SKILL3 = "skill3",
        NAME_SKILL4 = "skill4",
        NAME_HURT1 = "hit",
        NAME_DEATH = "die",
        NAME_HITFLY = "hitfly",
        NAME_Win = "victory",
        NAME_FLOAT = "float",
        NAME_JUMP = "jump",
        NAME_ARDER1 = "arder1",
        NAME_WEDDING = "wedding",
        NAME_SHOW = "show",
        NAME_REST1 = "rest1",
        NAME_REST2 = "rest2",
        NAME_UISHOW = "uishow",
        NAME_ONLINEHOOK = "sit";

    // In town, and on a mount
    public const string
        NAME_IDLECITY = "idel_city",
        NAME_RUNCITY = "run_city",
        NAME_RIDE_IDLE = "ride_idel",
        NAME_RIDE_RUN = "ride_run",
        NAME_RIDE_IDLE1 = "ride_idel1",
        NAME_RIDE_RUN1 = "ride_run1",
        NAME_BIKE_IDLE = "bike_idel",
        NAME_BIKE_RUN = "bike_run",
        NAME_RIDE_MARRY_IDLE = "ride_marry",
        NAME_RIDE_MARRY_RUN = "ride_marryrun";

    /// <summary>Every clip that shows a state. Of several for one state the first here is the plain one.</summary>
    private static readonly (string Clip, int State)[] Clips =
    [
        (NAME_IDLE, IDLE), (NAME_RUN, RUN), (NAME_IDLECITY, IDLE), (NAME_RUNCITY, RUN), (NAME_RIDE_IDLE, IDLE), (NAME_RIDE_RUN, RUN),
        (NAME_RIDE_IDLE1, IDLE), (NAME_RIDE_RUN1, RUN), (NAME_ROLL, ROLL), (NAME_ATTACK1, ATTACK1), (NAME_ATTACK2, ATTACK2),
        (NAME_ATTACK3, ATTACK3), (NAME_ATTACK4, ATTACK4), (NAME_SKILL1, SKILL1), (NAME_SKILL2, SKILL2), (NAME_SKILL3, SKILL3),
        (NAME_SKILL4, SKILL4), (NAME_DEATH, DEATH), (NAME_HURT1, HURT1), (NAME_HITFLY, HITFLY), (NAME_Win, Win), (NAME_FLOAT, FLOAT),
        (NAME_JUMP, JUMP), (NAME_ARDER1, ARDER1), (NAME_WEDDING, WEDDING), (NAME_REST1, REST1), (NAME_REST2, REST2), (NAME_UISHOW, UISHOW),
        (NAME_BIKE_RUN, RUN), (NAME_BIKE_IDLE, IDLE), (NAME_RIDE_MARRY_RUN, RUN), (NAME_RIDE_MARRY_IDLE, IDLE), (NAME_SHOW, SHOW),
        (NAME_ONLINEHOOK, UIONLINEHOOK),
    ];

    /// <summary>The state that each clip shows.</summary>
    public static FrozenDictionary<string, int> ClipState { get; } = Clips.ToFrozenDictionary(static pair => pair.Clip, static pair => pair.State);

    /// <summary>The plain clip of a state; nothing when no clip shows it.</summary>
    public static string? ClipOf(int state)
    {
        foreach (var (clip, shown) in Clips)
            if (shown == state) return clip;
        return null;
    }

    /// <summary>A blow or a skill is being dealt.</summary>
    public static bool IsAttack(int state) => state is >= ATTACK1 and <= SKILL3 or SKILL4;
}
