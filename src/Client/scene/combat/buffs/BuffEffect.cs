namespace com.world.bases;

/// <summary>What buffs do again and again, and after their bearer's blows.</summary>
public sealed class BuffEffect : Singleton<BuffEffect>
{
    private const int
        Health = 1,
        Mana = 2,
        Attack = 35,
        StrongQuality = 3,
        MostStolenPerLevel = 1000;

    public void TriggerEvent(BuffData buff, BaseRoleVo roleVo, ActionDisplay actionDisplay)
    {
        if (AppMap.Instance.me == null || buff.buffVo is not { valueArray.Length: >= 3 } row) return;
        if (row.is_debuff) TriggerDebuffEvent(roleVo, actionDisplay, row.valueArray, buff);
        else TriggerBuffEvent(roleVo, actionDisplay, row.valueArray, buff);
    }

    public void TriggerDebuffEvent(BaseRoleVo roleVo, ActionDisplay actionDisplay, int[] valueArray, BuffData buff)
    {
        var value = AmountOf(roleVo, valueArray);
        switch (valueArray[0])
        {
            case Health when roleVo.IsMe: ReduceHpMe(roleVo, buff.id, value); break;
            case Health: ReduceHpOther(roleVo, actionDisplay, buff.id, value); break;
            case Mana when roleVo.IsMe: ReduceMp(buff.id, value); break;
        }
    }

    public void TriggerBuffEvent(BaseRoleVo roleVo, ActionDisplay actionDisplay, int[] valueArray, BuffData buff)
    {
        var value = AmountOf(roleVo, valueArray);
        switch (valueArray[0])
        {
            case Health: AddHp(actionDisplay, roleVo, buff.id, value); break;
            case Mana when roleVo.IsMe: AddMp(buff.id, value); break;
            case Attack: AddAtk(actionDisplay, roleVo, buff.id, value); break;
        }
    }

    private static ulong AmountOf(BaseRoleVo role, int[] values) =>
        (ulong)(values[1] == BuffMode.AS_SHARE ? role.GetAttrValueById(values[0]) / GameConst.PROB_FULL_F * values[2] : (double)values[2]);

    public void AddHp(ActionDisplay actionDisplay, BaseRoleVo roleVo, uint buff_id, ulong value)
    {
        if (roleVo.CurHp == 0 || roleVo.isNouseHp() || DirectHit.Heal(roleVo, value) is not (> 0 and var gain)) return;
        HitNumbers.Show(actionDisplay, HeadInfoItemType.HP, $"{gain}", 1);
        DirectHit.Report(roleVo, BuffControl.UPDATE_ADD_HP, gain);
    }

    public void AddMp(uint buff_id, ulong value)
    {
        var me = MeVo.instance;
        if (me.CurMp < me.Mp && !me.isNouseMp()) me.CurMp += (uint)Math.Min(value, me.Mp - me.CurMp);
    }

    public void AddAtk(ActionDisplay actionDisplay, BaseRoleVo roleVo, uint buff_id, ulong value) =>
        HitNumbers.Show(actionDisplay, HeadInfoItemType.Attr, $"{value}", 1);

    public void ReduceHpMe(BaseRoleVo roleVo, uint buff_id, ulong value)
    {
        var loss = Math.Min(value, roleVo.CurHp);
        if (loss == 0 || AppMap.Instance.me is not { } me) return;
        DirectHit.Hurt(me, loss, flash: false);
        DirectHit.Report(roleVo, BuffControl.UPDATE_REDUCE_HP, loss);
    }

    /// <summary>Where the server settles fights, nobody dies of this.</summary>
    public void ReduceHpOther(BaseRoleVo roleVo, ActionDisplay actionDisplay, uint buff_id, ulong value)
    {
        if (buff_id == BuffMode.BUFFID_POISON && roleVo is MonsterVo { MonsterVO.quality: StrongQuality }) value >>= 1;
        var before = roleVo.CurHp;
        var loss = Math.Min(value, before);
        if (loss == 0 || loss == before && MapParser.Instance.NeedSyn) return;
        if (loss < before) DamageCheck.Instance.OtherReduceHp(roleVo, actionDisplay, null, loss, before, null, false, false);
        else DamageCheck.Instance.OtherDead(roleVo, actionDisplay, AppMap.Instance.me?.Controller?.Transform, before, _attackVo: null, killer: true);
        HitNumbers.ShowLoss(actionDisplay, loss, ColorConst.Blood);
    }

    public void ReduceMp(uint buff_id, ulong value) => MeVo.instance.CurMp -= (uint)Math.Min(value, MeVo.instance.CurMp);

    /// <summary>Gives an attacker a share of its blow back as health. One whom that blow's reflection has felled stays down.</summary>
    public void OnAttackOver(BaseRoleVo atk, BaseRoleVo beAtk, ulong cutHp)
    {
        if (atk.isNouseHp() || atk.BuffSuckBloodEndTime < Clock.RealTime || atk.CurHp == 0) return;
        var heal = Math.Max((ulong)MathF.Min(atk.BuffSuckBloodRate * cutHp, atk.BuffSuckBloodBuffLevel * MostStolenPerLevel), 1);
        DirectHit.Heal(atk, heal);
        HitNumbers.ShowGain(atk.Controller?.Me as ActionDisplay, heal);
    }
}
