namespace com.world.bases;

/// <summary>Health that is lost or won past the damage formula: by traps, blasts, reflections, talents and buffs.</summary>
public static class DirectHit
{
    /// <summary>Lowers the health, lets the actor die when none is left, and shows the amount, in yellow unless told otherwise. Answers what was lost.</summary>
    /// <param name="showsLastBlow">A blow that kills is shown too.</param>
    public static ulong Hurt(ActionDisplay target, ulong amount, Color? color = null, bool flash = true, bool showsLastBlow = true, bool isMe = false)
    {
        if (target.Vo is not BaseRoleVo role) return 0;
        var lost = Math.Min(amount, role.CurHp);
        role.CurHp -= lost;
        if (role.CurHp == 0) Kill(target.Controller);
        if (role.CurHp == 0 && !showsLastBlow) return lost;
        HitNumbers.ShowLoss(target, amount, color ?? ColorConst.YELLOW_COLOR, isMe);
        if (flash) target.StartShowModelBeAttackedEffect();
        return lost;
    }

    /// <summary>Death comes before whatever else the actor was going to do.</summary>
    public static void Kill(BaseControler? controler) => controler?.AttackController?.AddAttackList(new() { ActionType = ActionVo.DEATH }, true);

    /// <summary>Raises the health, not above what the actor can have. Answers what was won.</summary>
    public static ulong Heal(BaseRoleVo role, ulong amount)
    {
        var gain = Math.Min(amount, role.Hp - Math.Min(role.CurHp, role.Hp));
        role.CurHp += gain;
        return gain;
    }

    /// <summary>So many ten-thousandths of an amount, rounded up.</summary>
    public static ulong ShareOf(ulong amount, int share) => (ulong)MathF.Ceiling((long)amount * share / GameConst.PROB_FULL_F);

    /// <summary>Where the server settles fights, it hears of such a change to the player or to a pet of the player's.</summary>
    /// <param name="opt"><see cref="BuffControl.UPDATE_ADD_HP"/> or <see cref="BuffControl.UPDATE_REDUCE_HP"/>.</param>
    public static void Report(BaseRoleVo role, byte opt, ulong amount)
    {
        if (!MapParser.Instance.NeedSyn) return;
        if (role == MeVo.instance) BuffControl.Instance.BuffUpdateHpMp(GameConst.OBJ_TYPE_ROLE, 0, opt, amount);
        else if (role is TrumpVo pet && pet.MasterVo == MeVo.instance)
            BuffControl.Instance.BuffUpdateHpMp(GameConst.OBJ_TYPE_PET, (uint)pet.Id, opt, amount);
    }
}

/// <summary>The plain numbers and words that rise over an actor.</summary>
public static class HitNumbers
{
    private const int Upwards = 4, Size = 32;

    /// <param name="sign">1 for a gain, -1 for a loss.</param>
    public static void Show(ActionDisplay? over, HeadInfoItemType type, string text, int sign)
    {
        if (over != null) HeadInfoItemManager.Instance.ShowHeadInfoByTarget(over, type, text, sign, Upwards, 1, 1, Size, isMe: false);
    }

    public static void ShowGain(ActionDisplay? over, ulong health) => Show(over, HeadInfoItemType.HP, $"+{health}", 1);

    public static void ShowLoss(ActionDisplay over, ulong health, Color color, bool isMe = false) =>
        over.Controller?.AiController?.AddHudView(false, false, false, false, (long)health, (long)(over.GetMeVoByType<BaseRoleVo>()?.CurHp ?? 0),
            color, isMe, false);
}
