namespace com.game.module.Battle;

// The player's bars in a duel, the pets, and the bar of the world's boss.
public sealed partial class BattleView
{
    private const float BarSeconds = 0.5f, NearDeath = 0.05f;
    private const int HurtSpeech = 5, NearDeathSpeech = 6, LastLevelWarned = 8;

    [Child("PVP/touxiang/sld_hp")] private ProgressBar _sldHp2;
    [Child("PVP/touxiang/sld_mp")] private ProgressBar _sldMagic2;
    [Child("PVP/touxiang/sld_hp/hp")] private Label _healthLabel2;
    [Child("PVP/touxiang/sld_mp/hp")] private Label _magicLabel2;
    [Child("PVP/touxiang/icon_touxiang")] private Sprite _playerHeadSprite2;
    [Child("PVP/touxiang/noReborn/lv")] private Label level;
    [Child("PVP/touxiang/noReborn/reborn")] private Label rebirth;
    [Child("PVP/touxiang/noReborn/reborn_caption")] private SceneObject rebirthCaption;
    [Child("fuben/bossnamebg")] private UIBloodBarNew _sldBossHp;
    [Child("fuben/warning")] private Label labelWarning;

    private void InitBars()
    {
        _sldBossHp.fillDirection = LayeredBar.FillDirection.RightToLeft;
        UpdateInfo();
        InitPlayerInfo();
    }

    public void UpdateInfo()
    {
        var me = MeVo.instance;
        UpdateHealth(me.CurHp, me.Hp);
        UpdateMagic((int)me.CurMp, (int)me.Mp);
    }

    public void UpdateHealth(ulong curHp, ulong hp) =>
        ShowBar(_sldHp2, _healthLabel2, VoUtils.GetHpStringValue(curHp, hp), curHp, hp);

    public void UpdateMagic(int curMp, int mp) => ShowBar(_sldMagic2, _magicLabel2, $"{Math.Max(curMp, 0)}/{mp}", Math.Max(curMp, 0), mp);

    private static void ShowBar(ProgressBar bar, Label label, string text, float left, float full)
    {
        label.Text = text;
        var share = full > 0 ? left / full : 0;
        if (label.Object.ActiveInWorld) TweenSlider.Begin(bar.Object, BarSeconds, share, PlayStyle.Once);
        else bar.Value = share;
    }

    public void InitPlayerInfo()
    {
        var (reborn, within) = VoUtils.GetLevelString((uint)MeVo.instance.Level, true);
        rebirth.Text = reborn;
        level.Text = within ?? "";
        rebirthCaption.SetActive(reborn != "");
        _playerHeadSprite2.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(MeVo.instance.job);
        _playerHeadSprite2.MakePixelPerfect();
    }

    public void UpdateHpMpHandler(object sender, int code)
    {
        switch (code)
        {
            case MeVo.DataHpMpUpdate: UpdateInfo(); break;
            case MeVo.DataMyPetSummon: UpdatePet(); break;
            case MeVo.DataMyPetHpUpdate: UpdateMyPetHeath(); break;
            case MeVo.DataHpUpdate: OnHealthChanged(); break;
            case MeVo.DataHurtOverPercent10Update: Cry(HurtSpeech); break;
            case MeVo.MONSTER_WARNING_SKILL_START when MeVo.instance.Level <= LastLevelWarned: labelWarning.Object.SetActive(true); break;
            case MeVo.MONSTER_WARNING_SKILL_END: labelWarning.Object.SetActive(false); break;
        }
    }

    private void OnHealthChanged()
    {
        if (MapControl.CanPlayHeroHpChangeStory) PlayHeroHpChangeStory();
        if (MeVo.instance.CurHp <= MeVo.instance.Hp * NearDeath) Cry(NearDeathSpeech);
        GuideSkillOpen.Instance.ShowTalentSkill();
    }

    private static void Cry(int speech)
    {
        if (SpeechMgr.Instance.IsMagicSpeech) SpeechMgr.Instance.PlaySpeech(speech);
    }

    public void UpdatePet()
    {
        if (AppMap.Instance.me is { PetList.Count: > 0 } && !GuideModel.IsFirstGuideMap(MeVo.instance.mapId) && !Map.IsZiFu)
        {
            PetView.Show();
            PetView.UpdateGroup();
        }
        else PetView.Hide();
    }

    public void UpdateMyPetHeath() => PetView.UpdateHP();

    [At(BattleStep.Pets)]
    private void StepPets() => PetView.Update();

    /// <summary>Only the world's boss gets the large bar; every other monster shows beside the player's head.</summary>
    public void UpdateTopRightHpBar()
    {
        var (target, head) = (BattleMode.Instance, MainTopLeftView.Instance);
        var isWorldBoss = MeVo.instance.mapId == MapTypeConst.WORLD_BOSS;
        var showsHeads = MapMode.isShowHead != 0;
        switch (target.MonsterType)
        {
            case MonsterConst.TypeBoss:
                if (isWorldBoss) ShowBossBar(target);
                return;
            case MonsterConst.TypeMonster or MonsterConst.TypeElite or MonsterConst.TypeFlash when isWorldBoss && !showsHeads:
                return;
            case MonsterConst.TypeFlash when showsHeads && head.IsOtherShown:
                head.GetMonsterInfo(target.curMonster!);
                break;
        }
        RemoveMonsterBloodUi();
    }

    private void ShowBossBar(BattleMode boss)
    {
        DamageCheck.Instance.ShowOtherHead = false;
        MainTopLeftView.Instance.btn_othershead?.SetActive(false);
        _sldBossHp.SetActive(true);
        _sldBossHp.SetValue(
            boss.MonsterName, boss.HpString, boss.CurrentHpRate, boss.PreviousHpRate, boss.LeftCount, boss.MonsterLvl, boss.CurShielDef, boss.MaxShielDef);
    }

    public void RemoveMonsterBloodUi() => _sldBossHp.SetActive(false);

    public void UpdateStateLevel(object sender, int code)
    {
        if (code == StateLevelModel.MSG_DEVILME_CHANGE) UpdateDevilMeHpBar();
    }

    public void UpdateDevilMeHpBar() => RemoveMonsterBloodUi();
}
