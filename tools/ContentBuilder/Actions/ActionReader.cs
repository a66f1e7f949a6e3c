/*
 * Builds the action data line by line, with each line read in the light of those before it. A
 * 'set' line opens the current set, 'free' and 'clip' lines put clips into it, and a percent line
 * adds an event to the clips of the latest such line. Read checks the first word and hands the
 * line to the matching method, which throws an error bound to that line when something does not
 * fit. Models point at the dictionary of their set, so clips read later reach them too.
 */
using com.world.bases;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Actions;

/// <summary>
/// Reads what bodies do, and what leads from one clip to another:
/// <code>
/// set NAME [like OTHER] [for MODEL ...]      a way to move, for models by their keys; it may begin as another one
/// free CLIP ...                              clips that give way to every state that is asked for
/// clip CLIP ... [to CLIP ...]                clips that give way to these only
///   PERCENT METHOD [NUMBER]                  what happens then: a method of the model's components
/// </code>
/// </summary>
public sealed class ActionReader
{
    private readonly Dictionary<string, Dictionary<string, AStateVo>> _sets = new(StringComparer.Ordinal);
    private readonly ActionDataVo _data = new();
    private Dictionary<string, AStateVo>? _set;
    /// <summary>
    /// The clips that the next percent lines apply to. Each set, free or clip line starts it
    /// afresh, so an event cannot land in an earlier set.
    /// </summary>
    private List<AStateVo> _clips = [];

    public static ActionDataVo Read(IEnumerable<Line> lines)
    {
        var reader = new ActionReader();
        foreach (var line in lines) reader.Read(line);
        return reader._data;
    }

    private void Read(Line line)
    {
        if (line.Take("set")) BeginSet(line);
        else if (_set == null) throw line.Error("a set begins with 'set' and its name");
        else if (line.Take("free")) AddFree(line);
        else if (line.Take("clip")) AddClips(line);
        else if (line.NextIsNumber && _clips.Count > 0) AddEvent(line);
        else throw line.Error($"a line begins with set, free, clip or a percent, not '{line.Next}'");
    }

    private void BeginSet(Line line)
    {
        var name = line.Word("the name of the set");
        var basis = line.Take("like") ? line.Choose("set", _sets) : [];
        // The copy shares its clips with the basis, but they are replaced here and not edited:
        // events and changes go only to clips made by this set's own lines.
        if (!_sets.TryAdd(name, _set = new(basis, StringComparer.Ordinal))) throw line.Error($"there is a set '{name}' already");
        _clips = [];
        if (!line.Take("for") && line.More) line.End();
        while (line.More)
        {
            var model = line.Word("the model");
            if (!_data.roleList.TryAdd(model, new() { assetName = model, Astates = _set })) throw line.Error($"the model {model} moves in another way already");
        }
    }

    private void AddFree(Line line)
    {
        _clips = [];
        while (line.More)
        {
            var clip = Clip(line);
            // A clip taken over from the basis is replaced whole, with its events. States are made
            // distinct in case clips share one: with states 1, 2, 2 and 3, a clip of state 2 gets
            // changes to 1 and 3.
            _clips.Add(_set![clip] = new()
            {
                name = clip,
                AEventChanges = [.. from state in ActionState.ClipState.Values.Distinct().Order() where state != ActionState.ClipState[clip] select To(state)],
            });
        }
    }

    private void AddClips(Line line)
    {
        _clips = [];
        while (line.More && line.Next != "to")
        {
            var clip = Clip(line);
            _clips.Add(_set![clip] = new() { name = clip });
        }
        if (!line.Take("to")) return;
        while (line.More)
        {
            var change = To(ActionState.ClipState[Clip(line)]);
            foreach (var clip in _clips) clip.AEventChanges.Add(change);
        }
    }

    private void AddEvent(Line line)
    {
        var percent = line.Float("the percent");
        if (percent is < 0 or > 100) throw line.Error("something happens between 0 and 100 percent");
        var method = line.Word("the method");
        if (!IsHeard(method)) throw line.Error($"no component of a model has the method {method}");
        // A method enters the table once; its index is the count before it is added, so the first
        // gets 0.
        var function = _data.functionList.IndexOf(method);
        if (function < 0)
        {
            function = _data.functionList.Count;
            _data.functionList.Add(method);
        }
        // The cast drops the fraction, so 33.7 percent becomes 33; a missing number counts as 0.
        var happening = new AEventVo { time = (byte)percent, functionIndex = function, intParameter = line.More ? (int)line.Float("the number") : 0 };
        line.End();
        foreach (var clip in _clips) clip.AEvents.Add(happening);
    }

    private static AEventStateCheckVo To(int state) => new() { eqType = EqualsType.Equals, value = state, actionId = ActionState.ClipOf(state)! };

    private static string Clip(Line line)
    {
        var clip = line.Word("the clip");
        return ActionState.ClipState.ContainsKey(clip) ? clip : throw line.Error($"nobody asks for a clip '{clip}'");
    }

    /// <summary>
    /// Looks through the public methods of three component types, inherited ones too, but passes
    /// over what Component itself declares.
    /// </summary>
    private static bool IsHeard(string method) =>
        new[] { typeof(ActionMgr), typeof(ActionEventController), typeof(AnimationEventEmptyController) }
            .Any(type => Array.Exists(type.GetMethods(), known => known.Name == method && known.DeclaringType != typeof(Component)));
}
