using System.Text.Json.Serialization;

namespace Lanternvale.PracticeServer;

/// <summary>A hero has fallen, by the hand of another one or of a monster.</summary>
public sealed record Fallen(Hero? Killer) : Deed;

// Health and buffs. Health is the server's only where it settles the fights; elsewhere it believes the client.
public sealed partial class Hero
{
    private const byte AsPlayer = 2;
    private const int Absorption = 1012;

    private sealed class Wounds
    {
        public ulong Lost;
        public bool IsFallen;
        public double LastHurt;
    }

    [JsonIgnore]
    public ulong HealthLeft
    {
        get => IsFallen ? 0 : Health - Math.Min(Note<Wounds>().Lost, Health - 1);
        set => Note<Wounds>().Lost = Health - Math.Min(value, Health);
    }

    [JsonIgnore] public bool IsFallen => Note<Wounds>().IsFallen;

    [JsonIgnore] public double SecondsUnhurt => Clock.Seconds - Note<Wounds>().LastHurt;

    [JsonIgnore] public BuffList Buffs => _records.Get<BuffList>(World);

    /// <summary>Buffs hide the hero, or let nobody strike.</summary>
    [JsonIgnore] public bool IsOutOfReach => (Buffs.State() & (1u << GameConst.STATE_POS_HIDE | 1u << GameConst.STATE_POS_NOTBEATTACK)) != 0;

    [JsonIgnore] public bool IsSilenced => (Buffs.State() >> GameConst.STATE_POS_NO_USE_SKILL & 1) != 0;

    /// <summary>Takes health, and shows that to everybody around but the client that has reported it.</summary>
    /// <param name="by">Another hero; nobody for a monster, a trap or a poison.</param>
    public void Hurt(ulong amount, Hero? by = null, Hero? reporter = null)
    {
        if (IsFallen) return;
        Note<Wounds>().LastHurt = Clock.Seconds;
        Place?.Tell(new SkillDropHpMsg_13_13
        {
            roleId = Id, type = AsPlayer, dropHp = amount, missTimes = (byte)(amount == 0 ? 1 : 0),
            actorType = by == null ? (byte)1 : AsPlayer, actorId = by?.Id ?? 0,
        }, except: reporter);
        if (amount >= HealthLeft) Fall(by);
        else ShowHealth(HealthLeft -= amount, isGain: false, except: reporter == this ? this : null);
    }

    /// <summary>Takes a blow of the cast. No client works that one out, so the hero's shields count here, and what is thrown back.</summary>
    public void TakeBlow(ulong amount, Hero by)
    {
        if (IsOutOfReach) return;
        foreach (var buff in Buffs.All.ToArray())
        {
            if (BuffList.RowOf(buff)?.valueArray is not [Absorption, var isShare, var value, ..]) continue;
            var strength = isShare == 1 ? Health * (ulong)value / 10_000 : (ulong)value;
            var taken = Math.Min(amount, strength - Math.Min(buff.Absorbed, strength));
            buff.Absorbed += taken;
            amount -= taken;
            if (buff.Absorbed >= strength) TakeBuff(buff.Id);
        }
        Hurt(amount, by);
        if (amount > 0 && Attributes.Reflection is [var chance, var share, var most, ..] && Chance.Hits(chance))
            by.Hurt(Math.Min(amount * (ulong)share / 10_000, (ulong)most), by: this);
    }

    public void Heal(ulong amount, Hero? reporter = null)
    {
        if (!IsFallen && HealthLeft < Health) ShowHealth(HealthLeft = Math.Min(HealthLeft + amount, Health), isGain: true, except: reporter);
    }

    /// <summary>The buffs of the fight end with the life.</summary>
    public void Fall(Hero? killer = null)
    {
        if (IsFallen) return;
        Note<Wounds>().IsFallen = true;
        if (Buffs.All.RemoveAll(static buff => BuffList.RowOf(buff)?.dead_remove == true) > 0) ShowBuffs();
        ShowHealth(0, isGain: false, except: this);
        Place?.Tell(DeathNews());
        (Place as Instance)?.OnDeath(this);
        Did(new Fallen(killer));
    }

    /// <summary>Whole again. It is for the caller to tell the clients.</summary>
    public void Recover() => _notes.Remove<Wounds>();

    /// <param name="by">Whose client shows it already. That one also counts how often it has come, and would begin anew with each list.</param>
    public void GiveBuff(uint id, uint level = 1, Hero? by = null)
    {
        var row = Row<SysBuffVo>(id * 100L + level);
        if (row.is_debuff && (Buffs.State() >> GameConst.STATE_POS_IMMUNITY & 1) != 0) return;
        WatchBuff(Record<BuffList>().Add(row, Clock.Seconds));
        ShowBuffs(by);
    }

    public void TakeBuff(uint id)
    {
        if (Buffs.Remove(id)) ShowBuffs();
    }

    internal void WatchBuff(BuffList.Buff buff)
    {
        if (buff.Until != 0) After(buff.Until - Clock.Seconds, () => { if (Buffs.Expire(Math.Max(Clock.Seconds, buff.Until))) ShowBuffs(); });
    }

    /// <summary>The own client counts in seconds.</summary>
    public RoleListMsg_3_2 BuffInfo() => new()
    {
        list = [.. from buff in Buffs.All let row = BuffList.RowOf(buff) where row != null select new PBuff
        {
            id = buff.Id, lvl = (byte)buff.Level, overlap = buff.Stack, isDebuff = (byte)(row.is_debuff ? 1 : 0), type = (byte)(row.last_type + 1),
            val = Clock.Until(buff.Until), isDisplay = (byte)row.is_display,
        }],
    };

    /// <summary>The state word: the bits of the buffs, and those that rules <c>On(Hero, BuffUpdateStateMsg_35_5)</c> add.</summary>
    public BuffUpdateStateMsg_35_5 StateWord() => Raise(new BuffUpdateStateMsg_35_5 { type = AsPlayer, objectId = Id, state = Buffs.State() });

    public void ShowState()
    {
        var state = StateWord();
        Send(state);
        Place?.Tell(state, except: this);
    }

    private void ShowBuffs(Hero? knower = null)
    {
        _isStirred = true;
        Send(BuffInfo());
        Place?.Tell(new MapRoleUpdateMsg_4_10
        {
            id = Id, changeList = [new() { key = MapTypeConst.Role_BUFF_LIST_CHANGE_KEY, value = [.. Buffs.Pairs()] }],
        }, except: knower ?? this);
        ShowState();
    }

    /// <summary>To its own client only. Who lies on the ground hears what it costs to get up.</summary>
    public void TellHealth()
    {
        if (IsFallen) Send(DeathNews());
        Send(HealthNews(HealthLeft, isGain: true));
    }

    private MapRoleDeadMsg_4_13 DeathNews() => new() { id = Id, reviveCount = (byte)Math.Min(Place!.ReviveCount(this), byte.MaxValue) };

    /// <summary>The whole has changed: clients leave what there is of it as it was.</summary>
    internal void ShowHealth() => ShowHealth(HealthLeft, isGain: true, except: null);

    private void ShowHealth(ulong left, bool isGain, Hero? except) => Place?.Tell(HealthNews(left, isGain), except);

    private MapUpdateObjHpMsg_4_25 HealthNews(ulong left, bool isGain) =>
        new() { list = [new() { id = Id, type = AsPlayer, hp = left, hpFull = Health, isInc = isGain }] };
}
