namespace com.game.module.Guild;

/// <summary>A page of the management panel that asks for the other guilds. It shows nothing of the answer.</summary>
[InTemplate(GuildManageView.Template, "manage/zplb")]
public sealed partial class OtherGuildView : GuildPanel<OtherGuildView>
{
    [Child("btn_return")] private Button btnClose;

    public override void OpenView()
    {
        Mode.GetOtherGuildInfo(1, false);
        base.OpenView();
    }

    protected override void Init() => btnClose.onClick = _ => CloseView();
}
