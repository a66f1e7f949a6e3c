/*
 * Turns the action data into one byte stream of plain fields with no tags or offsets, so a reader
 * must take them in exactly this order. Pack writes the table of method names and then each model,
 * and the two Write methods add its clips with their events and changes. A count precedes each
 * list. Events name their method by its position in the table.
 */
using com.world.bases;
using Proto;
using static Proto.proto_util;

namespace Lanternvale.ContentBuilder.Actions;

/// <summary>Writes the action data set as the game reads it: the names of methods, then the models with their clips.</summary>
public static class ActionDataFile
{
    /// <summary>
    /// An event's time is held in whole percent and written in thousandths: 25 becomes 25000.
    /// </summary>
    private const int ThousandthsOfPercent = 1000;

    public static byte[] Pack(ActionDataVo data)
    {
        var to = new ProtoStream();
        writeUShort(to, data.functionList.Count);
        foreach (var function in data.functionList) writeString(to, function);
        writeUShort(to, data.roleList.Count);
        foreach (var role in data.roleList.Values)
        {
            writeString(to, role.assetName);
            writeUShort(to, role.Astates.Count);
            foreach (var state in role.Astates.Values) Write(to, state);
        }
        return to.ToArray();
    }

    private static void Write(ProtoStream to, AStateVo state)
    {
        writeString(to, state.name);
        writeUShort(to, state.AEvents.Count);
        foreach (var happening in state.AEvents)
        {
            writeInt(to, happening.time * ThousandthsOfPercent);
            writeInt(to, happening.functionIndex);
            writeInt(to, happening.intParameter);
            writeString(to, happening.stringParameter ?? "");
            // The flag tells a reader whether the fields of a check follow here.
            writeBool(to, happening.aEventChange != null);
            if (happening.aEventChange is { } check) Write(to, check);
        }
        writeUShort(to, state.AEventChanges.Count);
        foreach (var change in state.AEventChanges) Write(to, change);
    }

    private static void Write(ProtoStream to, AEventStateCheckVo check)
    {
        writeUByte(to, (byte)check.eqType);
        writeInt(to, check.value);
        writeString(to, check.actionId);
    }
}
