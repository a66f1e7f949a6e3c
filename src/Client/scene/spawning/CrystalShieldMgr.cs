using System.Numerics;

namespace com.world.bases;

/// <summary>Shields over a place: whoever cast one is safe within it, and so are the caster's pets, until it is spent.</summary>
public sealed class CrystalShieldMgr
{
    private const float CheckEvery = 0.5f;

    private readonly List<CrystalShieldItem> shieldList = [];
    private double nextCheckTime;

    /// <summary>The one of the run, as scripts spell it.</summary>
    public static readonly CrystalShieldMgr instance = new();
    public static CrystalShieldMgr Instance => instance;

    /// <summary>Nothing for strangers, and for whoever has one already.</summary>
    public CrystalShieldItem? addShield(ulong playerId, uint skillId, Vector3 pos)
    {
        if (!IsKnown(playerId) || getItem(playerId) != null) return null;
        var shield = new CrystalShieldItem(skillId, pos, playerId);
        shieldList.Add(shield);
        return shield;
    }

    public CrystalShieldItem? getItem(ulong playerId) => shieldList.Find(shield => shield.PlayerId == playerId);

    public void removeShield(ulong playerId)
    {
        foreach (var shield in shieldList.FindAll(shield => shield.PlayerId == playerId)) Remove(shield);
    }

    /// <summary>Whether a hit on a player, or on its pet, at that place is taken by the shield. Where the server settles fights it counts the rest.</summary>
    public bool CheckAbsorb(ulong playerId, Vector3 pos, ulong hurt)
    {
        if (getItem(playerId) is not { } shield || !shield.Covers(pos)) return false;
        if (MapParser.Instance.NeedSyn) return true;
        shield.CurHp -= (long)hurt;
        if (shield.CurHp <= 0) removeShield(playerId);
        return true;
    }

    public void execute()
    {
        if (Clock.Time < nextCheckTime) return;
        nextCheckTime = Clock.Time + CheckEvery;
        foreach (var shield in shieldList.ToArray())
        {
            if (IsKnown(shield.PlayerId) && !shield.IsOver) continue;
            if (shield.IsOver && MapParser.Instance.NeedSyn) SkillMode.Instance.RemoveCrystalShield();
            Remove(shield);
        }
    }

    public void Clear() => shieldList.Clear();

    private void Remove(CrystalShieldItem shield)
    {
        shield.Clear();
        shieldList.Remove(shield);
    }

    private static bool IsKnown(ulong playerId) => playerId == MeVo.instance.Id || PlayerMgr.Instance.getPlayer(playerId) != null;
}

public sealed class CrystalShieldItem
{
    private const float Thousandths = 1000;

    private readonly Vector3 pos;
    private readonly float _range, _delay;
    private readonly double _startTime = Clock.Time;
    private EffectControler? effectController;

    /// <summary>The skill tells how much the shield takes, how long it lasts, how far it reaches and how it looks.</summary>
    public CrystalShieldItem(uint skillId, Vector3 pos, ulong playerId)
    {
        this.pos = pos;
        this.skillId = skillId;
        PlayerId = playerId;
        if (BaseDataMgr.instance.GetSysSkillBaseVo(skillId)?.spcArg is not [var health, var time, var range, var effect, ..]) return;
        MaxHp = (ulong)health;
        CurHp = health;
        _delay = time / Thousandths;
        _range = range;
        EffectMgr.Instance.CreateMainEffect($"{effect}", pos, createdCallback: Take);
    }

    /// <summary>0 when the shield is over.</summary>
    public ulong PlayerId { get; private set; }
    public uint skillId { get; }
    public ulong MaxHp { get; }
    public long CurHp { get; set; }

    public bool IsOver => Clock.Time - _startTime > _delay;

    public bool Covers(Vector3 place) => Vector3.Distance(place, pos) * Thousandths <= _range;

    public void Clear()
    {
        PlayerId = 0;
        if (effectController.Exists) effectController.Clear(false);
        effectController = null;
    }

    private void Take(SceneObject? effect)
    {
        effectController = effect?.Get<EffectControler>();
        if (PlayerId == 0) Clear();
    }
}
