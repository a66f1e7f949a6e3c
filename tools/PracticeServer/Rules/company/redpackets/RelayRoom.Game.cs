using com.game.module.RedPackets;

namespace Lanternvale.PracticeServer.Rules;

// Five rounds: one sends, all grab, and the luckiest sends next. Who does not act in time has it done for them.
public sealed partial class RelayRoom
{
    public const int Rounds = 5, Patience = 10;

    private readonly Dictionary<Hero, ChainStaticMsg_91_14> _results = [];
    private readonly List<PChainPlayer> _grabs = [];
    private readonly List<Alarm> _alarms = [];

    /// <summary>Those of the packet on the table; none while it is waited for.</summary>
    private List<uint> _shares = [];

    private Hero? _sender;
    private ushort _round;

    public bool IsPlaying => _sender != null;

    public bool TryStart()
    {
        if (IsPlaying || Seats.Count < 2 || !Seats.Skip(1).All(IsReady) || Seats.TrueForAll(static hero => hero.IsInvented)) return false;
        _round = 0;
        _results.Clear();
        foreach (var hero in Seats) _results[hero] = new();
        Call(Seats[0]);
        return true;
    }

    public void Give(Hero hero)
    {
        Need(hero == _sender && _shares.Count == 0, No.NotNow);
        if (CanPay(hero)) PutOnTable();
        else hero.Send(new ChainSilverLackMsg_91_17 { silver = RedPacketReplayMode.INGOT_LIMIT_MIN });
    }

    public uint Grab(Hero hero)
    {
        Need(IsPlaying && _shares.Count > 0, No.NotNow);
        Need(!HasGrabbed(hero), RedPacketRules.HadShare);
        var share = _shares[_grabs.Count];
        _grabs.Add(Describe(hero, share));
        _results[hero].gotSilver += share;
        if (!hero.IsInvented) hero.Give(Item(RelayRules.Ingots, share));
        var best = _grabs.MaxBy(static grab => grab.grabSilver)!;
        Tell(new ChainRoundResultMsg_91_13
        {
            round = _round, sendId = _sender!.Id, sendName = _sender.Name, num = (byte)_shares.Count,
            totalAmount = RedPacketReplayMode.INGOT_LIMIT_MIN, bestId = best.id, list = [.. _grabs],
        });
        if (_grabs.Count == _shares.Count) EndRound(Seats.Find(seated => seated.Id == best.id)!);
        return share;
    }

    private static bool CanPay(Hero hero) => hero.IsInvented || hero.Count(RelayRules.Ingots) >= RedPacketReplayMode.INGOT_LIMIT_MIN;

    private bool HasGrabbed(Hero hero) => _grabs.Exists(grab => grab.id == hero.Id);

    private void Call(Hero sender)
    {
        _sender = sender;
        _shares = [];
        sender.TellOthers(Seats, new ChainWaitPacketMsg_91_9 { round = ++_round, roleId = sender.Id, name = sender.Name, silver = RedPacketReplayMode.INGOT_LIMIT_MIN });
        sender.Send(new ChainNotifyToSendPacketMsg_91_7 { round = _round, num = (byte)Seats.Count, silver = RedPacketReplayMode.INGOT_LIMIT_MIN });
        After(sender.IsInvented ? Pause : Patience, () =>
        {
            if (CanPay(sender)) PutOnTable();
            else End();
        });
    }

    private void PutOnTable()
    {
        var sender = _sender!;
        StopAlarms();
        if (!sender.IsInvented) sender.Pay(Item(RelayRules.Ingots, RedPacketReplayMode.INGOT_LIMIT_MIN));
        _results[sender].sendTimes++;
        _results[sender].lostSilver += RedPacketReplayMode.INGOT_LIMIT_MIN;
        _shares = Packet.Split(RedPacketReplayMode.INGOT_LIMIT_MIN, Seats.Count, world.Chance);
        _grabs.Clear();
        Tell(new ChainPacketInfoMsg_91_10 { roleId = sender.Id, job = sender.Job, name = sender.Name, words = "" });
        foreach (var (index, hero) in Seats.Index()) After(hero.IsInvented ? index + 1 : Patience, () => GrabFor(hero));
    }

    private void GrabFor(Hero hero)
    {
        if (!HasGrabbed(hero)) Grab(hero);
    }

    private void EndRound(Hero luckiest)
    {
        StopAlarms();
        _results[luckiest].bestLuck++;
        After(2 * Pause, _round < Rounds ? () => Call(luckiest) : End);
    }

    /// <summary>What is left on the table goes back to who sent it.</summary>
    private void End()
    {
        StopAlarms();
        if (_sender is { IsInvented: false } sender && _shares.Skip(_grabs.Count).Sum(static share => share) is > 0 and var left)
            sender.Give(Item(RelayRules.Ingots, left));
        _sender = null;
        _ready.Clear();
        Tell(Describe());
        foreach (var hero in Seats)
        {
            _results[hero].round = _round;
            hero.Send(_results[hero]);
        }
    }

    private void After(int seconds, Action ring) => _alarms.Add(world.Clock.After(seconds, ring));

    private void StopAlarms()
    {
        _alarms.ForEach(static alarm => alarm.Cancel());
        _alarms.Clear();
    }
}
