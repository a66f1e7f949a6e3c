namespace com.game.module.Battle;

// What the buttons show: pictures, cool-downs, and how far a chain has come.
public sealed partial class BattleSkillsView
{
    private const int ChainSkills = 2, ShapeByTalent = 1;
    private const float SafeSkillAlpha = 130 / 255f, SafeAttackAlpha = 200 / 255f, ChainLingers = 0.5f;
    private const string NoSkill = "suo23";

    [Child("container/jineng_change/silder")] private ProgressBar sliderChange;

    private bool? wasSafe;

    public void LoadSkillIcon()
    {
        if (Map.IsZiFu) return;
        ForgetSkillState();
        if (!HalfAuto.IsOn)
        {
            foreach (var button in skills) button.Transform.LocalPosition = button.Home;
            attack.Object.SetActive(true);
        }
        SetSkillIcon();
    }

    [At(LevelGained.SkillButtons)]
    public void SetSkillIcon()
    {
        if (gameObject == null || AppMap.Hero?.SkillController is not { } casts || Map.IsZiFu) return;
        wasSafe = null;
        attack.Icon.SpriteName = shapeAttack.Icon.SpriteName = $"{Me.job}000";
        var guide = GuideSkillOpen.Instance;
        for (var number = 1; number <= Skills; number++)
        {
            var id = Me.skills.ElementAtOrDefault(number);
            var skill = id == 0 ? null : BaseDataMgr.instance.GetSysSkillBaseVo(id);
            At(number).ShowSkill(skill, id != 0 && guide.IsSkillOpen(number), guide.GetSkillOpenLevel(number));
        }
        casts.InitTotalCdTime();
        HidePetSkills();
    }

    /// <summary>Swaps the hero's own buttons for those of a pet's shape, which lasts so many seconds more; or back.</summary>
    public void MeChangeBody(bool value, float time)
    {
        if (gameObject == null) return;
        _isAttack = isAttackKeyDown = false;
        skillObjChange.SetActive(value);
        skillObj.SetActive(!value);
        if (!value) SetSkillIcon();
        else if (AppMap.Hero?.SkillController is { } casts) ShowShape(casts, time);
    }

    private void ShowShape(SkillController casts, float time)
    {
        ShowShapeIcon(shapeAttack.Icon, casts.RowAt(0));
        for (var slot = 1; slot <= ShapeSkills; slot++) ShowShapeIcon(shapeSkills[slot - 1].Icon, casts.RowAt(slot));
        casts.InitTotalCdTime();
        sliderChange.SetActive(Me.ChangedTriggerType == ShapeByTalent);
        if (!sliderChange.Object.ActiveSelf) return;
        sliderChange.Value = 1;
        TweenSlider.Begin(sliderChange.Object, Math.Max(time, 0), 0, PlayStyle.Once);
    }

    /// <summary>A pet's skill may have a picture of its own for this place.</summary>
    private static void ShowShapeIcon(Sprite icon, SysSkillBaseVo? skill) =>
        icon.SpriteName = skill == null ? NoSkill : icon.Atlas?.Find($"{skill.icon}00") != null ? $"{skill.icon}00" : $"{skill.icon}";

    /// <summary>The shade also covers a skill for which mana is lacking.</summary>
    private void ShowCooldowns(SkillController casts)
    {
        for (var i = 0; i < Skills; i++)
        {
            var slot = SkillController.Skill1 + i;
            var left = casts._LeftCdTimes[slot];
            if (left > 0) skills[i].Dial.Show(left / casts._TotalCdTimes[slot] / casts.TotalCdTimeRadio[slot], SecondsOf(casts, slot));
            else skills[i].Dial.Show(Me.CurMp < casts.SkillMpCost[slot] ? 1 : 0);
        }
    }

    private void ShowShapeCooldowns(SkillController casts)
    {
        for (var slot = 1; slot <= ShapeSkills; slot++)
            shapeSkills[slot - 1].Dial.Show(casts._LeftCdTimes[slot] / casts._TotalCdTimes[slot], SecondsOf(casts, slot));
    }

    /// <summary>The short wait that all skills share runs at another speed, and has no number.</summary>
    private static int? SecondsOf(SkillController casts, int slot) => casts.LeftCdTimeRadio[slot] == 1 ? CooldownDial.Begun(casts._LeftCdTimes[slot]) : null;

    private void DimOnSafeGround(ActionControler hero)
    {
        var isSafe = IsOnSafeGround(hero);
        if (isSafe == wasSafe) return;
        wasSafe = isSafe;
        foreach (var button in skills.Concat(shapeSkills)) button.Icon.Alpha = isSafe ? SafeSkillAlpha : 1;
        attack.Icon.Alpha = shapeAttack.Icon.Alpha = spirit.Gauge.Shade!.Alpha = isSafe ? SafeAttackAlpha : 1;
    }

    private static bool IsOnSafeGround(ActionControler hero) => Map.isHalf_Safe(hero.Transform.Position.X, hero.Transform.Position.Z);

    /// <summary>How far the chain of a skill that is cast several times has come.</summary>
    public void ShowSkillUsedTag(int skillPosition, int position)
    {
        if (!HasTags(skillPosition) || (Me.job, skillPosition) is (2, 0) or (3, 1)) return;
        skills[skillPosition].ShowChain(position);
        if (position >= SkillButton.Marks - 1) WhileOpen.After(ChainLingers, () => HideSkillUsedTag(skillPosition));
    }

    public void HideSkillUsedTag(int skillPosition)
    {
        if (HasTags(skillPosition)) skills[skillPosition].ShowChain(null);
    }

    private bool HasTags(int skillPosition) => gameObject is { ActiveSelf: true } && skillPosition is >= 0 and < ChainSkills;
}
