/*
 * Compares the game's own message format with MemoryPack in time and memory, for a crowd coming
 * into sight and for a full bag. Run builds each message and lets Record copy it by reflection
 * into a record with the same fields, so both sides carry equal values. Compare wraps the four
 * operations as actions, BestOfEach times them in turn, and Allocated weighs the two reads at the
 * end. Building and copying are done before any clock starts.
 */
using System.Buffers;
using System.Collections;
using Lanternvale.ProtocolMirror;
using MemoryPack;
using PCustomDataType;
using Proto;

namespace Lanternvale.Bench;

/// <summary>Encoding and decoding the two largest everyday messages, beside MemoryPack on the same fields.</summary>
public static class ProtocolBench
{
    private const int Rounds = 400, Repeats = 20;

    public static void Run()
    {
        var sight = new MapRoleEnterMsg_4_4 { roles = [.. Enumerable.Range(1, 50).Select(Player)] };
        Compare("protocol.sight", sight, (SightRecord)Record(sight, typeof(SightRecord)), ServerWriter.Write_MapRoleEnterMsg_4_4,
            static stream => new MapRoleEnterMsg_4_4().read(stream));

        var bag = new GoodsInfoMsg_5_1 { repos = 1, goodsInfo = [.. Enumerable.Range(1, 200).Select(Item)] };
        Compare("protocol.bag", bag, (BagRecord)Record(bag, typeof(BagRecord)), ServerWriter.Write_GoodsInfoMsg_5_1,
            static stream => new GoodsInfoMsg_5_1().read(stream));
    }

    private static void Compare<TMessage, TRecord>(
        string name, TMessage message, TRecord record, Action<ProtoStream, TMessage> write, Action<ProtoStream> read)
    {
        // The module and sub byte of a received message, so that its checksum is passed over.
        var stream = new ProtoStream([0, 0]);
        var buffer = new ArrayBufferWriter<byte>(1 << 16);
        byte[] packed = MemoryPackSerializer.Serialize(record);

        // Position 2 lies behind the two leading bytes. Each write starts there again and so
        // replaces the last message instead of appending to it.
        Action ourWrite = () => { stream.Position = 2; write(stream, message); };
        // Reads what the write above left in the stream, so the write must have run at least once;
        // its place in the list below sees to that.
        Action ourRead = () => { stream.Position = 2; read(stream); };
        // Resetting the count reuses the buffer, so its growth does not weigh on later rounds.
        Action theirWrite = () => { buffer.ResetWrittenCount(); MemoryPackSerializer.Serialize(buffer, record); };
        Action theirRead = () => MemoryPackSerializer.Deserialize<TRecord>(packed);

        // The order fixes the indexes below: 0 and 1 are our and their write, 2 and 3 our and
        // their read.
        double[] best = BestOfEach(ourWrite, theirWrite, ourRead, theirRead);
        Figure.Print($"{name}.write", best[0], "us");
        Figure.Print($"{name}.read", best[2], "us");
        Figure.Print($"{name}.write.ratio", best[0] / best[1]);
        Figure.Print($"{name}.read.ratio", best[2] / best[3]);
        // A ratio of sums, so the slower operation weighs more: 3 + 5 against 2 + 2 gives 2.
        Figure.Print($"{name}.ratio", (best[0] + best[2]) / (best[1] + best[3]));
        // Taken after the timing, when what is set up on first use already exists.
        Figure.Print($"{name}.allocated.ratio", (double)Allocated(ourRead) / Allocated(theirRead));
    }

    /// <summary>Microseconds of one call each. The rivals take turns, so that a busy machine slows both.</summary>
    private static double[] BestOfEach(params Action[] actions)
    {
        double[] best = [.. actions.Select(_ => double.MaxValue)];
        // The rounds are the outer loop, so each action runs once per round. A batch of 20 calls
        // that takes 0.5 ms counts as 25 microseconds a call.
        for (int round = 0; round < Rounds; round++)
            for (int i = 0; i < actions.Length; i++)
                best[i] = Math.Min(best[i], Figure.BestOf(1, () => Repeat(actions[i])) * 1000 / Repeats);
        return best;
    }

    /// <summary>
    /// One call is short beside the cost of starting and reading the clock, so a batch is timed as
    /// a whole.
    /// </summary>
    private static void Repeat(Action action)
    {
        for (int i = 0; i < Repeats; i++)
            action();
    }

    /// <summary>
    /// Counts the calling thread only, so the action must do its work on that thread.
    /// </summary>
    private static long Allocated(Action action)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    /// <summary>
    /// The values vary a little with the id: 16 of the 50 players, those with an id divisible by 3,
    /// have a loveName and the others an empty one.
    /// </summary>
    private static PMapRole Player(int id) => new()
    {
        id = (ulong)id, name = $"Player {id}", sex = 1, level = 150, job = 2, mapId = 10001, x = 40, y = 52,
        hp = 900_000, hpFull = 1_000_000, buffList = [3001, 3002, 3003], weapon = 110101, titleList = [20301, 20419],
        vip = 7, fightPoint = 12_345_678, fashion = 120101, wing = 130101, wingAwakeLevel = 3,
        petList = [new() { trumpId = 501, hp = 5000, hpFull = 5000 }, new() { trumpId = 502, hp = 4000, hpFull = 5000 }],
        battleInfo = [new() { attr = new() { hp = 900_000, hpFull = 1_000_000, defP = 4000, defM = 5000, speed = 300 } }],
        loveName = id % 3 == 0 ? "Somebody" : "", guildId = 12, guildName = "Lamplighters", stageLevel = 12,
        fightSpirit = [new() { lvl = 3, skills = [7001, 7002] }], elfSkill = [8001], dancerName = "",
    };

    /// <summary>
    /// Every fourth item carries equipment, 50 of the 200. The id goes into pos as a byte, so more
    /// than 255 items would wrap around.
    /// </summary>
    private static PGoods Item(int id) => new()
    {
        id = (uint)id, goodsId = 100_000 + (uint)id, count = 12, pos = (byte)id, bind = 1, durability = 100,
        equip = id % 4 == 0 ? [Equip()] : [],
    };

    private static PEquip Equip() => new()
    {
        pos = 3, fightPoint = 4321,
        appraiseAttr = [.. Enumerable.Range(1, 3).Select(type => new PEquipAppraise { type = (byte)type, val = 250, color = 4 })],
    };

    /// <summary>The record with the same field values.</summary>
    private static object Record(object source, Type type)
    {
        // The record's fields lead the copy: each needs a field of the same name in the source, or
        // the lookup yields null and the copy fails. Fields that only the message has are left
        // out.
        object record = Activator.CreateInstance(type)!;
        foreach (var field in type.GetFields())
            field.SetValue(record, Value(source.GetType().GetField(field.Name)!.GetValue(source)!, field.FieldType));
        return record;
    }

    /// <summary>
    /// Record and Value call each other until they reach strings and primitives, which are taken as
    /// they are. A null value would fail at GetType, so the messages above must set each reference
    /// field that the record has.
    /// </summary>
    private static object Value(object value, Type type)
    {
        if (value is not IList items)
            return value is string || value.GetType().IsPrimitive ? value : Record(value, type);

        // The target must be a generic list type with an empty constructor, since its first type
        // argument says what each item becomes: the two entries of petList turn into two records
        // of that type.
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (object item in items)
            list.Add(Value(item, type.GetGenericArguments()[0]));
        return list;
    }
}
