using static com.game.consts.GameConst;

namespace com.world.bases;

// What a buff's values mean. They are an effect, whether the amount is a share in ten-thousandths, and the amount. Effects below 1000 are attributes.
public sealed partial class BuffMode
{
    public const int FIRST_STATE = 1000, AS_SHARE = 1;

    private const int
        Speed = (int)PropertyConst.speed,
        Reflection = 1004,
        LifeSteal = 1011,
        Absorption = 1012,
        Sharing = 1013,
        MonsterBane = 1025;
    private const uint Held = 1 << STATE_POS_NO_MOVE, Silent = 1 << STATE_POS_NO_USE_SKILL, Untouchable = 1 << STATE_POS_NOTBEATTACK;

    /// <summary>The bits of an actor's state that each effect sets.</summary>
    public static IReadOnlyDictionary<int, uint> BuffStateFlags { get; } = new Dictionary<int, uint>
    {
        [1000] = Held | Silent,
        [1001] = Silent,
        [1002] = Held | Silent | 1 << STATE_POS_SLEEP,
        [1003] = Held | Silent | Untouchable,
        [1005] = 1 << STATE_POS_HIDE,
        [1006] = Untouchable,
        [1007] = Held,
        [1010] = 1 << STATE_POS_AUTO_ATT_TARGET,
        [1014] = 1 << STATE_POS_IMMUNITY,
        [1016] = 1 << STATE_POS_NORMALATTACK,
        [1017] = 1 << STATE_POS_NOUSEPOTION,
        [1018] = 1 << STATE_POS_NOUSEHP,
        [1019] = 1 << STATE_POS_NOUSEMP,
        [1020] = 1 << STATE_POS_PETCANATTACK,
    };

    public static uint GetBuffStateFlag(int buffAttrId) => BuffStateFlags.GetValueOrDefault(buffAttrId);

    /// <summary>Three buffs act by their id, two of them between giver and bearer.</summary>
    private static void Bind(BaseRoleVo role, SysBuffVo buffVo, BuffData buff, ActionDisplay? giver)
    {
        if (buff.id == BUFFID_UNBEAT) role.SetUnbeatFlag();
        if (giver?.Vo is not BaseRoleVo giving) return;
        if (buff.id == BUFFID_CHARM)
        {
            role.CharmTargetID = giving.Id;
            role.CharmTargetType = giver.Type;
        }
        if (buff.id != BUFFID_DAMAGE_SHARE) return;
        role.BuffDamageShareRole = giving;
        if (buffVo.valueArray is [Sharing, _, var share, ..])
        {
            role.BuffDamageShareEndTime = buff.endTime;
            role.BuffDamageShareRate = share / PROB_FULL_F;
        }
    }

    /// <summary>Notes on the record what hits and walks need to know of a buff.</summary>
    public void CheckSpecialBuff(BaseRoleVo roleVo, SysBuffVo? buffVo, BuffData buff)
    {
        if (buffVo?.valueArray is not [var effect, var mode, var amount, ..]) return;
        var (end, share) = (buff.endTime, amount / PROB_FULL_F);
        if (buffVo.type == BuffConst.BUFF_TYPE_BEATTACK_SPREAD)
        {
            roleVo.BuffSpreadEndTime = end;
            roleVo.BuffSpreadId = (uint)effect;
            roleVo.BuffSpreadLvl = (uint)mode;
            roleVo.BuffSpreadPercent = amount;
        }
        if (buffVo.type is BuffConst.BUFF_TYPE_REFINE or BuffConst.BUFF_TYPE_MOUNT_STEP) return; // their first value is a level
        switch (effect)
        {
            case Reflection:
                roleVo.BuffReflectEndTime = end;
                roleVo.BuffReflectHurtPercent = mode == AS_SHARE;
                roleVo.BuffReflectHurtValue = amount;
                break;
            case LifeSteal:
                roleVo.BuffSuckBloodEndTime = end;
                roleVo.BuffSuckBloodBuffLevel = buff.pBuff.lvl;
                roleVo.BuffSuckBloodRate = share;
                break;
            case Speed:
                roleVo.BuffMoveSpeedEndTime = end;
                roleVo.BuffMoveSpeedRate = share;
                break;
            case MonsterBane:
                roleVo.buffHurtMonEndTime = end;
                roleVo.buffHurtMon = share;
                roleVo.buffHurtMonId = buff.id;
                break;
            case Absorption:
                roleVo.BuffAbsorbEndTime = end;
                roleVo.BuffAbsorbValue = Absorbed(roleVo, buff.id, mode, amount);
                if (roleVo.buffAbsortId == 0) roleVo.buffAbsortId = buff.id;
                break;
        }
    }

    private static int Absorbed(BaseRoleVo role, uint buffId, int mode, int amount)
    {
        var value = mode == AS_SHARE ? Math.Ceiling((double)amount * role.Hp / PROB_FULL_I) : amount;
        if (buffId == BuffConst.ShuiJingDun && role.refineDic.GetValueOrDefault((uint)SkillConst.ShuiJingDunGroup) is { data_per: > 0 } refined)
            value = (refined.data_per / PROB_FULL_F + 1) * (float)value;
        return (int)Math.Min(value, int.MaxValue);
    }

    // ---- companions as they are without buffs --------------------------------------------------------------------------

    public Dictionary<(ulong Master, ulong Id), TrumpVo> BaseTrumpAttrs { get; } = [];
    public Dictionary<ulong, DancerVo> BaseDancerAttrs { get; } = [];

    public void SaveTrumpBaseAttr(TrumpVo vo) => (BaseTrumpAttrs[(vo.PlayerRoleId, vo.Id)] = new()).setAttr(vo, false);

    public void SaveDancerBaseAttr(DancerVo vo) => (BaseDancerAttrs[vo.Id] = new()).setAttr(vo, false);

    /// <summary>Gives the pet its own attributes back, if they are known.</summary>
    public bool GetTrumpBaseAttr(TrumpVo vo)
    {
        if (BaseTrumpAttrs.TryGetValue((vo.PlayerRoleId, vo.Id), out var saved)) vo.setAttr(saved, false);
        return saved != null;
    }
}
