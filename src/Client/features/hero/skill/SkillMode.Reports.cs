using System.Numerics;

namespace com.game.module.Skill;

// The client plays the fights of its own side, and tells the server what came of them.
public sealed partial class SkillMode
{
    private const byte TakeAway = 2;

    /// <summary>Servers count the time of a cast from here, by the device's local clock.</summary>
    private static readonly DateTime CastsCountFrom = new(1970, 1, 1, 8, 0, 0);

    /// <summary>What monsters have done to the player (0) and the pets since the last report.</summary>
    private readonly OrderedDictionary<ulong, PMonHurt> monsterHurts = [];

    public void SendHeroUseSkill(ulong id, byte type, uint skillId, Transform caster, Transform? target)
    {
        var (from, to) = (caster.Position, target?.Position ?? Vector3.Zero);
        var angle = caster.Euler.Y;
        SendHeroUseSkill(id, type, skillId, Hundredths(from.X), Hundredths(from.Z), Hundredths(angle < 0 ? angle + 360 : angle), Hundredths(to.X), Hundredths(to.Z));

        static ushort Hundredths(float value) => (ushort)(int)(value * 100);
    }

    /// <summary>Places are signed hundredths of a unit, the angle hundredths of a degree.</summary>
    public void SendHeroUseSkill(ulong id, byte type, uint skillId, ushort x, ushort y, ushort angle, ushort targetX, ushort targetY)
    {
        var (role, pet) = type == (byte)SkillSynType.Pet ? (0, (uint)id) : (id, 0u);
        var now = (ulong)(Clock.Device().ToLocalTime() - CastsCountFrom).TotalMilliseconds;
        Send(Module_13.write_13_11(role, type, pet, skillId, x, y, angle, targetX, targetY, now));
    }

    /// <summary>The list is empty afterwards.</summary>
    public void SendHeroSkillDamageList(List<PHurt> list)
    {
        Send(Module_13.write_13_12(list));
        list.Clear();
    }

    /// <summary>The list is empty afterwards.</summary>
    public void SendPullOther(uint skillId, List<PPullObject> list)
    {
        Send(Module_13.write_13_29(skillId, list));
        list.Clear();
    }

    public void SendAbsorbHp(ulong id, byte type, ulong hp) => Send(Module_13.write_13_15(type, hp));

    public void SendChangeOtherMp(ulong id, ushort mp) => Send(Module_13.write_13_19(id, TakeAway, mp));

    public void AddCrystalShield(uint skillId, uint petId, ushort x, ushort y, ulong hp) => Send(Module_13.write_13_16(skillId, x, y, hp));

    public void RemoveCrystalShield() => Send(Module_13.write_13_17());

    public void CacheSyncMonHurt(BaseRoleVo vo, ulong damage)
    {
        var key = vo == Me ? 0 : vo.Id;
        if (!monsterHurts.TryGetValue(key, out var hurt)) monsterHurts[key] = hurt = new() { id = (uint)key };
        hurt.hurt += damage;
    }

    public void SendMonHurt()
    {
        if (monsterHurts.Count == 0) return;
        Send(Module_13.write_13_28([.. monsterHurts.Values]));
        ClearMonHurtCache();
    }

    public void ClearMonHurtCache() => monsterHurts.Clear();
}
