using com.game.module.main;
using com.game.module.Skill;

namespace com.world.bases;

// The health bar. The player at this client has one of its own, and needs no second.
public partial class PlayerDisplay
{
    private const int Heal = 34, HealSize = 32;

    private bool CanBeSeen => GetVo()?.isHide() != true && !NoBeFind;

    public bool CheckHealthHide() =>
        this == AppMap.Instance.me ? !MapParser.Instance.IsCrossTeamDuel : MapParser.Instance.MapVo?.type == MapTypeConst.MARRY_MAP_TYPE;

    public override void InitHealthView(SceneObject healthView)
    {
        base.InitHealthView(healthView);
        var visible = CanBeSeen && !CheckHealthHide();
        healthView.SetActive(visible);
        if (_healthSlider.Exists) _healthSlider.Object.SetActive(visible);
        ShowSide(playerVo);
    }

    /// <summary>The player may have become a foe, or have ceased to be one.</summary>
    internal void ShowSide()
    {
        ShowSide(playerVo);
        foreach (var pet in PetList) pet.ShowSide(playerVo);
    }

    public void InitHealthView()
    {
        if (Controller?.GoHealth is { IsDestroyed: false } bar) InitHealthView(bar);
    }

    /// <summary>Name and health. Who is invisible stays so, and before a battle of guilds nobody has a name.</summary>
    internal void ShowHead(bool isShow)
    {
        Controller?.SetGoNameVisible(isShow && CanBeSeen && !MapParser.Instance.IsGuildPreBattleMap);
        if (isShow) InitHealthView(); else HpViewHide();
    }

    public void HpViewShow()
    {
        if (_healthSlider.Exists && MapParser.Instance is { MapVo.type: not MapTypeConst.CITY_MAP, NeedSyn: true }) HealthBar?.SetActive(true);
    }

    private void ShowHealthNow()
    {
        if (GetVo() is not { } role) return;
        if (role.Hp > 0 && Controller?.GoNumber is { IsDestroyed: false } own) HudView.Instance?.UpdateHealthBar(own, role.Hp, role.CurHp);
        if (CheckHealthHide()) return;
        ShowHealth();
        if (role.CurHp > 0)
        {
            ShowBar(CanBeSeen && (!IsUnwanted || role.CurHp < role.Hp)); // a fight is seen
            return;
        }
        DamageCheck.Instance.ShowOtherHead = false;
        MainTopLeftView.Instance.btn_othershead?.SetActive(false);
        HpViewHide();
    }

    /// <summary>The main screen shows whom this player fights.</summary>
    public void OpenHpValue(PlayerDisplay enemy)
    {
        var screen = MainTopLeftView.Instance;
        if (MapMode.isShowHead == 0 && !screen.IsOtherShown) return;
        screen.GetPlayerInfo(enemy.playerVo);
        screen.btn_othershead?.SetActive(false);
        DamageCheck.Instance.ShowOtherHead = false;
    }

    /// <summary>Some weapons give a part of the damage back as health. Answers how much.</summary>
    public ulong BloodSucking(ulong cutHp)
    {
        if (GetVo() is not { WeaponSpcID: Heal, WeaponSpcArg: [var chance, var share, var most, ..] } role) return 0;
        if (Randomizer.Range(0, GameConst.PROB_FULL_I) >= chance) return 0;
        var amount = Math.Min((ulong)(cutHp * 0.0001f * share), (ulong)most);
        if (amount == 0 || role.isNouseHp()) return 0;
        role.CurHp = Math.Min(role.CurHp + amount, role.Hp);
        HeadInfoItemManager.Instance.ShowHeadInfoByTarget(this, HeadInfoItemType.HP, $"+{amount}", 1, 4, 1, 1, HealSize, isMe: false);
        return amount;
    }
}
