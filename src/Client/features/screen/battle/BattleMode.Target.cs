namespace com.game.module.Battle;

// The monster that the player is fighting.
public sealed partial class BattleMode
{
    /// <summary>A blow that hits several monsters should not make the bar jump between them.</summary>
    private const float SecondsBetweenTargets = 3;

    private double curMonsterTime = -SecondsBetweenTargets;

    public MonsterVo? curMonster { get; private set; }
    public string MonsterName { get; private set; } = "";
    public int MonsterLvl { get; private set; }
    public int MonsterType { get; private set; }
    public int MonsterIcon { get; private set; }
    public string HpString { get; private set; } = "";

    /// <summary>The layers of health that are left, and how full the uppermost is and was.</summary>
    public int LeftCount { get; private set; }
    public float CurrentHpRate { get; private set; }
    public float PreviousHpRate { get; private set; }

    public int CurShielDef { get; private set; }
    public int MaxShielDef { get; private set; }

    public void SetCurrentHp(ulong previousHp, MonsterVo monster)
    {
        if (monster.MonsterVO is not { } row || !Follow(monster)) return;
        var layers = new HpLayers(monster.Hp, row.hp_count);
        LeftCount = layers.Left(monster.CurHp);
        PreviousHpRate = layers.Fill(previousHp);
        CurrentHpRate = layers.Fill(monster.CurHp);
        HpString = MeVo.instance.mapId == MapTypeConst.WORLD_BOSS ? "???/???" : $"{monster.CurHp}/{monster.Hp}";
        MonsterName = MonsterConst.MonsterName(row);
        MonsterLvl = row.lvl;
        MonsterType = row.quality;
        MonsterIcon = row.icon;
        CurShielDef = monster.CurSheldDef;
        MaxShielDef = monster.MaxShielDef;
        DataUpdate(UpdateTopRightHpBar);
    }

    public void SetCurrentSheldDef(int curShelDef, int MaxShelDef)
    {
        if (MaxShelDef <= 0) return;
        CurShielDef = curShelDef;
        MaxShielDef = MaxShelDef;
        MainTopLeftView.Instance.SetShieldBarValue(curShelDef, MaxShelDef);
    }

    /// <summary>A boss has left the scene.</summary>
    public void DoMonsterDeath() => DataUpdate(UpdateMonsterDeath);

    private bool Follow(MonsterVo monster)
    {
        if (monster == curMonster) return true;
        if (Clock.Time - curMonsterTime < SecondsBetweenTargets) return false;
        curMonster?.OnSheldDefChange = null;
        curMonster = monster;
        curMonsterTime = Clock.Time;
        monster.OnSheldDefChange = SetCurrentSheldDef;
        return true;
    }
}
