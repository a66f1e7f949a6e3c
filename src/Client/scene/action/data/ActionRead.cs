/*
 * Turns the bytes of the action data set into plain records, which ARole.From later makes into
 * action tables. Nothing in the stream is looked up by position: each list follows its own count,
 * and all methods move the same stream on. So the order of the reads is the format, and one read
 * too many or too few shifts everything after it.
 */
using static Proto.proto_util;

namespace com.world.bases;

/// <summary>Reads the action data set: the names of functions, then all action tables.</summary>
public static class ActionRead
{
    /// <summary>Damaged data gives an error and nothing else.</summary>
    public static ActionDataVo Read(byte[] bytes)
    {
        var from = new ProtoStream(bytes);
        var data = new ActionDataVo();
        // Errors of the stream leave as InvalidDataException, the type that ReadRole throws itself
        // for double keys.
        try
        {
            for (var left = readUShort(from, "function count"); left > 0; left--) data.functionList.Add(readString(from, "function name"));
            for (var left = readUShort(from, "role count"); left > 0; left--) ReadRole(from, data);
        }
        catch (ProtoException error)
        {
            throw new InvalidDataException($"Action data: {error.Message}", error);
        }
        return data;
    }

    private static void ReadRole(ProtoStream from, ActionDataVo data)
    {
        var role = new ARoleVo { assetName = readString(from, "model key") };
        if (!data.roleList.TryAdd(role.assetName, role)) throw new InvalidDataException($"Action data: two tables have the key '{role.assetName}'");
        for (var left = readUShort(from, "state count"); left > 0; left--)
        {
            var state = new AStateVo { name = readString(from, "clip name") };
            if (!role.Astates.TryAdd(state.name, state)) throw new InvalidDataException($"Action data: '{role.assetName}' has the clip '{state.name}' twice");
            for (var events = readUShort(from, "event count"); events > 0; events--) state.AEvents.Add(ReadEvent(from));
            for (var changes = readUShort(from, "change count"); changes > 0; changes--) state.AEventChanges.Add(ReadCheck(from));
        }
    }

    /// <summary>
    /// The initializer runs from top to bottom, so its lines must keep this order. Time comes in
    /// thousandths of a percent: 50000 is stored as 50, which ARole.From makes 0.5 of the clip.
    /// </summary>
    private static AEventVo ReadEvent(ProtoStream from) => new()
    {
        time = unchecked((byte)(int)(readInt(from, "time") * 0.001f)),
        functionIndex = readInt(from, "function index"),
        intParameter = readInt(from, "int parameter"),
        stringParameter = readString(from, "string parameter") is { Length: > 0 } text ? text : null,
        aEventChange = readBool(from, "has check") ? ReadCheck(from) : null,
    };

    /// <summary>
    /// The type is cast without a check; for a value outside EqualsType, Passes answers false.
    /// </summary>
    private static AEventStateCheckVo ReadCheck(ProtoStream from) => new()
    {
        eqType = (EqualsType)readUByte(from, "check type"),
        value = readInt(from, "check value"),
        actionId = readString(from, "target clip"),
    };
}
