/*
 * Keeps the latest state of the vault race and answers questions about it. OnInfo stores both
 * guilds' boxes and has Survey work out which keepers have fallen; the counts and the unlock
 * checks read those results, not the boxes. Listeners are told last, when all of it agrees. The
 * button at the end uses the same state to decide whether it is wanted and when to ask for news.
 */
namespace com.game.module.GuildVault;

/// <summary>The vault: two guilds race past nine keepers each, and the first through may fight the last. Every update comes with its message.</summary>
public sealed partial class GuildTreasureMode : BaseMode<GuildTreasureMode>
{
    public const int FewestMembers = 5;
    public const int UPDATE_INFO = 1, UPDATE_SIGN = 2, UPDATE_RANK = 3;
    public const byte SigningUp = 1, Racing = 2;
    public const int Checkpoints = 9, FinalBoss = 10;

    /// <summary>
    /// Derived from myBox and youBox, and to be rebuilt whenever those are replaced.
    /// </summary>
    private Dictionary<uint, bool> mine = [], theirs = [];

    public byte m_state { get; private set; }

    /// <summary>When that phase ends.</summary>
    public uint m_time { get; private set; }

    /// <summary>Entries left.</summary>
    public byte m_count { get; private set; }

    public PGuildVault myBox { get; private set; } = new();
    public PGuildVault youBox { get; private set; } = new();
    public List<PGuildVaultBoss> myBossList => myBox.list;
    public List<PGuildVaultBoss> youBossList => youBox.list;

    public byte m_pos { get; private set; }
    public uint m_hurt { get; private set; }
    public List<PGuildVaultRank> list { get; private set; } = [];

    /// <summary>The checkpoints passed.</summary>
    public int Mycount => Passed(mine);
    public int YouCount => Passed(theirs);

    public void OnInfo(GuildVaultInfoMsg_126_1 msg)
    {
        m_state = msg.state;
        // The message gives the time left; adding the server's clock makes it a fixed end that a
        // Deadline can test.
        m_time = msg.time + (uint)ServerTime.Instance.Timestamp;
        m_count = msg.count;
        myBox = msg.myBox;
        youBox = msg.youBox;
        // Survey also sorts the list it is given, so this must come before the update for
        // listeners to find the keepers in order.
        mine = Survey(myBossList);
        theirs = Survey(youBossList);
        DataUpdateWithParam(UPDATE_INFO, msg);
    }

    public void OnSign(GuildVaultSignMsg_126_2 msg)
    {
        MessageManager.Show(Word("GuildTreasureMode_100"));
        DataUpdateWithParam(UPDATE_SIGN, msg);
    }

    public void OnRank(GuildVaultRankMsg_126_3 msg)
    {
        m_pos = msg.pos;
        m_hurt = msg.hurt;
        // A new list each time, sorted by place, so a reference kept from before does not change.
        list = [.. msg.list.OrderBy(static member => member.pos)];
        DataUpdateWithParam(UPDATE_RANK, msg);
    }

    /// <summary>Which keepers have fallen, by their places from 1.</summary>
    public Dictionary<uint, bool> MyCheckpoint() => mine;

    /// <inheritdoc cref="MyCheckpoint"/>
    public Dictionary<uint, bool> YouCheckpoint() => theirs;

    public bool m_IsUnlock(uint num) => IsOpen(num, mine);

    public bool y_IsUnlock(uint num) => IsOpen(num, theirs);

    public bool isGuildTreasureCopy(uint mapId) => BaseDataMgr.instance.Find<SysMapVo>(mapId) is { type: MapTypeConst.CROSS, subtype: MapTypeConst.GUILDTREASURE };

    public bool isOpenTreasure() => m_state == Racing && m_count != 0 && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_TREASURE, false);

    [At(EnterInstance.GuildVault)]
    private static void RememberWayBack()
    {
        if (Instance.isGuildTreasureCopy(MapParser.Instance.MapId)) CopyMode.Instance.SetAfterExitCopyOpenPanel(UIGuideConst.UI_TREASURE, null);
    }

    /// <summary>
    /// Capped because the final keeper may be in the list too: ten fallen still count as 9
    /// checkpoints.
    /// </summary>
    private static int Passed(Dictionary<uint, bool> fallen) => Math.Min(fallen.Values.Count(static has => has), Checkpoints);

    /// <summary>It puts the keepers in their order.</summary>
    private static Dictionary<uint, bool> Survey(List<PGuildVaultBoss> keepers)
    {
        keepers.Sort(static (a, b) => a.no.CompareTo(b.no));
        // The key is the place after sorting, not the keeper's own number: keepers 11, 12 and 13
        // become 1, 2 and 3.
        return keepers.Index().ToDictionary(static one => (uint)one.Index + 1, static one => one.Item.hp == 0);
    }

    /// <summary>
    /// Looks at no more than the first two keepers named in unlock, and all of those must have
    /// fallen. With [1, 2] and only 1 fallen it stays shut. A keeper not in the survey counts as
    /// standing, an empty unlock is open, and an unknown num is shut.
    /// </summary>
    private static bool IsOpen(uint num, Dictionary<uint, bool> fallen) =>
        BaseDataMgr.instance.Find<SysGuildVaultVo>(num)?.unlock.Take(2).All(before => fallen.GetValueOrDefault(before)) == true;
}

internal sealed class GuildVaultButton() : FeatureButton(BarButton.btn_GuildTreasure)
{
    protected override bool IsWanted => GuildTreasureMode.Instance.isOpenTreasure();

    protected internal override void Tick()
    {
        // Once the phase has run out, asks for the race anew; the answer brings the next state and
        // its end through OnInfo.
        if (IsWanted && Deadline.At(GuildTreasureMode.Instance.m_time).IsOver) GuildTreasureControl.Instance.Send_126_1();
    }
}
