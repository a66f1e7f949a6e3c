namespace Lanternvale.PracticeServer.Map;

/// <summary>What a monster has lost. Where it stands in several places at once, they share this: what it loses in one, it has lost in all.</summary>
public interface IBody
{
    ulong Lost { get; }

    void Lose(ulong amount);
}

// What a monster has taken: wounds, dents in its shield, and buffs.
public sealed partial class Beast
{
    private const byte HealthKey = 2, BuffsKey = 4;
    private const uint Poison = 100004;

    private IBody _body;
    private ulong _lostTold;
    private uint _dents;

    public ulong Hp => HpFull - _body.Lost;

    private ulong HpFull => (ulong)(_kind.hp * _place.HealthFactor);

    /// <summary>Who has struck it last.</summary>
    public Hero? Foe { get; set; }

    /// <summary>It has gone by itself, because its time was up or its goal reached: it leaves nothing.</summary>
    public bool HasRunOff { get; set; }

    /// <summary>How much health each has taken from it. That is still known when it has fallen.</summary>
    public Dictionary<Hero, ulong> Wounds { get; } = [];

    public BuffList Buffs { get; } = new();

    public bool IsHeld => (Buffs.State() >> GameConst.STATE_POS_NO_MOVE & 1) != 0;
    public bool IsSilenced => (Buffs.State() >> GameConst.STATE_POS_NO_USE_SKILL & 1) != 0;

    /// <summary>How many blows its shield blunts.</summary>
    private uint ShieldFull => _kind.shield_def is [[.., var points], ..] ? (uint)points : 0;

    /// <summary>Takes health, tells everybody, and lets it fall when none is left.</summary>
    public void Hurt(Hero by, ulong amount)
    {
        if (!IsAlive || Hp == 0) return;
        Foe = by;
        if (amount == 0) return;
        if (_dents < ShieldFull) _place.Tell(new MapMonShieldMsg_4_51 { list = [new() { id = Id, shield = ShieldFull - ++_dents, shieldFull = ShieldFull }] });
        var taken = Math.Min(amount, Hp);
        _body.Lose(taken);
        Wounds[by] = Wounds.GetValueOrDefault(by) + taken;
        ShowHealth();
        if (Hp == 0) _place.Fell(this, by);
        else if (Buffs.Remove(BuffConst.SLEEP_BUFFID)) Show(BuffsKey, [.. Buffs.Pairs()]);
    }

    /// <summary>Takes health without a blow.</summary>
    public void Wane(ulong amount) => _body.Lose(Math.Min(amount, Hp));

    /// <summary>The giver's client shows the buff already.</summary>
    public void GiveBuff(Hero by, SysBuffVo row)
    {
        var (clock, buff) = (_place.World.Clock, Buffs.Add(row, _place.World.Clock.Seconds));
        Show(BuffsKey, [.. Buffs.Pairs()], except: by);
        if (buff.Until != 0) clock.After(buff.Until - clock.Seconds, () => { if (Buffs.All.Remove(buff)) Show(BuffsKey, [.. Buffs.Pairs()]); });
        if (row is { is_debuff: true, last_interval: > 0, valueArray: [(int)PropertyConst.hp, var isShare, var value, ..] })
            Gnaw(isShare == 1 ? HpFull * (ulong)value / 10_000 : (ulong)value);

        void Gnaw(ulong amount) => clock.After(row.last_interval / 1000.0, () =>
        {
            if (!Buffs.All.Contains(buff) || by.Place != _place) return; // whoever has gone could not be paid for the kill
            Hurt(by, row.id == Poison && _kind.quality == 3 ? amount / 2 : amount);
            Gnaw(amount);
        });
    }

    /// <summary>It has been pulled, or has walked on a client's authority.</summary>
    public void StandAt(System.Numerics.Vector2 tile) => _at = tile;

    /// <summary>Shows what it has lost without a blow here. If it falls by that, it leaves nothing.</summary>
    private void CatchUp()
    {
        if (_body.Lost == _lostTold) return;
        ShowHealth();
        if (Hp > 0) return;
        HasRunOff = true;
        _place.Fell(this, _place.Visitors[0]);
    }

    /// <summary>As it was before the fight.</summary>
    private void Mend()
    {
        _body = new Own();
        _lostTold = 0;
        _dents = 0;
        Foe = null;
        Buffs.All.Clear();
    }

    private void ShowHealth()
    {
        _lostTold = _body.Lost;
        Show(HealthKey, [Hp]);
    }

    private void Show(byte key, List<ulong> values, Hero? except = null) =>
        _place.Tell(new MapMonUpdateMsg_4_11 { id = Id, changeList = [new() { key = key, value = values }] }, except);

    private sealed class Own : IBody
    {
        public ulong Lost { get; private set; }

        public void Lose(ulong amount) => Lost += amount;
    }
}
