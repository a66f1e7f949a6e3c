namespace com.world.bases;

/// <summary>All that bodies of one kind can do: their clips, what happens during each, and what leads from one to another.</summary>
public sealed class ARole
{
    public string id = "";
    public Dictionary<string, AState> Astates = [];

    /// <summary>Makes an action table from its record; an event may name any of the functions.</summary>
    public static ARole From(ARoleVo record, List<string> functions)
    {
        var role = new ARole { id = record.assetName };
        foreach (var state in record.Astates.Values)
            role.Astates.Add(state.name, new()
            {
                name = state.name,
                AEvents = state.AEvents.ConvertAll(happening => From(happening, functions, $"{role.id}/{state.name}")),
                AEventChanges = state.AEventChanges,
            });
        return role;
    }

    /// <summary>An event with a check looks at the requested state once more at that moment, whatever else it calls.</summary>
    private static AEvent From(AEventVo record, List<string> functions, string where)
    {
        var time = Math.Min(record.time / 100f, 1);
        if (record.aEventChange is { } check) return new(time, nameof(ActionMgr.CheckStateString), record.intParameter, check.ToString());
        if (record.functionIndex < 0 || record.functionIndex >= functions.Count)
            throw new InvalidDataException($"Action data: {where} calls function {record.functionIndex} of {functions.Count}");
        return new(time, functions[record.functionIndex], record.intParameter, record.stringParameter);
    }
}

/// <summary>One clip of an action table. The first change that passes is made when another state is asked for.</summary>
public sealed class AState
{
    public string name = "";
    public List<AEvent> AEvents = [];
    public List<AEventStateCheckVo> AEventChanges = [];
}

/// <summary>Something that happens during a clip: a method of the model's components is called. The time is a share of the clip.</summary>
public sealed record AEvent(float time, string functionName, int intParameter, string? stringParameter);
