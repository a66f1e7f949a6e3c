namespace Lanternvale.Roads;

/// <summary>The pets of the game have no talent to cast; the one here stands in for a pet that has.</summary>
public sealed class TalentRoads : FightingRoad
{
    private const uint GlassHouse = 51034, Boar = 1004;

    private static MeDisplay Self => AppMap.Instance.me!;

    public void A_pet_lends_its_shape_for_a_while()
    {
        OnEmptyField();
        Click("btn_daguai");
        Summon(Boar, 8);
        CastTalent(SwapPlaces);
        var (body, bar) = (MyBody, MyBody.GoNumber);
        Expect(() => Me.ChangedBody && !Self.NoBeFind && Self.ChangeBodyPet != null);
        Station("as-a-lamp");
        Until(() => !Me.ChangedBody && !Self.NoBeFind && Self.ChangeBodyPet == null, 15);
        Wait(1);
        Expect(() => Self.PetList[0].Controller != null && MyBody == body && bar is { IsDestroyed: false });
        Station("itself-again");
    }

    public void A_crystal_shield_takes_the_bites_until_its_time_is_over()
    {
        BeginWith(GlassHouse);
        Sent("13_16");
        var shield = CrystalShieldMgr.Instance.getItem(Me.Id)!;
        var bite = new Damage { skillVo = BaseDataMgr.instance.GetSysSkillBaseVo(80001), LockEnemy = Self };
        var boar = Summon(Boar, 4);
        Stays(() => Me.CurHp, () => Open(() => boar.Controller!.SkillController!.CheckDamage(bite, 0, isBullet: false, noBeAttackSound: false)));
        Sent("13_12");
        Station("dome");
        Until(() => shield.PlayerId == 0, 10);
        Sent("13_17");
    }

    private void BeginWith(uint talent)
    {
        OnEmptyField();
        CastTalent(talent);
    }
}
