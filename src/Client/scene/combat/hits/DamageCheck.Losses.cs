using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// The end of a hit, whether this client or the server has settled it: health, death and numbers.
public sealed partial class DamageCheck
{
    private const float ElementShown = 0.3f;

    /// <summary>A loss that does not kill. Where the server settles fights, health only falls when <paramref name="needCut"/> asks for it.</summary>
    public void OtherReduceHp(
        BaseRoleVo roleVo, ActionDisplay actionDisplay, ActionDisplay? attackDisplay, ulong cutHp, ulong previousHp, SysSkillBaseVo? skillVo, bool needSyn,
        bool needCut)
    {
        if (!needSyn || needCut) roleVo.CurHp -= Math.Min(cutHp, roleVo.CurHp);
        if (roleVo is MonsterVo { Type: DisplayType.MONSTER, isHaveHatred: true } monster) monster.AddHatred(attackDisplay, cutHp, false);
        PetBeAttacked(actionDisplay as PetDisplay, roleVo as TrumpVo, attackDisplay, cutHp);
        if (roleVo is not MonsterVo || !isFirstMeAttack) ShowOnBar(roleVo, previousHp);
    }

    /// <param name="killer">Somebody is known to have done it. Without that, a monster that runs for a goal has reached it.</param>
    public void OtherDead(BaseRoleVo roleVo, ActionDisplay actionDisplay, Transform? ownerTransForm, ulong previousHp, ActionVo? _attackVo, bool killer)
    {
        if (killer || roleVo is not MonsterVo { MonsterVO.type: MonsterType.RUN_TO_POINT_MONSTER }) roleVo.CurHp = 0;
        actionDisplay.Controller?.DisposeHudView();
        if (roleVo is not MonsterVo { Type: DisplayType.MONSTER } monster) DirectHit.Kill(actionDisplay.Controller);
        else if (actionDisplay.Controller is { IsDestroyed: false, AiController: { } ai } controler) Fell(monster, controler, ai, _attackVo);
        else
        {
            MonsterMgr.Instance.CountDeath(monster);
            MonsterMgr.Instance.RemoveMonster($"{monster.Id}");
            return;
        }
        ShowOnBar(roleVo, previousHp);
    }

    /// <summary>The server's word of a death may follow one that was seen here, by a reflection.</summary>
    private static void Fell(MonsterVo monster, BaseControler controler, AiControllerBase ai, ActionVo? blow)
    {
        if (monster.isDie) return;
        (ai as MonsterAiController)?.CheckHurtDrop();
        if (blow != null && blow.AttNormalized != Vector3.Zero) controler.Transform.Forward = -blow.AttNormalized with { Y = 0 };
        controler.DoDeath();
        if (monster.MonsterVO is { must_kill: true })
            CopyClearManager.Instance.addCopyClearData(CopyClearDataType.TYPE_KILL_MONSTER, monster.monsterId, 0);
    }

    private static void ShowOnBar(BaseRoleVo role, ulong previousHp)
    {
        if (role is MonsterVo { Type: DisplayType.MONSTER } monster) BattleMode.Instance.SetCurrentHp(previousHp, monster);
        else if (role.Type == DisplayType.ROLE && MapParser.Instance.MapVo is { type: MapTypeConst.COPY_MAP, subtype: MapTypeConst.DEVILME_COPY })
            StateLevelModel.Instance.devilMeHpChange(previousHp);
    }

    public void OnObjectDead(ActionDisplay killer, ActionDisplay target) => target.Controller?.killer = killer;

    public void PetBeAttacked(PetDisplay? petDisplay, TrumpVo? petVo, ActionDisplay? attackDisplay, ulong curHp) =>
        petDisplay?.Controller?.trumpSkillController?.PetBeAttack(attackDisplay, curHp);

    /// <summary>Shows the numbers of a hit; what an element has added rises by itself.</summary>
    public void AddHubView(
        ActionDisplay enemyDisplay, BaseRoleVo enemyVo, long cutHp, bool isDodge, bool isCrit, bool isFatal, bool isParry, bool isMe, DamageParms? parms)
    {
        var elements = cutHp >= parms?.elementDamageVal ? parms : null;
        enemyDisplay.Controller?.AiController?.AddHudView(
            isDodge, isCrit, isFatal, isParry, cutHp - (elements?.elementDamageVal ?? 0), (long)enemyVo.CurHp, ColorConst.Blood, isMe,
            isMe && !MapParser.Instance.NeedSyn);
        if (elements == null) return;
        Show(elements.showDamageFire, elements.elementDamageFire, PropertyConst.hurt_fire_wall, 1);
        Show(elements.showDamageThunder, elements.elementDamageThunder, PropertyConst.hurt_thunder, 1.2f);
        Show(elements.showDamageFrost, elements.elementDamageFrost, PropertyConst.hurt_ice_frost, 1.4f);

        void Show(bool isShown, long value, PropertyConst element, float height)
        {
            if (isShown && value >= 1)
                HeadInfoItemManager.Instance.ShowElemHeadInfoByTarget(enemyDisplay, element, $"{value}", ElementShown, height, isMe);
        }
    }

    private static int _damageNormalTotal, _damageNormalCount;

    /// <summary>Every several blows, by how much this one was stronger than they were in the mean, if chance lets it count; else 0.</summary>
    public float CalcRatioDamageNormal(int damageVal)
    {
        _damageNormalTotal += damageVal;
        if (++_damageNormalCount <= MathUtils.Random(6, 11)) return 0;
        var ratio = (float)damageVal / (_damageNormalTotal / _damageNormalCount);
        _damageNormalTotal = 0;
        _damageNormalCount = 0;
        return ratio >= 1.1f && MathUtils.Random(2) == 1 ? MathF.Min(ratio - 1, 1) : 0;
    }
}
