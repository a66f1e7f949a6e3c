using com.world.bases.consts;

namespace com.world.bases;

/// <summary>
/// Gives and takes buffs, and tells the server of those that it must know. The lists lie on the actors' records. The other parts of the class hold
/// the lists that the server sends, the passing of time, and what a buff's values mean.
/// </summary>
public sealed partial class BuffMode : BaseMode<BuffMode>
{
    public const int UPDATE_SYS_BUFF = 1, UPDATE_ME_BUFF = 1000, REMOVE_ME_BUFF = 2000;
    public const int BUFF_ALL = 1, BUFF_ALL_BUFF = 2, BUFF_ALL_DEBUFF = 3;
    public const uint BUFFID_UNBEAT = 100011, BUFFID_CHARM = 100033, BUFFID_DAMAGE_SHARE = 100064, BUFFID_POISON = 100004;

    /// <summary>The monster that no poison harms, and the one that no buff touches.</summary>
    public const uint POISON_PROOF_MONSTER = 910000, BUFF_PROOF_MONSTER = 710091;

    private const int ResistsAll = 999999, ResistsDebuffs = 999998;

    /// <param name="needSyn">The server is told, also when the buff is not the player's own.</param>
    /// <param name="attDisplay">Who gives it.</param>
    public void AddBuff(
        uint buffId, uint level, ActionDisplay? actionDisplay, bool needSyn, ActionDisplay? attDisplay = null, uint skillId = 0, BuffParm? parm = null) =>
        AddBuff(BaseDataMgr.instance.GetSysBuffVo(buffId, level), actionDisplay, needSyn, attDisplay, skillId, parm);

    public void AddBuff(
        SysBuffVo? buffVo, ActionDisplay? actionDisplay, bool needSyn, ActionDisplay? attDisplay = null, uint skillId = 0, BuffParm? parm = null)
    {
        if (buffVo == null || actionDisplay is FollowDisplay || actionDisplay?.Vo is not BaseRoleVo role || Resists(role, buffVo)) return;
        if (buffVo.is_debuff && role.IsImmunity())
        {
            HitNumbers.Show(actionDisplay, HeadInfoItemType.Miss, LanguageManager.GetWord("BuffMode_100"), 1);
            return;
        }
        if (attDisplay is PetDisplay { Vo: TrumpVo giver }) (parm ??= new()).petEvolution = giver.pTrump?.star ?? 0;
        var buff = MakePBuff(buffVo, parm);
        if (role.IsMe || needSyn && actionDisplay.Type is DisplayType.MONSTER or DisplayType.ROLE)
            BuffControl.Instance.AddBuff(KindOf(actionDisplay), role.Id, buff.id, buff.pBuff.lvl, skillId, KindOf(attDisplay), attDisplay?.Vo?.Id ?? 0);

        if (role.GetBuffForBuffId(buff.id) is { } older)
        {
            buff.pBuff.overlap += older.pBuff.overlap;
            if (buffVo is { type: BuffConst.BUFF_TYPE_OVERLAP, valueArray: [var next, var level, var enough, ..] } && buff.pBuff.overlap >= enough)
                AddBuff((uint)next, (uint)level, actionDisplay, needSyn, attDisplay, skillId, parm);
        }
        role.AddBuff(buff);
        Recalculate(role);
        Bind(role, buffVo, buff, attDisplay);
        CheckSpecialBuff(role, buffVo, buff);
        if (needSyn && role is TrumpVo pet) BuffControl.Instance.SendPetBuff((uint)pet.Id, pet.MasterVo?.Id ?? 0, buff.id, buff.pBuff.lvl, attDisplay);
    }

    private static bool Resists(BaseRoleVo role, SysBuffVo buff)
    {
        if (role is not MonsterVo monster) return false;
        if (monster.monsterId == BUFF_PROOF_MONSTER || monster.monsterId == POISON_PROOF_MONSTER && buff.id == BUFFID_POISON) return true;
        return monster is { MonsterVO: not null, buff_resist: { } resisted }
            && (resisted.Contains(ResistsAll) || resisted.Contains(buff.id) || buff.is_debuff && resisted.Contains(ResistsDebuffs));
    }

    public BuffData MakePBuff(SysBuffVo buffVo, BuffParm? parm) => new(new()
    {
        id = (uint)buffVo.id, lvl = (byte)buffVo.lvl, lastEffectTime = (uint)buffVo.last_interval, isDebuff = (byte)(buffVo.is_debuff ? 1 : 0),
        type = (byte)(buffVo.last_type is >= BuffConst.LASTTYPE_EXPIRE_TIME and <= BuffConst.LASTTYPE_EXPIRE_TIME_ALL ? buffVo.last_type + 1 : 0),
        val = buffVo.last_val + (uint)(Math.Max(buffVo.last_val_pet, 0) * (parm?.petEvolution ?? 0)), overlap = 1,
    });

    /// <summary>The server hears only of the player's own.</summary>
    public void RemoveBuff(uint buffID, ActionDisplay? actionDisplay, bool needSyn)
    {
        if (actionDisplay?.Vo is not BaseRoleVo role || !role.removeBuff(buffID)) return;
        var kind = actionDisplay.Type == DisplayType.MONSTER ? GameConst.OBJ_TYPE_MONSTER : GameConst.OBJ_TYPE_ROLE;
        if (role.IsMe) BuffControl.Instance.RemoveBuff((byte)kind, role.Id, buffID);
        Recalculate(role);
    }

    /// <summary>Takes all buffs off, or the good or the bad ones, each by its chance. A borrowed shape stays.</summary>
    public void RemoveAllBuff(ActionDisplay? actionDisplay, int removeType, int rate)
    {
        if (actionDisplay?.Vo is not BaseRoleVo role) return;
        for (var i = role.BufferCount - 1; i >= 0; i--)
        {
            if (role.GetBuff(i) is not { } buff || buff.buffVo?.type == BuffConst.BUFF_TYPE_CHANGE_CARD) continue;
            var isMeant = removeType == BUFF_ALL || removeType == (buff.pBuff.isDebuff == 1 ? BUFF_ALL_DEBUFF : BUFF_ALL_BUFF);
            if (isMeant && CheckRate(rate)) RemoveBuff(buff.id, actionDisplay, false);
        }
    }

    public bool CheckRate(int rate) => rate >= MathUtils.Random();

    public void AwakeAfterBeAttack(ActionDisplay? actionDisplay, bool needSyn)
    {
        if (actionDisplay?.Vo is BaseRoleVo role && role.isSleep()) RemoveBuff(BuffConst.SLEEP_BUFFID, actionDisplay, needSyn);
    }

    /// <summary>The player's own attributes and state are the server's business.</summary>
    private static void Recalculate(BaseRoleVo role)
    {
        if (!role.IsMe) BuffAttr.Instance.CalcAttr(role);
    }

    private static byte KindOf(BaseDisplay? display) => (byte)(display == null ? 0 : GameConst.GetObjType(display.Type));
}
