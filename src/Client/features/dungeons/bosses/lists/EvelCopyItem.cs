namespace com.game.module.WildBoss;

/// <summary>A row of any list of bosses.</summary>
[InTemplate(DungeonBossView.Template, "wild/left/ScrolView/grid/item")]
public sealed partial class EvelCopyItem : ListRow
{
    [Child] private Label lab_time;
    [Child] private Label lab_name;
    [Child] private Label lab_title;
    [Child] private Label lab_lvl;
    [Child("icon")] private Sprite spr_icon;
    [Child("order")] private Sprite spr_order;

    public void Fill(BossLair lair, string title, string place)
    {
        lab_title.Text = title;
        lab_name.Text = place;
        lab_lvl.Text = $"Lv.{lair.Monster.lvl}";
        lab_time.Text = "";
        spr_icon.SpriteName = $"{lair.Monster.icon}";
        spr_order.Object.SetActive(lair.Boss.boss_num != 0);
        if (lair.Boss.boss_num != 0) spr_order.SpriteName = $"lvl_{lair.Boss.boss_num}";
    }

    public void ShowState(bool isUp, string text)
    {
        lab_time.Text = text;
        lab_time.Color = isUp ? ColorConst.GREEN_COLOR : ColorConst.red;
    }

    /// <summary>For a boss that keeps to the hours of its row.</summary>
    public void ShowState(bool isUp, SysWildBossVo boss) =>
        ShowState(isUp, isUp ? Word("WildBossNewView_200") : Word("WildBossNewView_100", WildBossMode.Instance.GetDownCountSpecificStr(boss)));
}
