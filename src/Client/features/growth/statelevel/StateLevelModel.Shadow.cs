namespace com.game.module.StateLevel;

// In one trial the hero fights their own shadow. The client plays it, and reports its fall.
public sealed partial class StateLevelModel
{
    private const float testAttrRatio = 0.9f;
    private const byte OtherSide = 2;

    private bool hasReported;

    public PlayerVo? DevilMeVo { get; private set; }

    /// <summary>The shadow's attributes without its buffs.</summary>
    public PlayerVo? DevilMeBaseAttrVo { get; private set; }

    public ulong previousHp { get; private set; }
    public string HpString { get; private set; } = "";
    public float CurrentHpRate { get; private set; }
    public float PreviousHpRate { get; private set; }

    /// <summary>One bar holds all its health, so this is 1 until it falls.</summary>
    public int LeftCount { get; private set; }

    public PlayerVo createDevilMeVo()
    {
        DevilMeVo = Shadow();
        DevilMeBaseAttrVo = Shadow();
        previousHp = 0;
        hasReported = false;
        return DevilMeVo;
    }

    public void devilMeHpChange(ulong previousHp)
    {
        if (DevilMeVo is not { Hp: var most, CurHp: var now }) return;
        this.previousHp = previousHp;
        HpString = $"{now}/{most}";
        LeftCount = now > 0 ? 1 : 0;
        CurrentHpRate = Share(now);
        PreviousHpRate = Share(previousHp);
        DataUpdate(MSG_DEVILME_CHANGE);
        if (now > 0 || hasReported) return;
        hasReported = true;
        StateLevelControl.Instance.requestDujieSucced(MeVo.instance.mapId);

        float Share(ulong health) => health >= most ? 1 : (float)((double)health / most);
    }

    private static PlayerVo Shadow()
    {
        var me = MeVo.instance;
        var shadow = new PlayerVo
        {
            Id = me.Id + 1, Name = Word("StateLevelModel_100"), job = me.job, AttType = me.AttType, sex = me.sex, Level = me.Level, fightCamp = OtherSide,
            WeaponId = me.WeaponId, WeaponStar = me.WeaponStar, fashionId = me.fashionId, FashionStar = me.FashionStar,
            WingId = me.WingId, WingStar = me.WingStar,
            titleList = me.titleList, skills = me.skills, equipSkillList = me.equipSkillList, refineSkills = me.refineSkills,
        };
        shadow.setAttrWithDiv(me, 1 / testAttrRatio, false);
        shadow.resetHpMp();
        return shadow;
    }
}
