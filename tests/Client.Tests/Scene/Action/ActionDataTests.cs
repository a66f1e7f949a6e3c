/*
 * Checks the tables that tell which clip a model plays and what happens during it, both as packed
 * bytes and as the text they are written in. Tables reads the text under the content folder, and
 * other tests pack its result for ActionMgr.initActData. Pack makes the smallest packed set, one
 * model with one state and one event, for the cases about single values and damage.
 * ActionMgr.roleList is static, so each test that reads it loads its own bytes beforehand.
 */
using com.game.data;
using com.game.manager;
using com.world.bases;
using Lanternvale.ContentBuilder;
using Lanternvale.ContentBuilder.Actions;
using Lanternvale.ContentBuilder.Tables;
using Lanternvale.Engine;
using Proto;
using static Proto.proto_util;

namespace Lanternvale.Tests.Scene;

public class ActionDataTests
{
    /// <summary>
    /// Expected to be flattened into one string, "NotEqual,3,attack2": comparison, value, then the
    /// action to change to.
    /// </summary>
    private static readonly AEventStateCheckVo ToSecond = new() { eqType = EqualsType.NotEqual, value = 3, actionId = "attack2" };

    /// <summary>
    /// The stored number is in thousandths of a percent. It is divided without a remainder, cut to
    /// a byte and capped at 100: 50000 gives 50 and so 0.5, 999 gives 0, 150000 gives 150 and so 1,
    /// while 256000 gives 256, which wraps to 0.
    /// </summary>
    [Theory]
    [InlineData(50000, 0.5f)]
    [InlineData(999, 0f)]
    [InlineData(150000, 1f)]
    [InlineData(256000, 0f)] // a byte holds the percents
    public void Moments_are_shares_of_the_clip(int stored, float share)
    {
        // Written by hand, not with Pack, so that the reader is held to the byte layout itself.
        // Each list is preceded by its length as a ushort: function names, models, states, events.
        // The event names its function by index, here 0 for LoopStop.
        var to = new ProtoStream();
        writeUShort(to, 1);
        writeString(to, "LoopStop");
        writeUShort(to, 1);
        writeString(to, "boar");
        writeUShort(to, 1);
        writeString(to, "run");
        writeUShort(to, 1);
        writeInt(to, stored);
        writeInt(to, 0);
        writeInt(to, 2);
        writeString(to, "");
        writeBool(to, false);
        writeUShort(to, 0);
        ActionMgr.initActData(to.ToArray());
        Assert.Equal(new AEvent(share, "LoopStop", 2, null), Assert.Single(ActionMgr.roleList["boar"].Astates["run"].AEvents));
    }

    [Fact]
    public void An_event_with_a_check_looks_at_the_request_again()
    {
        // Index 99 lies far outside the one-entry function list, yet loading succeeds, because an
        // event with a check gets CheckStateString as its function.
        ActionMgr.initActData(Pack(new AEventVo { functionIndex = 99, stringParameter = "x", aEventChange = ToSecond }));
        var happening = Assert.Single(ActionMgr.roleList["boar"].Astates["run"].AEvents);
        Assert.Equal(("CheckStateString", "NotEqual,3,attack2"), (happening.functionName, happening.stringParameter));
    }

    [Fact]
    public void Damaged_data_leaves_the_last_set()
    {
        var sound = Pack(new AEventVo());
        ActionMgr.initActData(sound);
        var known = ActionMgr.roleList;
        // Pack lists one function, so index 1 is just past the end. The next line cuts three bytes
        // off a valid set instead. Both must throw before roleList is replaced, hence the check
        // for the same object.
        Assert.Throws<InvalidDataException>(() => ActionMgr.initActData(Pack(new AEventVo { functionIndex = 1 })));
        Assert.Throws<InvalidDataException>(() => ActionMgr.initActData(sound[..^3]));
        Assert.Same(known, ActionMgr.roleList);
        // Four zero bytes are a complete set: a function count of 0 and a model count of 0.
        ActionMgr.initActData(new byte[4]);
        Assert.Empty(ActionMgr.roleList);
    }

    /// <summary>A clip that is over without an event would leave its actor standing there as if frozen.</summary>
    [Fact]
    public void Every_body_comes_back_from_all_that_it_does() =>
        Assert.Empty(from table in Tables().roleList.Values
                     from state in table.Astates.Values
                     where state is { name: not "float", AEventChanges.Count: < 10 } && state.AEvents.LastOrDefault()?.time != 100
                     select $"{table.assetName} {state.name}");

    [Fact]
    public void Whoever_is_in_the_design_tables_can_move()
    {
        var store = new BaseDataMgr();
        store.init(SysDataRead.Read(DesignDataBuilder.Build(Repository.Content).Data));
        // Player models are looked up with an "r" behind the number, as in "100001r"; monsters,
        // NPCs and trumps go by the bare number.
        IEnumerable<string> models =
        [
            .. store.GetDataListByType<SysRoleBaseInfoVo>().Select(static row => row.Model + "r"),
            .. store.GetDataListByType<SysMonsterVo>().Select(static row => $"{row.res}"),
            .. store.GetDataListByType<SysNpcVo>().Select(static row => $"{row.model}"),
            .. store.GetDataListByType<SysTrumpVo>().Select(static row => $"{row.model}"),
        ];
        // What is left over are models without an action table, so a failure lists the missing
        // ones by name.
        Assert.Empty(models.Distinct().Except(Tables().roleList.Keys));
    }

    [Theory]
    [InlineData("free run", "a.actions(1): a set begins with 'set' and its name")]
    [InlineData("set a\n  clip jig", "a.actions(2): nobody asks for a clip 'jig'")]
    [InlineData("set a\n  clip hit\n    50 Sneeze", "a.actions(3): no component of a model has the method Sneeze")]
    [InlineData("set a for 1\nset b for 1", "a.actions(2): the model 1 moves in another way already")]
    public void What_nobody_understands_is_named(string text, string problem) =>
        Assert.Equal(problem, Assert.Throws<ContentException>(() => ActionReader.Read(Line.Read(text, "a.actions"))).Message);

    /// <summary>
    /// The files are sorted, so the outcome does not hang on the order in which the disk lists
    /// them. All lines go through one Read, which lets a clash between two files be noticed like
    /// one within a file.
    /// </summary>
    internal static ActionDataVo Tables() =>
        ActionReader.Read(Directory.EnumerateFiles(Path.Combine(Repository.Content, "actions")).Order().SelectMany(file => Line.Read(File.ReadAllText(file), file)));

    private static byte[] Pack(AEventVo happening) => ActionDataFile.Pack(new()
    {
        functionList = ["LoopStop"],
        roleList = { ["boar"] = new() { assetName = "boar", Astates = { ["run"] = new() { name = "run", AEvents = [happening] } } } },
    });
}
