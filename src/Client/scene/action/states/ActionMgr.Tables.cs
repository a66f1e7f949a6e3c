using System.Globalization;
using com.world.bases.consts;

namespace com.world.bases;

// What the model can do, and in which form it does it.
public partial class ActionMgr
{
    private const string Replacement = "_r", SecondWay = "_2";

    private bool isCity;

    /// <summary>The action tables of all models. All actors share them.</summary>
    public static Dictionary<string, ARole> roleList { get; private set; } = [];

    /// <summary>The state that each clip shows.</summary>
    public static IReadOnlyDictionary<string, int> ClipState => ActionState.ClipState;

    /// <summary>The body moves in the second way: its clips end in "_2".</summary>
    public bool NeedActionReplace { get; set; }

    /// <summary>Which other set of clips a monster uses: 0 the plain one, 1 those that end in "_r", more those with the number behind.</summary>
    public int isRAction { get; set; }

    /// <summary>Takes over an action data set. Damaged data throws and leaves the last set as it was.</summary>
    public static void initActData(byte[] bytes)
    {
        var data = ActionRead.Read(bytes);
        roleList = data.roleList.Values.Select(role => ARole.From(role, data.functionList)).ToDictionary(static role => role.id);
    }

    /// <summary>Lets the model move as one of the tables says.
    /// False when there is no such table; then the model keeps its clips and nothing leads from one to another.</summary>
    public virtual bool InitAnimation(string id)
    {
        if (!roleList.TryGetValue(id, out var role)) return false;
        aRole = role;
        ReallyPlay(ActionState.NAME_IDLE);
        TempState = ActionState.IDLE;
        isRAction = 0;
        WingAnimation = null;
        MountAnimation = null;
        MountType = 0;
        WingRole = 1;
        foreach (var clip in animation?.Clips ?? []) AddEvents(clip, role);
        return true;
    }

    /// <summary>Clips belong to all models of a kind: whoever comes first brings the events.</summary>
    private void AddEvents(Clip clip, ARole role)
    {
        if (clip.Events.Count > 0 || TableNameOf(clip.Name) is not { } name || !role.Astates.TryGetValue(name, out var state)) return;
        foreach (var happening in state.AEvents)
            clip.AddEvent(new(clip.Length * happening.time, happening.functionName, happening.intParameter, happening.stringParameter));
    }

    /// <summary>The table's name for one of the model's clips; nothing for clips of the way in which this body does not move.</summary>
    private string? TableNameOf(string clip)
    {
        if (clip.IndexOf(Replacement, StringComparison.Ordinal) is >= 0 and var at) clip = clip[..at];
        if (!NeedActionReplace) return clip;
        return clip.IndexOf(SecondWay, StringComparison.Ordinal) is > 0 and var end ? clip[..end] : null;
    }

    /// <summary>The name under which the model has a clip.</summary>
    private string VariantOf(string clip) =>
        NeedActionReplace
            ? clip + SecondWay
            : isRAction switch { 0 => clip, 1 => clip + Replacement, var set => clip + Replacement + set.ToString(CultureInfo.InvariantCulture) };

    /// <summary>Chooses between the calm clips of towns and those of the field. 1 forces the first, 2 the others; 0 lets kind and map decide.</summary>
    public virtual void CheckIsShowCityState(int roleType, int mapType, bool play, int force)
    {
        isCity = force switch
        {
            1 => true,
            2 => false,
            _ => roleType is DisplayType.ROLE or DisplayType.ROLE_MODE or DisplayType.Monument or DisplayType.GuildTemperance
                && mapType is MapTypeConst.CITY_MAP or MapTypeConst.MARRY_MAP_TYPE or MapTypeConst.GUILD_MAP_TYPE,
        };
        if (play && State == ActionState.IDLE) PlayAnimation(ActionState.NAME_IDLE);
    }
}
