using System.Globalization;

namespace com.game.module.Titles;

// The chosen title.
public sealed partial class TitleView
{
    private const int Day = 86400, Lines = 4;

    [Child] private SceneObject details;
    [Child("details/icon")] private Sprite icon;
    [Child("details/name")] private Label labName;
    [Child("details/intro")] private Label labIntro;
    [Child("details/time")] private Label labTime;
    [Child("details/power")] private Label labPower;
    [Child("details/attr/{0}", Lines)] private Label[] attr;
    [Child("details/attr_2/{0}", Lines)] private Label[] attr_2;
    [Child("details/plain")] private SceneObject plain;
    [Child("details/btn_wear")] private Button btn_wear;

    private SysTitleVo? curTitleVo;

    private void OnOk(SceneObject go)
    {
        if (curTitleVo is not { } title) return;
        if (Wears(title)) Role.PutOffTitle((uint)title.id);
        else Role.PutOnTitle((uint)title.id);
    }

    private void UpdateCurTitle()
    {
        details.SetActive(curTitleVo != null);
        if (curTitleVo is not { } title) return;
        ShowName(icon, labName, title);
        labIntro.Text = title.intro;
        ShowTime();
        labPower.Text = $"+{title.capacity}";
        labPower.Object.SetActive(title.capacity != 0);
        ShowAttributes(attr, title.attr);
        ShowAttributes(attr_2, title.attr_2);
        plain.SetActive(attr[0].Text == "" && attr_2[0].Text == "");
        btn_wear.isEnabled = Owns(title);
        btn_wear.label!.Text = Word(Wears(title) ? "TitleView_100" : "TitleView_200");
    }

    private void ShowTime()
    {
        if (curTitleVo is not { } title) return;
        labTime.Text = Role.titleTimeInfo.Find(timed => timed.key == title.id) is { } left
            ? $"[09C600]{Word("TitleView_500")}[-]{TimeUtil.GetTimeDdHhmmss((int)left.val)}"
            : title.last_time < 1 ? subViewType == SubViewType.consume ? Word("TitleView_600", MeVo.instance.consumeDiam) : ""
            : Word("TitleView_300") + Duration(title.last_time);
    }

    private static string Duration(int seconds) => seconds % Day == 0 ? Word("TitleView_400", seconds / Day) : TimeUtil.GetTimeDdHhmmss2(seconds);

    /// <param name="written">Triples of attribute, whether it is a share, and value.</param>
    private static void ShowAttributes(Label[] labels, string written)
    {
        var entries = StringUtils.GetArrayStringToInt2(written);
        foreach (var (index, label) in labels.Index())
            label.Text = entries.ElementAtOrDefault(index) is [var attribute, var isShare, var value]
                ? $"[ba926e]{VoUtils.GetRoleAttr(attribute)}[-] [09C600]+{(isShare != 0 ? (value / 100f).ToString(CultureInfo.InvariantCulture) + "%" : value)}"
                : "";
    }
}
