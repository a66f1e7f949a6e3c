using System.Globalization;

namespace com.game.module.main;

/// <summary>A lasting buff with the time that is left of it, or what the world's level does for the player.</summary>
[InTemplate(MainView.Template, "topleft/globalBuff/list/panel/grid/item")]
public sealed partial class GlobalBuffItem : ListRow
{
    private const uint WorldLevelIcon = 130009;
    private const int HelpedFromLevel = 41;

    [Child] private Label lab_name;
    [Child] private Label lab_desc;
    [Child] private Label lab_time;
    [Child("sp_icon")] private Sprite icon;

    /// <param name="buff">None for the world's level.</param>
    public void SetInfo(BuffData? buff)
    {
        if (buff == null)
        {
            ShowWorldLevel();
            return;
        }
        lab_name.Text = ColorConst.GreenText(buff.buffVo?.name ?? "");
        lab_desc.Text = $"[ba926e]{buff.buffVo?.desc}";
        icon.SetItemIcon(buff.buffVo?.res ?? 0);
        var roundedEnd = Deadline.In(buff.endTime - 0.5 - Clock.RealTime, ClockKind.Real);
        WhileShown.CountDown(lab_time, roundedEnd, static left => left < 1 ? "00：00" : TimeUtil.GetTimeHhmmss(left));
    }

    private void ShowWorldLevel()
    {
        var (level, role) = (MeVo.instance.Level, RoleMode.Instance);
        var percent = (role.WorldLvExpAddPercent * 0.01).ToString("G15", CultureInfo.InvariantCulture);
        lab_name.Text = ColorUtils.GetColorText("[09C600]", Word("GlobalBuffItem_100") + RoleRebornMode.GetRebornAndLv((int)role.WorldLv));
        lab_desc.Text = level < HelpedFromLevel ? ColorUtils.GetColorText("[ffffff]", Word("GlobalBuffItem_400"))
            : level < role.WorldLv ? ColorUtils.GetColorText("[09C600]", $"{Word("GlobalBuffItem_300")}{percent}%")
            : ColorUtils.GetColorText("[ffffff]", Word("GlobalBuffItem_200"));
        lab_time.Text = "";
        icon.SetItemIcon(WorldLevelIcon);
    }
}
