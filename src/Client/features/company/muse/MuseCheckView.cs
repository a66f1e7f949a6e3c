namespace com.game.module.Muse;

/// <summary>The card of one muse.</summary>
[InTemplate(MuseView.Template, "checkMuseView")]
public sealed partial class MuseCheckView : MusePage<MuseCheckView>
{
    [Child("btn_commuinty")] private Button btn_community;
    [Child] private Button btn_apply, btn_close;
    [Child("name")] private Label lab_name;
    [Child("popularLvl")] private Label lab_lvl;
    [Child("sumPopular")] private Label lab_sum;
    [Child("weekPopular")] private Label lab_week;
    [Child] private SceneObject photo;

    private PMuseInfo muse = new();

    /// <summary>Turns to her page, unless the tabs are resting.</summary>
    public static void Inspect(PMuseInfo muse)
    {
        Mode.checkMuse = muse;
        MuseView.Instance.tog_muse.Value = true;
    }

    public void MyOpenView(PMuseInfo muse, bool isChoose)
    {
        Mode.checkMuse = this.muse = muse;
        OpenView();
    }

    protected override void Init()
    {
        btn_apply.onClick = _ => Mode.ApplyKnight(muse.id);
        btn_community.onClick = _ =>
        {
            CloseView();
            Inspect(muse);
        };
        btn_close.onClick = _ =>
        {
            CloseView();
            Mode.checkMuse = null;
        };
    }

    protected override void HandleAfterOpenView()
    {
        lab_name.Text = Verbatim(muse.name);
        lab_lvl.Text = $"{muse.hotLvl}";
        lab_sum.Text = $"{muse.hotSum}";
        lab_week.Text = $"{muse.hotWeek}";
        ShowFace(photo, muse.id, muse.job, muse.customIcon);
    }
}
