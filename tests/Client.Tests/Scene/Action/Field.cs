/*
 * Sets up a small world without a screen, in which tests place actors and move time on by whole
 * frames. The constructor fills the global singletons with a map, design rows, action tables and a
 * fresh hero, and makes itself the connection, so that requests land in Sent. After that a test
 * may close tiles, let actors in through Enter and call Step. Dispose takes the globals back, so
 * only one Field may be in use at a time.
 */
using System.Numerics;
using com.game;
using com.game.consts;
using com.game.data;
using com.game.manager;
using com.game.vo;
using com.net;
using com.world.bases;
using com.world.bases.consts;
using com.world.path;
using Lanternvale.ContentBuilder.Actions;
using Lanternvale.Engine;
using Lanternvale.Tests.Data;
using Lanternvale.Tests.Framework;
using Proto;

namespace Lanternvale.Tests.Scene;

/// <summary>
/// Open ground of 40 by 40 tiles, with actors who have clips but no looks. The display gives them all that moves them, as in the game. What they tell
/// the server is noted down.
/// </summary>
internal sealed class Field : SilentSocket, IDisposable
{
    private const int Side = 40;

    /// <summary>
    /// Kept only to explain a failed Enter, where the assertion prints them.
    /// </summary>
    private readonly List<string> errors = [];
    private readonly MapDataVo map = new() { map_id = 1, tileRow = Side, tileCol = Side, tiles = new byte[Side, Side] };

    public Field(bool needsReports = false, int type = MapTypeConst.WILD_BOSS_MAP, bool canRide = false, params object[] rows)
    {
        Platform = Headless.Start();
        Log.Written += Note;
        var here = new SysMapVo { unikey = 1, type = type, subtype = 1, need_synchronization = needsReports, can_ride = canRide };
        BaseDataMgr.instance.init(BaseDataMgrTests.Store([here, .. rows]).data!);
        ActionMgr.initActData(ActionDataFile.Pack(ActionDataTests.Tables()));
        AppNet.gameNet = this;
        // The old hero goes before the values are set, or they would be written to an object that
        // is then dropped.
        MeVo.ClearInstance();
        MeVo.instance.Id = 1;
        MeVo.instance.Type = DisplayType.ROLE;
        MeVo.instance.ModelID = "100001";
        MapParser.Instance.MapVo = here;
        MapMode.IsChangingScene = MapMode.InStory = MapMode.DisableInput = false;
        // A new array holds 0, the value that Close writes for a blocked tile, so without this
        // call nobody could walk.
        Close(0, 0, 0); // lays the ground
    }

    public Headless Platform { get; }

    /// <summary>The requests since the last time: the places that they tell, in hundredths of a unit.</summary>
    public List<string> Sent { get; } = [];

    /// <summary>Closes some tiles of a row.</summary>
    public void Close(int row, int from, int to)
    {
        // An empty range opens the whole ground again. Otherwise the columns from "from" up to but
        // not including "to" are blocked, so Close(29, 0, 40) shuts a full row.
        if (from == to)
            foreach (ref var tile in System.Runtime.InteropServices.MemoryMarshal.CreateSpan(ref map.tiles![0, 0], Side * Side)) tile = TileConstant.ROAD_TYPE;
        for (var column = from; column < to; column++) map.tiles![row, column] = 0;
        MapParser.Instance.mapDataVo = map;
        // The path finder is set up again after each change of the tiles.
        AutoRoad.GetAstar().Init(map);
    }

    /// <summary>Lets somebody come, and waits until it is dressed.</summary>
    public T Enter<T>(BaseDisplay display, DisplayVo vo, float x, float z) where T : BaseControler
    {
        if (vo == MeVo.instance) AppMap.Instance.me = (MeDisplay)display;
        // A player without a maximum gets 100 so as not to arrive dead. One whose Hp is already
        // set keeps both values.
        if (vo is PlayerVo { Hp: 0 } player) player.CurHp = player.Hp = 100;
        vo.X = x;
        // The flat position of the data object has its Y along the world's z.
        vo.Y = z;
        display.SetVo(vo, true);
        // Hands over a ready body in place of a loaded model. Dressing still takes some frames,
        // and 40 are the limit, so that a failure ends in the assertion and not in an endless
        // loop.
        display.LoadModelCallBack(Body());
        for (var frame = 0; frame < 40 && !display.isCreatedModeSucced; frame++) App.Step();
        Assert.True(display.isCreatedModeSucced, string.Join('\n', errors));
        return (T)display.Controller!;
    }

    public MeControler EnterHero(float x = 10, float z = 10) => Enter<MeControler>(new MeDisplay(), MeVo.instance, x, z);

    /// <summary>
    /// Only the id of the row is used here, so the full row belongs in the constructor's rows.
    /// </summary>
    public ActionControler EnterMonster(SysMonsterVo row, float x = 10, float z = 10) =>
        Enter<ActionControler>(new MonsterDisplay(), new MonsterVo { Id = 7, Type = DisplayType.MONSTER, ModelID = "300001", monsterId = (uint)row.id }, x, z);

    public static void Step(float seconds)
    {
        // The small deduction absorbs rounding: a product of 6.00001 runs 6 frames, not 7. A true
        // part of a frame counts as a whole one, so 4.5 runs 5.
        for (var frame = 0; frame < seconds * Clock.FramesPerSecond - 0.01f; frame++) App.Step();
    }

    public static SceneObject Body()
    {
        var body = new SceneObject("body");
        // Every clip lasts half a second and has no events of its own. Standing, walking and
        // riding repeat, "die" stays on its last picture, and the rest end, which is why tests
        // wait 0.6 s to see a blow over.
        body.Add<ClipAnimation>().Clips = [.. ActionState.ClipState.Keys.Select(static clip => new Clip(clip, 0.5f,
            clip is "idel" or "run" or "idel_city" or "run_city" or "float" || clip.StartsWith("ride", StringComparison.Ordinal) ? WrapMode.Loop : clip == "die" ? WrapMode.HoldLast : WrapMode.Once, []))];
        body.Add<BoxCollider>().Size = new(1, 2, 1);
        return body;
    }

    private void Note(string text, string stack, LogKind kind)
    {
        if (kind is LogKind.Error or LogKind.Exception) errors.Add(text + stack);
    }

    public void Dispose()
    {
        // Log.Written is static and would otherwise keep calling this object after its test.
        Log.Written -= Note;
        AppMap.Instance.me = null;
        AppNet.gameNet = null!;
        MapParser.Instance.MapVo = null;
        MapParser.Instance.mapDataVo = null;
        MeVo.ClearInstance();
    }

    public override void send(ProtoStream msdata)
    {
        var data = msdata.Data;
        var text = $"{data[0]}_{data[1]}";
        // From byte 4 on, each place takes four bytes: two 16-bit numbers, high byte first. The
        // bytes 3, 232, 3, 232 become " 1000,1000", which is 10 units each way.
        if (text == "4_18")
            for (var at = 4; at < data.Length; at += 4) text += $" {data[at] << 8 | data[at + 1]},{data[at + 2] << 8 | data[at + 3]}";
        Sent.Add(text);
    }
}
