namespace com.game.module.WildBoss;

/// <summary>A line about a field boss, for any template that carries it. A click on the map's name walks there.</summary>
public sealed class WildBossItem : Component
{
    private SysWildBossVo? bossVO;

    public void setInfo(SysWildBossVo bossVO, int i)
    {
        this.bossVO = bossVO;
        Get<Sprite>()!.SpriteName = i % 2 == 1 ? "liebiaodi1" : "liebiaodi2";
        if (BossLair.Of(bossVO) is not { } lair) return;
        Object.Get<Label>("lab_lv")!.Text = $"{lair.Monster.lvl}";
        Object.Get<Label>("lab_name")!.Text = lair.Monster.name;
        Object.Get<Label>("lab_map")!.Text = $"[u]{lair.Map.name}[-]";
        Object.Find("gr_items")!.GetOrAdd<RowList>().Show(DropsOf(bossVO), static (row, id) => row.Get<ItemContainer>("").Show(id));
    }

    public void SetState(byte state) => Object.Find("sp_dead")!.SetActive(state == WildBossMode.Dead);

    /// <summary>For scripts to replace.</summary>
    public void OnEnterClick(SceneObject go) { }

    protected override void OnCreate()
    {
        SetState(0);
        Object.Find("lab_map")!.GetOrAdd<UIWidgetContainer>().onClick = _ => WalkThere();
    }

    /// <summary>Here a list may begin with the job that it is meant for.</summary>
    private static uint[] DropsOf(SysWildBossVo boss) =>
        Array.FindAll(Array.Find(boss.show_reward, static list => list is [var job, ..] && job == MeVo.instance.job) ?? boss.show_reward.FirstOrDefault([]),
            static id => id > GameConst.JOB_CHIKE);

    private void WalkThere()
    {
        if (bossVO == null) return;
        BossWays.Approach((uint)bossVO.map);
        ExperienceView.Existing?.CloseView();
    }
}
